import type { StampBalance } from '@/types/membership';

export type Place = 'collected' | 'empty' | 'reward' | 'rewardAhead';

const PLACES = 10;
const COLUMNS = 5;

/** Whether there are stamps enough for an exchange. */
export const isPageFull = ({ currentStamp, maxStampPerPage }: StampBalance) =>
  currentStamp >= (maxStampPerPage || PLACES);

/** The stamp card, page by page: the last place of each page is a reward. */
export function stampPages({ currentStamp, maxStampPerPage, maxColumnStampPerPage }: StampBalance) {
  const size = maxStampPerPage || PLACES;
  const count = Math.max(1, Math.ceil(currentStamp / size));
  const placeAt = (number: number): Place => {
    const isReached = number <= currentStamp;
    if (number % size === 0) return isReached ? 'reward' : 'rewardAhead';
    return isReached ? 'collected' : 'empty';
  };
  return {
    columns: maxColumnStampPerPage || COLUMNS,
    pages: Array.from({ length: count }, (_, page) =>
      Array.from({ length: size }, (_, place) => placeAt(page * size + place + 1)),
    ),
  };
}
