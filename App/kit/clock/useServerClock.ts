import { useContext, useEffect, useState } from 'react';
import { monotonicNow } from '@/basics/clock';
import { ScreenFocusContext } from '@/http/screenFocus';

const SECOND = 1000;

/**
 * The server's time, which was `answerTime` when it last answered, updated each second, or after
 * each `interval`. It pauses while the screen isn't in front.
 */
export function useServerClock(answerTime: number, interval = SECOND): number {
  const [now, setNow] = useState(answerTime);
  const { isActive, onReturn } = useContext(ScreenFocusContext);
  useEffect(() => {
    const offset = answerTime - monotonicNow();
    const tick = () => setNow(monotonicNow() + offset);
    tick();
    const stop = onReturn(tick);
    const timer = setInterval(() => isActive() && tick(), interval);
    return () => {
      stop();
      clearInterval(timer);
    };
  }, [answerTime, interval, isActive, onReturn]);
  return now;
}
