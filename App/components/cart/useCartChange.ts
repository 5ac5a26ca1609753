import { useStore } from 'react-redux';
import { retryNow } from '@/http/nextTry';
import type { LineName } from '@/shop/cartLines';
import CartActions, { isCartPending } from '@/store/cart';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/records';
import type { Callback } from '@/store/storeRecord';
import type { Cart, CartChange, CartRemoval, LineChange } from '@/types/cart';
import { cartChanges, type ShownChange, shownLinesOf } from './cartChanges';

/** Resolves once `isBusy` returns false, which is checked after each change. */
async function untilIdle(subscribe: (listener: () => void) => () => void, isBusy: () => boolean) {
  while (isBusy())
    await new Promise<void>((resolve) => {
      const stop = subscribe(() => {
        stop();
        resolve();
      });
    });
}

/** Functions that change the cart, without a rerender whenever it changes. */
export function useCartChange() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const currentCart = () => store.getState().cart.data;

  const begin = (change: ShownChange, callback?: Callback) => {
    const end = cartChanges.begin(change, currentCart());
    return (failure: string | null, data: unknown) => {
      end(failure === null ? { cart: currentCart() } : undefined);
      callback?.(failure, data);
    };
  };

  return {
    linesNow: () => shownLinesOf(currentCart(), cartChanges.get()),
    add: (change: CartChange, callback?: Callback) =>
      dispatch(CartActions.cartUpdateRequest(change, begin({ lines: [] }, callback))),
    update: (lines: LineChange[], callback?: Callback) =>
      dispatch(CartActions.cartUpdateRequest({ items: lines }, begin({ lines }, callback))),
    remove: (lines: CartRemoval['items'], callback?: Callback) =>
      dispatch(
        CartActions.cartDeleteItemRequest(
          { items: lines },
          begin({ lines, isRemoval: true }, callback),
        ),
      ),
    load: (callback?: Callback) => dispatch(CartActions.cartRequest(undefined, callback)),
    /** Shows lines as leaving before they are removed, until the returned function is called. */
    hold: (lines: LineName[]) => cartChanges.begin({ lines, isRemoval: true }, currentCart()),
    /**
     * Retries waiting changes at once, then resolves to the cart with all of them, including those
     * of other pages; or to null when the cart can't be loaded. `callback` gets the reason.
     */
    async settled(callback?: Callback<Cart>) {
      retryNow();
      await untilIdle(cartChanges.subscribe, cartChanges.isWaiting);
      await untilIdle(store.subscribe, () => store.getState().cart.fetching);
      await new Promise((resolve) => {
        dispatch(CartActions.cartRequest(undefined, resolve));
      });
      // A recent change triggers another refetch, and the payment uses the cart in the store.
      await untilIdle(store.subscribe, () => isCartPending(store.getState().cart));
      const { data, errLoad } = store.getState().cart;
      callback?.(errLoad, data);
      return errLoad === null ? { cart: data } : null;
    },
  };
}
