import { useEffect, useEffectEvent, useState } from 'react';
import { momentOf } from '@/basics/moment';
import type { Times } from './countdown';
import { useServerClock } from './useServerClock';

/** All phones wait for the same second: they ask within so many milliseconds, each at another time. */
const SPREAD = 5000;

/**
 * The server's clock for a sale that it sent `at` that time. `ask` is called once the sale has begun
 * since then, and once it has ended: only the back end knows what its products cost now.
 */
export function useSaleClock(sale: Times | undefined, at: number, ask: () => void): number {
  const now = useServerClock(at);
  const [wait] = useState(() => Math.random() * SPREAD);
  const turn = [sale?.start_date, sale?.end_date].map(momentOf).find((moment) => moment >= at);
  const isDue = turn !== undefined && now > turn + wait;
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (isDue) askAgain();
  }, [isDue]);
  return now;
}
