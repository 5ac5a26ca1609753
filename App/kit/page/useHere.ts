import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { customerSession } from '@/http/customerSession';

/**
 * For late answers: whether the shopper still sees the component that has sent the request. Dialogs
 * pass their `isShown`.
 */
export function useHere(isShown = true) {
  const screen = useContext(NavigationContext);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = isShown;
    return () => {
      isOpen.current = false;
    };
  }, [isShown]);
  const isInFront = () => screen?.isFocused() ?? true;
  return {
    /** Check this before a late answer opens or closes anything. */
    isHere: () => isOpen.current && isInFront(),
    /**
     * Takes the next step of a page at once, or when the shopper comes back to the page. A sign-out
     * drops the step, because the next customer may come back to a page that guests can see.
     */
    whenHere: (step: () => void) => {
      if (isInFront()) return step();
      const isSameSession = customerSession.createCheck();
      const stop = screen?.addListener('focus', () => {
        stop?.();
        if (isSameSession()) step();
      });
    },
  };
}
