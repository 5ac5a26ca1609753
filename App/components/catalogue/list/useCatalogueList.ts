import { useEffect, useState } from 'react';
import { useAutoRefetch } from '@/http/useAutoRefetch';
import { createCatalogueList, newList } from './catalogueList';
import type { ListSource } from './listSource';

/**
 * Loads the list of a screen, and a new one whenever its category or keyword changes. Nothing is
 * loaded while there is no source.
 */
export function useCatalogueList(source: ListSource | null) {
  const [list, setList] = useState(newList);
  const [actions] = useState(() => createCatalogueList(setList));
  // An equal source in a new record doesn't reload the list.
  const sourceKey = JSON.stringify(source);
  useEffect(() => {
    const newSource: ListSource | null = JSON.parse(sourceKey);
    if (newSource) actions.open(newSource);
    return actions.close;
  }, [actions, sourceKey]);
  useAutoRefetch(actions);
  return { list, actions };
}
