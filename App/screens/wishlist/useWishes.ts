import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { createWishes, noWishes, skuOf } from './wishes';

/** The loaded part of the wishlist, in step with what hearts change anywhere in the app. */
export function useWishes() {
  const wishlist = useAppSelector(({ user }) => user.wishlist);
  const [{ items, isFetching, isComplete, error }, show] = useState(noWishes);
  const [pages] = useState(() => createWishes(show));

  const wished = wishlist && 'items' in wishlist ? wishlist.items.map(skuOf) : null;
  const shown = wished ? items.filter((item) => wished.includes(skuOf(item))) : items;
  const more = () => pages.more(shown.length);

  // Nothing is loaded yet, or all that was is removed.
  const isBare = !shown.length && !isFetching && !isComplete && !error;
  const fill = useEffectEvent(more);
  useEffect(() => {
    if (isBare) fill();
  }, [isBare]);

  // The newest wish comes first; one from another page is not here yet.
  const newest = wished?.[0];
  const isNew = useEffectEvent(
    () => items.length > 0 && !items.some((item) => skuOf(item) === newest),
  );
  useEffect(() => {
    if (newest && isNew()) pages.refresh();
  }, [newest, pages]);

  return { wishes: shown, isFetching, isComplete, error, more, refresh: pages.refresh };
}
