import { momentOf } from '@/library/http/serverTime';
import type { ProductEvent } from '@/types/product';

const SECOND = 1000;

/** Until the end of a sale, or until its start while that lies ahead; 0 when it is over. */
export function secondsOfSale({ start_date, end_date }: ProductEvent, now: number): number {
  const start = momentOf(start_date);
  const end = momentOf(end_date);
  const goal = now > start && now < end ? end : start;
  return Math.max(0, Math.ceil((goal - now) / SECOND)) || 0;
}

/** Hours, minutes and seconds, two digits each. */
export const clockDigits = (seconds: number): string[] =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map((part) =>
    String(part).padStart(2, '0'),
  );
