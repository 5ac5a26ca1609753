import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/store/records';
import { type Reaction, type Records, reactionsTo } from './reactions';

/** Listens to the store itself, because a request can begin and end between two renders. */
export function useReactions(react: (reaction: Reaction, now: Records) => void) {
  const store = useStore<RootState>();
  const run = useEffectEvent(react);
  useEffect(() => {
    let before = store.getState();
    return store.subscribe(() => {
      const now = store.getState();
      const reactions = reactionsTo(before, now);
      before = now;
      for (const reaction of reactions) run(reaction, now);
    });
  }, [store]);
}
