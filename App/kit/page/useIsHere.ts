import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/**
 * Tells whether the shopper still looks at this part, for answers that come late: whether its screen
 * is in front, and the part itself `isShown`.
 */
export function useIsHere(isShown = true) {
  const screen = useContext(NavigationContext);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = isShown;
    return () => {
      isOpen.current = false;
    };
  }, [isShown]);
  return () => isOpen.current && (screen?.isFocused() ?? true);
}
