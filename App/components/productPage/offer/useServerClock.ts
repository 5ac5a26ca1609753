import { useContext, useEffect, useState } from 'react';
import { runningTime } from '@/basics/clock';
import { SightAround } from '@/http/sight';

const SECOND = 1000;

/**
 * The server's clock, which showed `at` when it last answered, second by second. It stands still while
 * nobody sees it.
 */
export function useServerClock(at: number): number {
  const [now, setNow] = useState(at);
  const { isActive, onReturn } = useContext(SightAround);
  useEffect(() => {
    const ahead = at - runningTime();
    const tick = () => setNow(runningTime() + ahead);
    tick();
    const stop = onReturn(tick);
    const timer = setInterval(() => isActive() && tick(), SECOND);
    return () => {
      stop();
      clearInterval(timer);
    };
  }, [at, isActive, onReturn]);
  return now;
}
