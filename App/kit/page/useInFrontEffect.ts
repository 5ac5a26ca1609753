import { type EffectCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useInFront } from './useInFront';

/**
 * Runs `begin` whenever the shopper comes to the page or the tab, and what that returns when they
 * leave. With `isReturn` they were there before, and what the page shows may be stale.
 */
export function useInFrontEffect(begin: (isReturn: boolean) => ReturnType<EffectCallback>) {
  const isInFront = useInFront();
  const wasHere = useRef(false);
  const arrive = useEffectEvent(begin);
  useEffect(() => {
    if (!isInFront) return;
    const isReturn = wasHere.current;
    wasHere.current = true;
    return arrive(isReturn);
  }, [isInFront]);
}
