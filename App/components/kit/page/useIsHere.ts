import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Whether the shopper still looks at the screen that this stands on, for answers that come late. */
export function useIsHere() {
  const screen = useContext(NavigationContext);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current && (screen?.isFocused() ?? true);
}
