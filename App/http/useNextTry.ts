import { useContext, useEffect, useEffectEvent } from 'react';
import { onNextTry } from './nextTry';
import { SightAround } from './sight';

/** Asks again for what this screen could not be given `failures` times; none means that it is there. */
export function useNextTry(failures: number, ask: () => void) {
  const sight = useContext(SightAround);
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (failures) return onNextTry(failures, () => askAgain(), sight);
  }, [failures, sight]);
}
