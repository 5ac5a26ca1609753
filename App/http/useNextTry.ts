import { useContext, useEffect, useEffectEvent } from 'react';
import { onNextTry } from './nextTry';
import { ScreenFocusContext } from './screenFocus';

/** After a number of failures, calls `ask` once another try is worth it; with 0 it does nothing. */
export function useNextTry(failures: number, ask: () => void) {
  const focus = useContext(ScreenFocusContext);
  const retry = useEffectEvent(ask);
  useEffect(() => {
    if (failures) return onNextTry(failures, () => retry(), focus);
  }, [failures, focus]);
}
