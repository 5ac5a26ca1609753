import { useEffect, useState } from 'react';

/** Longer than a double tap, and too short to be noticed. */
export const DOUBLE_TAP_MS = 300;

/**
 * Whether this has been shown for a moment. When the next step has its button in the same place, the second
 * half of a double tap was meant for the step before.
 */
export function useIsSettled(shown: string | number) {
  const [settled, setSettled] = useState<string | number | null>(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setSettled(null);
    };
  }, [shown]);
  return settled === shown;
}
