import { type EffectCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useInFront } from './useInFront';

/**
 * Runs `begin` whenever the shopper comes to the page or the tab, and what that returns when they leave. It is
 * told whether they were there before: what the page shows may have gone on meanwhile.
 */
export function useEachVisit(begin: (isReturn: boolean) => ReturnType<EffectCallback>) {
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
