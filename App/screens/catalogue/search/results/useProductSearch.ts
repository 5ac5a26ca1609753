import type { SearchQuery } from 'algoliasearch/lite';
import { useEffect, useState } from 'react';
import { useAutoRefetch } from '@/http/useAutoRefetch';
import { createSearchList, newSearch } from './searchList';

/** The products found for a query, page by page. A new query loads from its first page. */
export function useProductSearch(query: SearchQuery) {
  const [list, show] = useState(newSearch);
  const [actions] = useState(() => createSearchList(show));
  // An equal query in a new record doesn't reload the list.
  const queryText = JSON.stringify(query);
  useEffect(() => {
    actions.search(JSON.parse(queryText));
  }, [actions, queryText]);
  useEffect(() => actions.close, [actions]);
  useAutoRefetch(actions);
  return { list, actions };
}
