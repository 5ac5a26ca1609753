import { useEffect, useState } from 'react';
import { createPages, noPages, type PageSource, type Pages } from './pagination';
import { useAutoRefetch } from './useAutoRefetch';

/** A list that is loaded page by page: the first page at once, the next ones by `more`. */
export function usePages<Entry, Answer>(source: PageSource<Entry, Answer>) {
  const [pages, show] = useState<Pages<Entry, Answer>>(noPages);
  const [list] = useState(() => createPages(source, show));
  const { more, refresh, restart, reportVisible, takeAway, close } = list;
  useEffect(() => {
    more();
    return close;
  }, [more, close]);
  useAutoRefetch(list);
  return { ...pages, more, refresh, restart, reportVisible, takeAway, keyOf: source.keyOf };
}
