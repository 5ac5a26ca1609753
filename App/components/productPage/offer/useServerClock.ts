import { useEffect, useState } from 'react';
import { runningTime } from '@/basics/clock';

const SECOND = 1000;

/** The server's clock, which showed `at` when it last answered, second by second. */
export function useServerClock(at: number): number {
  const [now, setNow] = useState(at);
  useEffect(() => {
    const ahead = at - runningTime();
    const tick = () => setNow(runningTime() + ahead);
    tick();
    const timer = setInterval(tick, SECOND);
    return () => clearInterval(timer);
  }, [at]);
  return now;
}
