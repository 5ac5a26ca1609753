import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { tryNow } from '@/http/nextTry';
import { customerVisit } from '@/http/visit';
import { type LineName, lineFor } from '@/shop/cartLines';
import CartActions, { isOnItsWay } from '@/store/cart';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/records';
import type { Callback } from '@/store/storeRecord';
import type { Cart, CartRemoval, LineChange } from '@/types/cart';
import { cartChanges, removalsOf, type ShownChange, shownLines, stayingOf } from './cartChanges';

async function untilOver(store: Store<RootState>, isBusy: (cart: RootState['cart']) => boolean) {
  while (isBusy(store.getState().cart))
    await new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        stop();
        resolve();
      });
    });
}

/** Shows lines as leaving until the returned function is called or their customer has gone. */
function hold(cart: Cart | null, lines: LineName[]) {
  const end = cartChanges.hold(lines, cart);
  const release = () => {
    stop();
    end();
  };
  const stop = customerVisit.onEnd(release);
  return release;
}

/** The ways to change the cart, for parts that needn't be drawn again with each of its changes. */
export function useCartChange() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const current = () => store.getState().cart.data;
  const linesNow = () => shownLines(current(), cartChanges.get());

  const begin = (changes: ShownChange[], callback?: Callback) => {
    const end = cartChanges.begin(changes, current());
    return (failure: string | null, data: unknown) => {
      end(failure === null, current());
      callback?.(failure, data);
    };
  };

  return {
    linesNow,
    /** Leaves out the lines that are leaving: a newer change would count in place of the removal. */
    update(changed: LineChange[], callback?: Callback) {
      const lines = linesNow();
      const staying = new Set(stayingOf(lines));
      const items = changed.filter((change) => {
        const line = lineFor(lines, change);
        return line && staying.has(line);
      });
      if (!items.length) return;
      const changes = items.map((line) => ({ line }));
      dispatch(CartActions.cartUpdateRequest({ items }, begin(changes, callback)));
    },
    remove: (items: CartRemoval['items'], callback?: Callback) =>
      dispatch(CartActions.cartDeleteItemRequest({ items }, begin(removalsOf(items), callback))),
    load: (callback?: Callback) => dispatch(CartActions.cartRequest(undefined, callback)),
    hold: (lines: LineName[]) => hold(current(), lines),
    /**
     * Lets waiting changes try at once and gives the cart with all of them, also with what other pages put into
     * it; or null when one was refused or the cart can't be had. `callback` gets the reason of that.
     */
    async settled(callback?: Callback<Cart>) {
      tryNow();
      const isAccepted = await cartChanges.settled();
      await untilOver(store, ({ fetching }) => fetching);
      const held = await new Promise<{ cart: Cart | null } | null>((resolve) => {
        dispatch(
          CartActions.cartRequest(undefined, (failure, cart) => {
            callback?.(failure, cart);
            resolve(isAccepted && failure === null ? { cart } : null);
          }),
        );
      });
      // Whoever hears of it sees it, too.
      await untilOver(store, isOnItsWay);
      return held;
    },
  };
}
