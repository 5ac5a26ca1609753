import { useEffect, useState } from 'react';

/** Longer than a double tap, and too short to be noticed. */
const DOUBLE_TAP_MS = 300;

/**
 * Whether `shown` has been the same for a moment. When the next step has its button in the same
 * place, the second half of a double tap was meant for the step before.
 */
export function useIsSettled<Shown>(shown: Shown) {
  const [settled, setSettled] = useState<Shown | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setSettled(null);
    };
  }, [shown]);
  return settled === shown;
}
