import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { tryNow } from '@/http/nextTry';
import { customerVisit } from '@/http/visit';
import { type LineName, lineFor } from '@/shop/cartLines';
import CartActions, { isOnItsWay } from '@/store/cart';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/records';
import type { Callback } from '@/store/storeRecord';
import type { Cart, CartLine, CartRemoval } from '@/types/cart';
import { cartChanges, type ShownChange, shownLines, stayingOf } from './cartChanges';

type CartRecord = RootState['cart'];

/** A cart that has just arrived may start another change at once, so the loop looks again. */
async function untilOver(store: Store<RootState>, isBusy: (cart: CartRecord) => boolean) {
  const isOver = () => !isBusy(store.getState().cart);
  while (!isOver())
    await new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        if (!isOver()) return;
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

  const begin = (change: ShownChange, callback?: Callback) => {
    const end = cartChanges.begin(change, current());
    return (failure: string | null, data: unknown) => {
      end(failure === null, current());
      callback?.(failure, data);
    };
  };

  return {
    linesNow,
    /** Leaves out the lines that are leaving: the back end would put them into the cart again. */
    update(changed: CartLine[], callback?: Callback) {
      const lines = linesNow();
      const staying = new Set(stayingOf(lines));
      const items = changed.filter((change) => {
        const line = lineFor(lines, change);
        return line && staying.has(line);
      });
      if (items.length)
        dispatch(CartActions.cartUpdateRequest({ items }, begin({ lines: items }, callback)));
    },
    remove: (items: CartRemoval['items'], callback?: Callback) =>
      dispatch(CartActions.cartDeleteItemRequest({ items }, begin({ removed: items }, callback))),
    load: (callback?: Callback) => dispatch(CartActions.cartRequest(undefined, callback)),
    hold: (lines: LineName[]) => hold(current(), lines),
    /**
     * Lets waiting changes try at once, waits until none is running, then loads the cart. Returns its
     * lines, or null when a change was refused or the load has failed; `callback` gets the reason of a
     * failed load.
     */
    async settled(callback?: Callback) {
      tryNow();
      const isAccepted = await cartChanges.settled();
      // Not for the cart after a change: it comes once no other change is open, however long that takes.
      await untilOver(store, ({ fetching }) => fetching);
      dispatch(CartActions.cartRequest(undefined, callback));
      await untilOver(store, isOnItsWay);
      return isAccepted && store.getState().cart.success ? linesNow() : null;
    },
  };
}
