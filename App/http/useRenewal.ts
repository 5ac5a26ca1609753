import { useEffect } from 'react';
import type { Subject } from '@/types/api';
import { onChange } from './subjects';
import { useNextTry } from './useNextTry';

interface Shown {
  isShowing: (subjects: Subject[]) => boolean;
  loadAgain: () => unknown;
}

/** Loads again what has changed at the back end; `misses` counts how often that has failed. */
export function useRenewal({ isShowing, loadAgain }: Shown, misses = 0) {
  useEffect(
    () =>
      onChange((subjects) => {
        if (isShowing(subjects)) loadAgain();
      }),
    [isShowing, loadAgain],
  );
  useNextTry(misses, loadAgain);
}
