import { useEffect, useState } from 'react';

const SECOND = 1000;

/** Counts down by the clock, so that time spent in another app counts too. */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => Date.now() + seconds * SECOND);
  const [left, setLeft] = useState(seconds);

  useEffect(() => {
    const timer = setInterval(() => {
      const now = Math.max(0, Math.ceil((end - Date.now()) / SECOND));
      setLeft(now);
      if (!now) clearInterval(timer);
    }, SECOND / 4);
    return () => clearInterval(timer);
  }, [end]);

  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return {
    isOver: left === 0,
    text: `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`,
    restart: () => {
      setEnd(Date.now() + seconds * SECOND);
      setLeft(seconds);
    },
  };
}
