import { useState } from 'react';

/**
 * The value or, while it is null, the last one: what a dialog shows while it closes, and a list
 * while it is loaded again.
 */
export function useLastValue<Value>(value: Value | null): Value | null {
  const [lastValue, setLastValue] = useState(value);
  if (value !== null && value !== lastValue) setLastValue(value);
  return lastValue;
}
