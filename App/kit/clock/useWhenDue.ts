import { useContext, useEffect, useEffectEvent } from 'react';
import { momentOf } from '@/basics/backEndTime';
import { monotonicNow } from '@/basics/clock';
import { ScreenFocusContext } from '@/http/screenFocus';

const SECOND = 1000;
/** All phones wait for the same second, so each asks up to this many milliseconds later. */
const SPREAD = 5000;

/**
 * Calls `refetch` when the next of these dates has passed, such as the end of a sale: only the back
 * end knows what comes after it. `sentAt` is the server's time when it sent the dates. A page in the
 * background waits until it is in front again.
 */
export function useWhenDue(
  dates: (string | null | undefined)[],
  sentAt: number,
  refetch: () => void,
) {
  const nextMoment = Math.min(...dates.map(momentOf).filter((moment) => moment >= sentAt));
  const refetchNow = useEffectEvent(refetch);
  const { isActive } = useContext(ScreenFocusContext);
  useEffect(() => {
    if (nextMoment === Number.POSITIVE_INFINITY) return;
    const dueAt = monotonicNow() + nextMoment - sentAt + Math.random() * SPREAD;
    // A single `setTimeout` would be late by as long as the phone slept, and can't wait 25 days.
    const timer = setInterval(() => {
      if (monotonicNow() < dueAt || !isActive()) return;
      clearInterval(timer);
      refetchNow();
    }, SECOND);
    return () => clearInterval(timer);
  }, [nextMoment, sentAt, isActive]);
}
