/** The font size of a name below a picture: small enough that "Perlengkapan" fits into one line. */
export const nameSize = (width: number, usual = 12) => Math.min(usual, width * 0.148);
