/** The font size of a name below a picture: small enough that "Perlengkapan" fits into one line. */
export const nameSize = (width: number, usualSize = 12) => Math.min(usualSize, width * 0.148);
