import { useContext, useEffect, useState } from 'react';
import { monotonicNow } from '@/basics/clock';
import { ScreenFocusContext } from '@/http/screenFocus';

const SECOND = 1000;

/**
 * The server's time, which was `at` when it last answered, updated each second. It pauses while the
 * screen isn't in front.
 */
export function useServerClock(at: number): number {
  const [now, setNow] = useState(at);
  const { isActive, onReturn } = useContext(ScreenFocusContext);
  useEffect(() => {
    const offset = at - monotonicNow();
    const tick = () => setNow(monotonicNow() + offset);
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
