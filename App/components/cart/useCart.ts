import { useState, useSyncExternalStore } from 'react';
import { isOnItsWay } from '@/store/cart';
import { useAppSelector } from '@/store/hooks';
import { cartChanges, linesAfter } from './cartChanges';
import { useCartChange } from './useCartChange';

/** The cart as the shopper sees it, with the ways to change it. */
export function useCart(isAfterAddition?: boolean) {
  const cart = useAppSelector((state) => state.cart);
  const changes = useSyncExternalStore(cartChanges.subscribe, cartChanges.get, cartChanges.get);

  // A screen that was opened by an addition doesn't show the older cart.
  const [outdated] = useState(isAfterAddition && isOnItsWay(cart) ? cart.data : undefined);
  const known = linesAfter(cart.data, changes);
  const isChanging = isOnItsWay(cart) || changes.some(({ acceptedOn }) => !acceptedOn);
  const isLoading = isChanging && (!known.length || cart.data === outdated);
  const lines = isLoading ? [] : known;

  return {
    cart,
    lines,
    /** There is nothing to show yet. */
    isLoading,
    ...useCartChange(),
  };
}
