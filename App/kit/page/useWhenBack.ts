import { useEffect, useEffectEvent, useRef } from 'react';
import { useInFront } from './useInFront';

/** Calls `look` whenever the page comes back to the front: what it shows has gone on meanwhile. */
export function useWhenBack(look: () => void) {
  const isInFront = useInFront();
  const wasInFront = useRef(isInFront);
  const back = useEffectEvent(look);
  useEffect(() => {
    if (isInFront && !wasInFront.current) back();
    wasInFront.current = isInFront;
  }, [isInFront]);
}
