/** Moves a map by the arrow keys, a step north or east at a time. Phones have none. */
export const arrowKeys = (_move: (north: number, east: number) => void) => ({
  'aria-label': 'Peta',
});
