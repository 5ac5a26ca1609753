import { useContext, useEffect, useEffectEvent } from 'react';
import { onNextTry } from './nextTry';
import { ScreenFocusContext } from './screenFocus';

/** Calls `ask` once another try is worth it after so many failures; 0 means that none is needed. */
export function useNextTry(failures: number, ask: () => void) {
  const focus = useContext(ScreenFocusContext);
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (failures) return onNextTry(failures, () => askAgain(), focus);
  }, [failures, focus]);
}
