import { useContext, useEffect } from 'react';
import type { Reading } from './reading';
import { SightAround } from './sight';

/** Keeps what a screen shows up to date as long as the screen is there. */
export function useReading({ follow }: Reading) {
  const sight = useContext(SightAround);
  useEffect(() => follow(sight), [follow, sight]);
}
