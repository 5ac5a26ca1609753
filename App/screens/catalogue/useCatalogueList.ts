import { useEffect, useState } from 'react';
import { createCatalogueList, newList } from './catalogueList';
import type { ListSource } from './listSource';

/** The list of a screen, opened anew whenever its category or keyword changes. */
export function useCatalogueList(source: ListSource) {
  const [list, show] = useState(newList);
  const [actions] = useState(() => createCatalogueList(show));
  // The same source in another record changes nothing.
  const wanted = JSON.stringify(source);
  useEffect(() => {
    actions.open(JSON.parse(wanted));
    return actions.close;
  }, [actions, wanted]);
  return { list, actions };
}
