import type { VisibleRange } from '@/http/pagination';

/** What a list tells `onViewableItemsChanged`. */
export interface Seen {
  viewableItems: { index?: number | null }[];
}

/** The rows that are on the screen; null for none. */
export function placesOf({ viewableItems }: Seen): VisibleRange | null {
  const places = viewableItems.flatMap(({ index }) => index ?? []);
  return places.length ? { first: Math.min(...places), last: Math.max(...places) } : null;
}
