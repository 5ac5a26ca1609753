import { useEffect, useEffectEvent, useState } from 'react';
import { createCatalogueList, newList } from './catalogueList';
import type { ListSource } from './listSource';

/** The list of a screen, opened anew whenever its category or keyword changes. */
export function useCatalogueList(source: ListSource) {
  const [list, show] = useState(newList);
  const [actions] = useState(() => createCatalogueList(show));
  const open = useEffectEvent(() => actions.open(source));
  const key = Object.values(source).join(' ');
  useEffect(() => {
    if (key) open();
    return actions.close;
  }, [actions, key]);
  return { list, actions };
}
