import { useEffect, useState } from 'react';
import { createPages, noPages, type PageSource, type Pages } from './pages';
import { useReading } from './useReading';

/** A list of one screen that comes page by page; the first one is asked for at once. */
export function usePages<Entry, Answer>(source: PageSource<Entry, Answer>) {
  const [pages, show] = useState<Pages<Entry, Answer>>(noPages);
  const [list] = useState(() => createPages(source, show));
  const { more, refresh, restart, see, takeAway, close } = list;
  useEffect(() => {
    more();
    return close;
  }, [more, close]);
  useReading(list);
  return { ...pages, more, refresh, restart, see, takeAway, keyOf: source.keyOf };
}
