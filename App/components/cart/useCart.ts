import { useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import CartActions, { isOnItsWay } from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';
import type { Callback } from '@/store/slice';
import type { CartLine, CartRemoval } from '@/types/cart';
import { type CartChange, cartChanges, linesAfter, stayingOf } from './cartChanges';

const isBusy = (store: Store<RootState>) => isOnItsWay(store.getState().cart);

/** What has just arrived may lead to another change at once, so it looks twice. */
async function untilIdle(store: Store<RootState>) {
  while (isBusy(store))
    await new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        if (isBusy(store)) return;
        stop();
        resolve();
      });
    });
}

/** The cart as the shopper sees it, with the ways to change it. */
export function useCart(isAfterAddition?: boolean) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const cart = useAppSelector((state) => state.cart);
  const changes = useSyncExternalStore(cartChanges.subscribe, cartChanges.get, cartChanges.get);
  const current = () => store.getState().cart.data;

  const begin = (change: CartChange, callback?: Callback) => {
    const end = cartChanges.begin(change, current());
    return (failure: string | null, data: unknown) => {
      end(failure === null, current());
      callback?.(failure, data);
    };
  };

  // A screen that an addition has opened doesn't show the cart before it.
  const [outdated] = useState(isAfterAddition && isOnItsWay(cart) ? cart.data : undefined);
  const known = linesAfter(cart.data, changes);
  const isLoading = isOnItsWay(cart) && (!known.length || cart.data === outdated);
  const lines = isLoading ? [] : known;

  return {
    cart,
    lines,
    /** There is nothing to show yet. */
    isLoading,
    /** Leaves out the lines that are leaving: the back end would put them into the cart again. */
    update(changed: CartLine[], callback?: Callback) {
      const staying = stayingOf(lines).map(({ sku }) => sku);
      const items = changed.filter(({ sku }) => staying.includes(sku));
      if (items.length)
        dispatch(CartActions.cartUpdateRequest({ items }, begin({ lines: items }, callback)));
    },
    remove: (items: CartRemoval['items'], callback?: Callback) =>
      dispatch(
        CartActions.cartDeleteItemRequest(
          { items },
          begin({ removed: items.map(({ sku }) => sku) }, callback),
        ),
      ),
    load: (callback?: Callback) => dispatch(CartActions.cartRequest(undefined, callback)),
    hold: (lines: { sku: string }[]) =>
      cartChanges.hold(
        lines.map(({ sku }) => sku),
        current(),
      ),
    /**
     * Waits for all that is under way, then asks what the back end holds. Gives those lines, or
     * nothing: a change was refused, or `callback` learns why the cart can't be loaded.
     */
    async settled(callback?: Callback) {
      const isAccepted = await cartChanges.settled();
      await untilIdle(store);
      dispatch(CartActions.cartRequest(undefined, callback));
      await untilIdle(store);
      const { success, data } = store.getState().cart;
      return isAccepted && success ? linesAfter(data, cartChanges.get()) : null;
    },
  };
}
