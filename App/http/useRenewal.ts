import { useContext, useEffect, useEffectEvent } from 'react';
import type { Subject } from '@/types/api';
import { type Sight, SightAround } from './sight';
import { onChange } from './subjects';
import { useNextTry } from './useNextTry';

interface Renewable {
  isShowing: (subjects: Subject[]) => boolean;
  isOutdated: (sight: Sight) => boolean;
  loadAgain: () => unknown;
}

/**
 * Loads again what has changed at the back end, and what may have while the shopper was away;
 * `misses` counts how often that has failed.
 */
export function useRenewal({ isShowing, isOutdated, loadAgain }: Renewable, misses = 0) {
  const sight = useContext(SightAround);
  const follow = useEffectEvent((subjects: Subject[]) => {
    if (isShowing(subjects)) loadAgain();
  });
  // What has failed waits for its next try.
  const look = useEffectEvent(() => {
    if (!misses && isOutdated(sight)) loadAgain();
  });
  useEffect(() => onChange((subjects) => follow(subjects)), []);
  useEffect(() => sight.onReturn(() => look()), [sight]);
  useNextTry(misses, loadAgain);
}
