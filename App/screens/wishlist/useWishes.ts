import { useEffect, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { createWishes, noWishes } from './wishes';

/** The wishlist page by page. After a change anywhere the app has loaded all of it: that counts. */
export function useWishes() {
  const wishlist = useAppSelector(({ user }) => user.wishlist);
  const [before, setBefore] = useState(wishlist);
  const [wishes, show] = useState(noWishes);
  const [pages] = useState(() => createWishes(show));
  useEffect(() => {
    pages.more();
  }, [pages]);

  const refresh = async () => {
    await pages.refresh();
    setBefore(wishlist);
  };
  const all = wishlist === before ? undefined : wishlist?.items;
  return {
    ...wishes,
    ...(all && { items: all, isComplete: true, error: '' }),
    more: pages.more,
    refresh,
  };
}
