import type { SearchQuery } from 'algoliasearch/lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { createSearchList, newSearch } from './searchList';

/** The answers to a query, page by page; another query starts anew. */
export function useProductSearch(query: SearchQuery) {
  const [list, show] = useState(newSearch);
  const [actions] = useState(() => createSearchList(show));
  const search = useEffectEvent(() => actions.search(query));
  const key = JSON.stringify(query);
  useEffect(() => {
    if (key) search();
    return actions.close;
  }, [actions, key]);
  return { list, actions };
}
