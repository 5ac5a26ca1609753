import { momentOf } from '@/basics/backEndTime';
import type { ProductEvent } from '@/types/product';

type Times = Pick<ProductEvent, 'start_date' | 'end_date'>;

/** Whether the sale runs at this time. A sale without a start has begun. */
export const isRunning = ({ start_date, end_date }: Times, at: number): boolean =>
  !(at <= momentOf(start_date)) && at < momentOf(end_date);

/** What the clock of a sale counts to: its end while it runs, else its start. */
export const countdownTarget = (sale: Times, at: number): number =>
  momentOf(isRunning(sale, at) ? sale.end_date : sale.start_date);
