export const blue = '#193E6D';
export const sky = '#008ED1';
export const green = '#8dbba3';
export const red = '#dd4a35';
export const yellow = '#f4b930';
export const navy = '#7493AA';
export const background = '#E8EFF7';
/** For lines that stand for text, and for disabled things. */
export const faint = '#C9D9E8';
export const grey = '#A9B4C0';
export const ink = '#2F3540';
export const white = '#FFFFFF';
