/** The size of a name below a picture of that width: "Perlengkapan" fits into its line. */
export const nameSize = (width: number, usual = 12) => Math.min(usual, width * 0.148);
