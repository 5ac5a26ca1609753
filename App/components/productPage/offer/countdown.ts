import { momentOf } from '@/basics/backEndTime';
import type { ProductEvent } from '@/types/product';

type Times = Pick<ProductEvent, 'start_date' | 'end_date'>;

/** Whether the sale runs at this time. A sale without a start has begun. */
export const isRunning = ({ start_date, end_date }: Times, time: number): boolean =>
  !(time <= momentOf(start_date)) && time < momentOf(end_date);

/** What the clock of a sale counts to: its end while it runs, else its start. */
export const countdownTarget = (sale: Times, time: number): number =>
  momentOf(isRunning(sale, time) ? sale.end_date : sale.start_date);
