import type { VisibleRange } from '@/http/pagination';

/** What a list tells `onViewableItemsChanged`. */
export interface Seen {
  viewableItems: { index?: number | null }[];
}

/** The rows that are on the screen; null for none. */
export function placesOf({ viewableItems }: Seen): VisibleRange | null {
  const indexes = viewableItems.flatMap(({ index }) => index ?? []);
  return indexes.length ? { first: Math.min(...indexes), last: Math.max(...indexes) } : null;
}
