import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Tells whether the shopper still looks at this screen, for answers that come late. */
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
