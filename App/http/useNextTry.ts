import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onNextTry, type Sight } from './nextTry';

/** Asks again for what this screen could not be given `failures` times; none means that it is there. */
export function useNextTry(failures: number, ask: () => void) {
  const screen = useContext(NavigationContext);
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (!failures) return;
    const sights: Sight[] = screen
      ? [
          {
            isActive: screen.isFocused,
            onChange: (listener) => screen.addListener('focus', listener),
          },
        ]
      : [];
    return onNextTry(failures, () => askAgain(), ...sights);
  }, [failures, screen]);
}
