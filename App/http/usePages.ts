import { useEffect, useState } from 'react';
import { createPages, noPages, type PageSource, type Pages } from './pages';
import { onChange } from './subjects';
import { useNextTry } from './useNextTry';

/** A list of one screen that comes page by page; the first one is asked for at once. */
export function usePages<Entry, Answer>(source: PageSource<Entry, Answer>) {
  const [pages, show] = useState<Pages<Entry>>(noPages);
  const [{ more, refresh, restart, renew, isShowing, loadAgain, close }] = useState(() =>
    createPages(source, show),
  );
  useEffect(() => {
    more();
    return close;
  }, [more, close]);
  useEffect(
    () =>
      onChange((subjects) => {
        if (isShowing(subjects)) loadAgain();
      }),
    [isShowing, loadAgain],
  );
  useNextTry(pages.misses ?? 0, loadAgain);
  return { ...pages, more, refresh, restart, renew };
}
