import { useEffect, useEffectEvent } from 'react';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import { requests } from '@/shop/requests';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import { skuOf } from '../facts';

const PAGE = 24;

/** The wishlist page by page. */
export function useWishes() {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ user }) => user.wishlist?.skus);
  const pages = usePages({
    ask: (_, from) => send(requests.getWishlist, from, PAGE),
    entriesOf: (answer) => answer?.items,
    keyOf: skuOf,
  });

  // If the store's wishlist lacks a product that has come, its heart would add it again instead of
  // removing it.
  const checkHearts = useEffectEvent(() => {
    const hearts = new Set(known);
    const isOutdated = pages.answer?.items.some((item) => !hearts.has(skuOf(item)));
    if (isOutdated) dispatch(UserActions.userGetAllWishlistRequest());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what has come can tell
  useEffect(() => checkHearts(), [pages.answer]);

  return pages;
}
