import { useEffect, useState } from 'react';
import { clockDigits, monotonicNow, secondsUntil } from '@/basics/clock';

const SECOND = 1000;

/** Counts down by the clock, so that time spent in another app counts too. */
export function useCountdown(seconds: number, isStarted = true) {
  const [left, setLeft] = useState(isStarted ? seconds : 0);
  const [end, setEnd] = useState(() => monotonicNow() + left * SECOND);

  useEffect(() => {
    const timer = setInterval(() => {
      const secondsLeft = secondsUntil(end, monotonicNow());
      setLeft(secondsLeft);
      if (!secondsLeft) clearInterval(timer);
    }, SECOND / 4);
    return () => clearInterval(timer);
  }, [end]);

  return {
    /** In seconds. */
    left,
    isOver: left === 0,
    text: clockDigits(left).slice(1).join(':'),
    restart: () => {
      setEnd(monotonicNow() + seconds * SECOND);
      setLeft(seconds);
    },
  };
}
