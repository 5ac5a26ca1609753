interface Size {
  width: number;
  height: number;
}

/** In a large window the app stands in a column as wide as this. */
export const COLUMN = 430;

/** What the app takes of a phone's or tablet's screen. */
export function roomOn({ width, height }: Size): Size {
  const [shortEdge, longEdge] = [Math.min(width, height), Math.max(width, height)];
  // Phones show the app upright, even if they lie on their side and report that size at the start.
  return shortEdge < 600 ? { width: shortEdge, height: longEdge } : { width: COLUMN, height };
}
