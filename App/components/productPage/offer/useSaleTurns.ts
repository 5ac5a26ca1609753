import { useContext, useEffect, useEffectEvent } from 'react';
import { runningTime } from '@/basics/clock';
import { momentOf } from '@/basics/moment';
import { SightAround } from '@/http/sight';
import type { Times } from './countdown';
import { useServerLead } from './useServerLead';

const SECOND = 1000;
/** All phones wait for the same second. Each asks at a time of its own, so many milliseconds later. */
const SPREAD = 5000;

/**
 * Calls `ask` once a sale has begun, and once it has ended, since the server sent it `at` that time:
 * only the back end knows what its products cost now. Nobody asks for what isn't in front.
 */
export function useSaleTurns(sale: Times | undefined, at: number, ask: () => void) {
  const turn = [sale?.start_date, sale?.end_date].map(momentOf).find((moment) => moment >= at);
  const askAgain = useEffectEvent(ask);
  const aheadOf = useServerLead();
  const { isActive } = useContext(SightAround);
  useEffect(() => {
    if (turn === undefined) return;
    const due = turn - aheadOf(at) + Math.random() * SPREAD;
    // One long timer would run late by the time that the phone sleeps, and can't last 25 days.
    const timer = setInterval(() => {
      if (runningTime() < due || !isActive()) return;
      clearInterval(timer);
      askAgain();
    }, SECOND);
    return () => clearInterval(timer);
  }, [turn, at, aheadOf, isActive]);
}
