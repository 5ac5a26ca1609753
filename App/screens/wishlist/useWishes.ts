import { useEffect, useState } from 'react';
import { skuOf } from '@/components/productCard/facts';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import { usePages } from '@/library/http/usePages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';

const PAGE = 24;

/** The wishlist page by page. After a change anywhere the app has loaded all of it: that counts. */
export function useWishes() {
  const dispatch = useAppDispatch();
  const wishlist = useAppSelector(({ user }) => user.wishlist);
  const [before, setBefore] = useState(wishlist);
  const pages = usePages({
    ask: (_, from) => send(requests.getWishlist, from, PAGE),
    entriesOf: (answer) => answer?.items,
    keyOf: skuOf,
  });

  const refresh = async () => {
    const failure = await pages.refresh();
    if (!failure) setBefore(wishlist);
    return failure;
  };
  const all = wishlist === before ? undefined : wishlist?.items;

  // Without what was wished elsewhere, its heart would add it once more in place of removing it.
  const known = new Set(wishlist?.items?.map(skuOf));
  const isOutdated = !all && pages.entries.some((item) => !known.has(skuOf(item)));
  useEffect(() => {
    if (isOutdated) dispatch(UserActions.userGetAllWishlistRequest());
  }, [dispatch, isOutdated]);

  return {
    ...pages,
    ...(all && { entries: all, isComplete: true, error: '' }),
    refresh,
  };
}
