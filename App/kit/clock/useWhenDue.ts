import { useContext, useEffect, useEffectEvent } from 'react';
import { runningTime } from '@/basics/clock';
import { momentOf } from '@/basics/moment';
import { SightAround } from '@/http/sight';

const SECOND = 1000;
/** All phones wait for the same second. Each asks at a time of its own, so many milliseconds later. */
const SPREAD = 5000;

/**
 * Calls `ask` once for each of these dates that passes after the server has told of them `at` that
 * time: a sale begins or ends, a payment is due. Only the back end knows what holds then. Nobody asks
 * for what isn't in front.
 */
export function useWhenDue(dates: (string | null | undefined)[], at: number, ask: () => void) {
  const next = Math.min(...dates.map(momentOf).filter((moment) => moment >= at));
  const askAgain = useEffectEvent(ask);
  const { isActive } = useContext(SightAround);
  useEffect(() => {
    if (next === Number.POSITIVE_INFINITY) return;
    const due = runningTime() + next - at + Math.random() * SPREAD;
    // One long timer would run late by the time that the phone sleeps, and can't last 25 days.
    const timer = setInterval(() => {
      if (runningTime() < due || !isActive()) return;
      clearInterval(timer);
      askAgain();
    }, SECOND);
    return () => clearInterval(timer);
  }, [next, at, isActive]);
}
