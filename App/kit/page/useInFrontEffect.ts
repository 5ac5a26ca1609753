import { type EffectCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useInFront } from './useInFront';

/**
 * Runs `begin` whenever the shopper comes to the page or the tab, and the cleanup that `begin`
 * returns when they leave. `isReturn` is true from the second visit on: the page may show stale
 * data then.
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
