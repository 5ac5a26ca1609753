import { useEffect, useState } from 'react';

/** Turns true when `isReady` is true or the time is up, and stays true. */
export function useInitAlgoliaStatus(isReady: boolean, timeout = 3000): boolean {
  const [isSettled, setIsSettled] = useState(isReady);
  if (isReady && !isSettled) setIsSettled(true);
  useEffect(() => {
    if (isSettled) return;
    const timer = setTimeout(() => setIsSettled(true), timeout);
    return () => clearTimeout(timer);
  }, [isSettled, timeout]);
  return isSettled;
}
