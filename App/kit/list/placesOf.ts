import type { Places } from '@/http/pages';

/** The rows of a `FlashList` that are on the screen, for its `onViewableItemsChanged`. */
export function placesOf(info: { viewableItems: { index: number | null }[] }): Places | null {
  const places = info.viewableItems.flatMap(({ index }) => index ?? []);
  return places.length ? { first: Math.min(...places), last: Math.max(...places) } : null;
}
