import { useEffect, useState } from 'react';
import { useAutoRefetch } from '@/http/useAutoRefetch';
import { createCatalogueList, newList } from './catalogueList';
import type { ListSource } from './listSource';

/**
 * The list of a screen, opened anew whenever its category or keyword changes; without a source it
 * waits for one.
 */
export function useCatalogueList(source: ListSource | null) {
  const [list, show] = useState(newList);
  const [actions] = useState(() => createCatalogueList(show));
  // An equal source in a new record doesn't reload the list.
  const wanted = JSON.stringify(source);
  useEffect(() => {
    const from: ListSource | null = JSON.parse(wanted);
    if (from) actions.open(from);
    return actions.close;
  }, [actions, wanted]);
  useAutoRefetch(actions);
  return { list, actions };
}
