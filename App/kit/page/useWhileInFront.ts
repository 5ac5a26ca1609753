import { useState } from 'react';
import { useInFront } from './useInFront';

/** The value as the shopper has seen it last: what is covered follows once it is in front again. */
export function useWhileInFront<Value>(value: Value): Value {
  const isInFront = useInFront();
  const [seen, setSeen] = useState(value);
  if (isInFront && seen !== value) setSeen(value);
  return isInFront ? value : seen;
}
