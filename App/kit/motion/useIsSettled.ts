import { useEffect, useState } from 'react';

/** Longer than a double tap, and too short to be noticed. */
const DOUBLE_TAP_MS = 300;

/**
 * Whether `value` has been the same for a moment. When the next step has its button in the same
 * place, the second half of a double tap was meant for the step before.
 */
export function useIsSettled<Value>(value: Value) {
  const [settledValue, setSettledValue] = useState<Value | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSettledValue(value), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setSettledValue(null);
    };
  }, [value]);
  return settledValue === value;
}
