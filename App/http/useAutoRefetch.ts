import { useContext, useEffect } from 'react';
import type { Refetcher } from './refetcher';
import { ScreenFocusContext } from './screenFocus';

/** Keeps the data of a refetcher up to date while the component is mounted. */
export function useAutoRefetch({ follow }: Refetcher) {
  const focus = useContext(ScreenFocusContext);
  useEffect(() => follow(focus), [follow, focus]);
}
