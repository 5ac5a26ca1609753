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

const listeners = createListeners();
let changes: readonly ShownChange[] = [];

function set(next: readonly ShownChange[]) {
  changes = next;
  listeners.tell();
}

// A move to the wishlist that is broken off by a sign-out never hears of its end.
customerVisit.onEnd(() => set([]));

/** The changes that the shopper sees before the back end has answered. All screens share them, as they share the cart. */
export const cartChanges = {
  get: () => changes,
  subscribe: listeners.add,
  /**
   * Shows a change until the returned function is called; until the next cart if that gets the cart on which the
   * change was accepted.
   */
  begin(own: ShownChange, cart: Cart | null) {
    set([...changes.filter((each) => isOpen(each, cart)), own]);
    return (acceptedOn?: ShownChange['acceptedOn']) => {
      const ended = acceptedOn ? [{ ...own, acceptedOn }] : [];
      set(changes.flatMap((each) => (each === own ? ended : each)));
    };
  },
  /** Whether a line still waits for an answer. What is being added isn't in sight yet, so nobody waits for it. */
  isWaiting: () => changes.some(({ lines, acceptedOn }) => lines.length > 0 && !acceptedOn),
};
