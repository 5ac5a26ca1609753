import { useEffect, useState } from 'react';
import type { PageTarget } from '@/navigation/params';
import { noSelection } from './filterQuery';
import { previousChoice } from './previousChoice';
import { reportSelection } from './reportSelection';

/** The order and filter of a list. They may start with the choice from the list before. */
export function useSearchChoice({ prevHandler, filterFrom, autoFilter }: PageTarget = {}) {
  const [previous] = useState(
    () => autoFilter && filterFrom && prevHandler && previousChoice(prevHandler),
  );
  const [sortType, setSortType] = useState(previous ? previous.sortType : 'matching');
  const [selection, setSelection] = useState(previous ? previous.selection : noSelection);
  useEffect(() => {
    if (previous) reportSelection(previous.selection);
  }, [previous]);
  return { sortType, setSortType, selection, setSelection };
}
