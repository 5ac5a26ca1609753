import { momentOf } from '@/basics/moment';
import type { ProductEvent } from '@/types/product';

type Times = Pick<ProductEvent, 'start_date' | 'end_date'>;

/** One that was never given a start has begun. */
export const isRunning = ({ start_date, end_date }: Times, at: number): boolean =>
  !(at <= momentOf(start_date)) && at < momentOf(end_date);

/** What the clock of a sale counts to: its end while it runs, else its start. */
export const goalOf = (sale: Times, at: number): number =>
  momentOf(isRunning(sale, at) ? sale.end_date : sale.start_date);
