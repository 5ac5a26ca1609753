/** A colour as native code gets it, for a browser. */
export function colorOf(color) {
  if (typeof color !== 'number') return color ?? 'transparent';
  const [alpha, ...rest] = [24, 16, 8, 0].map((bits) => (color >>> bits) & 255);
  return `#${[...rest, alpha].map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}
