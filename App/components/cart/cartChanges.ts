import { createListeners } from '@/basics/listeners';
import { customerVisit } from '@/http/visit';
import { changedLine, lineFor } from '@/shop/cartLines';
import type { Cart, CartItem, LineChange } from '@/types/cart';

/** What the shopper has just done to lines of the cart. */
export interface ShownChange {
  /** None while a product is on its way into the cart. */
  lines: LineChange[];
  isRemoval?: boolean;
  /** The cart at the moment when the change was accepted. The next cart includes the change. */
  acceptedOn?: { cart: Cart | null };
}

/** A line of the cart with what the shopper has just done to it. */
export interface ShownLine extends CartItem {
  isLeaving?: boolean;
}

export const stayingOf = (lines: readonly ShownLine[]): ShownLine[] =>
  lines.filter(({ isLeaving }) => !isLeaving);

const isOpen = ({ acceptedOn }: ShownChange, cart: Cart | null) =>
  !acceptedOn || acceptedOn.cart === cart;

/** The cart's lines as they will be once every change has arrived, in the order of the changes. */
export const linesAfter = (cart: Cart | null, changes: readonly ShownChange[]): ShownLine[] =>
  changes
    .filter((each) => isOpen(each, cart))
    .reduce<ShownLine[]>(
      (lines, { lines: touched, isRemoval, acceptedOn }) =>
        lines.flatMap((line) => {
          const change = lineFor(touched, line);
          if (!change) return line;
          if (!isRemoval) return changedLine(line, change);
          return acceptedOn ? [] : { ...line, isLeaving: true };
        }),
      cart?.items ?? [],
    );

/** The changes that the shopper sees before the back end has answered. */
export function createCartChanges() {
  const listeners = createListeners();
  let changes: readonly ShownChange[] = [];

  const set = (next: readonly ShownChange[]) => {
    changes = next;
    listeners.tell();
  };

  return {
    get: () => changes,
    subscribe: listeners.add,
    /**
     * Shows a change until the returned function is called, or until the next cart if that gets the cart on which
     * it was accepted.
     */
    begin(own: ShownChange, cart: Cart | null) {
      set([...changes.filter((each) => isOpen(each, cart)), own]);
      return (acceptedOn?: ShownChange['acceptedOn']) =>
        set(
          changes.flatMap((each) => {
            if (each !== own) return each;
            return acceptedOn ? { ...own, acceptedOn } : [];
          }),
        );
    },
    /** Whether a line still waits for an answer. What is being added isn't in sight yet, so nobody waits for it. */
    isWaiting: () => changes.some(({ lines, acceptedOn }) => lines.length > 0 && !acceptedOn),
    clear: () => set([]),
  };
}

/** All screens share these changes, as they share the cart. */
export const cartChanges = createCartChanges();
// Who has signed out hears of no wish that a line should become.
customerVisit.onEnd(cartChanges.clear);
