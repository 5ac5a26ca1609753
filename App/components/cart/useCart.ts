import { useState, useSyncExternalStore } from 'react';
import { isCartPending } from '@/store/cart';
import { useAppSelector } from '@/store/hooks';
import { cartChanges, shownLinesOf } from './cartChanges';
import { useCartChange } from './useCartChange';

/** The cart as the shopper sees it, with functions to change it. */
export function useCart(isAfterAddition?: boolean) {
  const cart = useAppSelector((state) => state.cart);
  const changes = useSyncExternalStore(cartChanges.subscribe, cartChanges.get, cartChanges.get);

  // A screen that was opened by an addition doesn't show the older cart.
  const [outdatedCart] = useState(isAfterAddition && isCartPending(cart) ? cart.data : undefined);
  const currentLines = shownLinesOf(cart.data, changes);
  const isChanging = isCartPending(cart) || changes.some(({ acceptedOn }) => !acceptedOn);
  const isLoading = isChanging && (!currentLines.length || cart.data === outdatedCart);
  const lines = isLoading ? [] : currentLines;

  return {
    cart,
    lines,
    /** There is nothing to show yet. */
    isLoading,
    ...useCartChange(),
  };
}
