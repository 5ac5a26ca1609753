import { useEffect, useState } from 'react';
import { skuOf } from '@/components/productCard/facts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import { createWishes, noWishes } from './wishes';

/** The wishlist page by page. After a change anywhere the app has loaded all of it: that counts. */
export function useWishes() {
  const dispatch = useAppDispatch();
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

  // Without what was wished elsewhere, its heart would add it once more in place of removing it.
  const known = new Set(wishlist?.items?.map(skuOf));
  const isOutdated = !all && wishes.items.some((item) => !known.has(skuOf(item)));
  useEffect(() => {
    if (isOutdated) dispatch(UserActions.userGetAllWishlistRequest());
  }, [dispatch, isOutdated]);

  return {
    ...wishes,
    ...(all && { items: all, isComplete: true, error: '' }),
    more: pages.more,
    refresh,
  };
}
