import type { StampBalance } from '@/types/membership';

export type StampPlace = 'collected' | 'empty' | 'reward' | 'rewardAhead';

const PLACES = 10;
const COLUMNS = 5;

/** More than any card has, and few enough to render. */
const MOST_PLACES = 50;
const MOST_PAGES = 20;

const clamp = (number: number, maximum: number) =>
  Math.min(Math.max(1, Math.ceil(number)), maximum);

/** Whether there are stamps enough for an exchange. */
export const isPageFull = ({ currentStamp, maxStampPerPage }: StampBalance) =>
  currentStamp >= (maxStampPerPage || PLACES);

/** The stamp card, page by page up to its newest one: the last place of each page is a reward. */
export function stampPages({ currentStamp, maxStampPerPage, maxColumnStampPerPage }: StampBalance) {
  const size = clamp(maxStampPerPage || PLACES, MOST_PLACES);
  const lastPage = Math.max(1, Math.ceil(currentStamp / size));
  const count = clamp(lastPage, MOST_PAGES);
  const placeAt = (number: number): StampPlace => {
    const isReached = number <= currentStamp;
    if (number % size === 0) return isReached ? 'reward' : 'rewardAhead';
    return isReached ? 'collected' : 'empty';
  };
  return {
    columns: clamp(maxColumnStampPerPage || COLUMNS, MOST_PLACES),
    pages: Array.from({ length: count }, (_, page) =>
      Array.from({ length: size }, (_, place) =>
        placeAt((lastPage - count + page) * size + place + 1),
      ),
    ),
  };
}
