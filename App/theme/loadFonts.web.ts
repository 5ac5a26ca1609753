/** The page itself names the font files (public/index.html) and shows text before they are here. */
export const loadFonts = async (): Promise<void> => {};
