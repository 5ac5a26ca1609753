interface Size {
  width: number;
  height: number;
}

/** The app's width in a large window, where it is a column in the middle. */
export const COLUMN_WIDTH = 430;

/** The size of the app on a phone's or tablet's screen. */
export function appSizeOn({ width, height }: Size): Size {
  const [shortEdge, longEdge] = [Math.min(width, height), Math.max(width, height)];
  // Phones show the app upright, even if they lie on their side and report that size at the start.
  return shortEdge < 600 ? { width: shortEdge, height: longEdge } : { width: COLUMN_WIDTH, height };
}
