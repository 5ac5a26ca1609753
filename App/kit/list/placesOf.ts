import type { Places } from '@/http/pages';

/** What a list tells `onViewableItemsChanged`. */
export interface Seen {
  viewableItems: { index?: number | null }[];
}

/** The rows that are on the screen; null for none. */
export function placesOf({ viewableItems }: Seen): Places | null {
  const places = viewableItems.flatMap(({ index }) => index ?? []);
  return places.length ? { first: Math.min(...places), last: Math.max(...places) } : null;
}
