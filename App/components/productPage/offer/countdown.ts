import { secondsUntil } from '@/basics/clock';
import { momentOf } from '@/basics/moment';
import type { ProductEvent } from '@/types/product';

type Times = Pick<ProductEvent, 'start_date' | 'end_date'>;

/** Until the end of a sale, or until its start while that lies ahead; 0 when it is over. */
export function secondsOfSale({ start_date, end_date }: Times, now: number): number {
  const start = momentOf(start_date);
  const end = momentOf(end_date);
  return secondsUntil(now > start && now < end ? end : start, now);
}
