import { useEffect, useState } from 'react';

/** Turns true when something is ready, or when the wait for it has been long enough; and stays so. */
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
