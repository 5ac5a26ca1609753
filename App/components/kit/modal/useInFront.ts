import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the screen around a part is the one in sight; what lies outside of all screens always is. */
export function useInFront(): boolean {
  const screen = useContext(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const stops = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => screen?.isFocused() ?? true,
  );
}
