import { type ReactNode, useState } from 'react';

export interface PanesProps<Key extends string> {
  keys: Key[];
  selected: Key;
  onSelect: (key: Key) => void;
  children: (key: Key) => ReactNode;
}

/** The tabs shown so far: their content stays, that of the others waits until it is wanted. */
export function useSeen<Key extends string>(selected: Key): readonly Key[] {
  const [seen, setSeen] = useState([selected]);
  if (seen.includes(selected)) return seen;
  const next = [...seen, selected];
  setSeen(next);
  return next;
}
