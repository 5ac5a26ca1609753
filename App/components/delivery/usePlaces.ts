import { useEffect, useState } from 'react';
import { askFor, type Level, type Place } from './regions';

export interface Places {
  /** Empty until the answer for the chosen parent is here, and after a failure. */
  places: Place[];
  isLoading: boolean;
  hasFailed: boolean;
  askAgain: () => void;
}

/** The places of a level below `parent`; without one there is nothing to ask for. */
export function usePlaces(level: Level, parent?: string): Places {
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ to: string; places: Place[] | null }>();
  const question = parent === undefined ? undefined : `${parent} ${attempt}`;

  useEffect(() => {
    if (parent === undefined) return;
    let isWanted = true;
    askFor[level](parent).then((places) => {
      if (isWanted) setAnswer({ to: `${parent} ${attempt}`, places });
    });
    return () => {
      isWanted = false;
    };
  }, [level, parent, attempt]);

  const found = question !== undefined && answer?.to === question ? answer : undefined;
  return {
    places: found?.places ?? [],
    isLoading: question !== undefined && !found,
    hasFailed: found?.places === null,
    askAgain: () => setAttempt((before) => before + 1),
  };
}
