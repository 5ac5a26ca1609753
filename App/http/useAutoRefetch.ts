import { useContext, useEffect } from 'react';
import type { Refetcher } from './refetcher';
import { ScreenFocusContext } from './screenFocus';

/** Keeps what a screen shows up to date as long as the screen is there. */
export function useAutoRefetch({ follow }: Refetcher) {
  const focus = useContext(ScreenFocusContext);
  useEffect(() => follow(focus), [follow, focus]);
}
