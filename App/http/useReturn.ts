import { useContext, useEffect, useEffectEvent } from 'react';
import { SightAround } from './sight';

/** Runs `look` whenever the shopper comes back to the screen around, from another one or another app. */
export function useReturn(look: () => void) {
  const sight = useContext(SightAround);
  const returned = useEffectEvent(() => look());
  useEffect(() => sight.onReturn(() => returned()), [sight]);
}
