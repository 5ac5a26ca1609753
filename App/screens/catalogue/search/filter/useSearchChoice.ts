import { useEffect, useState } from 'react';
import type { PageTarget } from '@/navigation/params';
import { noSelection } from './filterQuery';
import { previousChoice } from './previousChoice';
import { reportSelection } from './reportSelection';

/** The order and filter of a list. They may start with the choice from the list before. */
export function useSearchChoice({ prevHandler, filterFrom, autoFilter }: PageTarget = {}) {
  const [earlierChoice] = useState(
    () => autoFilter && filterFrom && prevHandler && previousChoice(prevHandler),
  );
  const [sortType, setSortType] = useState(earlierChoice ? earlierChoice.sortType : 'matching');
  const [selection, setSelection] = useState(earlierChoice ? earlierChoice.selection : noSelection);
  useEffect(() => {
    if (earlierChoice) reportSelection(earlierChoice.selection);
  }, [earlierChoice]);
  return { sortType, setSortType, selection, setSelection };
}
