import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useSyncExternalStore } from 'react';

/** Whether the tab around a part is the one that its screen shows. */
export const ShownTab = createContext(true);

/**
 * Whether what is around a part, its screen and its tab there, is in sight; what lies outside of all
 * screens always is.
 */
export function useInFront(): boolean {
  const isTabShown = useContext(ShownTab);
  const screen = useContext(NavigationContext);
  const isScreenInFront = useSyncExternalStore(
    (onChange) => {
      const stops = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => screen?.isFocused() ?? true,
  );
  return isTabShown && isScreenInFront;
}
