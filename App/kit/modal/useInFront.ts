import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useSyncExternalStore } from 'react';

/** Whether the tab around a part is the one that its screen shows. */
export const ShownTab = createContext(true);

/**
 * Whether a part's screen, and its tab on that screen, are in front. True for parts outside of all
 * screens.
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
