/** A weight is a family of its own; never set a font weight on top of it. */
export const fonts = {
  sm: 12,
  md: 18,
  lg: 28,
  regular: 'Gotham-Light',
  medium: 'Gotham-Book',
  bold: 'Gotham-Bold',
  /** For receipts, whose lines are printed in columns. */
  monospace: 'MonospaceBold',
};
