import type { VisibleRange } from '@/http/pagination';

/** What a list tells `onViewableItemsChanged`. */
export interface ViewableItems {
  viewableItems: { index?: number | null }[];
}

/** The rows that are on the screen; null for none. */
export function visibleRangeOf({ viewableItems }: ViewableItems): VisibleRange | null {
  const indexes = viewableItems.flatMap(({ index }) => index ?? []);
  return indexes.length ? { first: Math.min(...indexes), last: Math.max(...indexes) } : null;
}
