import { createListeners } from '@/basics/listeners';
import { customerSession } from '@/http/customerSession';
import { changedLine, lineFor } from '@/shop/cartLines';
import type { Cart, CartItem, LineChange } from '@/types/cart';

/** What the shopper has just done to lines of the cart. */
export interface ShownChange {
  /** Empty while a product is being added, as it has no line yet. */
  lines: LineChange[];
  isRemoval?: boolean;
  /** The cart at the moment when the change was accepted. The next cart includes the change. */
  acceptedOn?: { cart: Cart | null };
}

/** A line of the cart with what the shopper has just done to it. */
export interface ShownLine extends CartItem {
  /** It is being removed: it is still shown, but no longer counts. */
  isLeaving?: boolean;
}

export const stayingOf = (lines: readonly ShownLine[]): ShownLine[] =>
  lines.filter(({ isLeaving }) => !isLeaving);

const isMissingIn = ({ acceptedOn }: ShownChange, cart: Cart | null) =>
  !acceptedOn || acceptedOn.cart === cart;

/** The line after the change; none if it was removed. */
function lineAfter(line: ShownLine, { lines, isRemoval, acceptedOn }: ShownChange): ShownLine[] {
  const change = lineFor(lines, line);
  if (!change) return [line];
  if (!isRemoval) return [changedLine(line, change)];
  return acceptedOn ? [] : [{ ...line, isLeaving: true }];
}

/** Applies changes to the cart's lines, oldest change first. Skips those that the cart includes. */
export function shownLinesOf(cart: Cart | null, changes: readonly ShownChange[]): ShownLine[] {
  let lines: ShownLine[] = cart?.items ?? [];
  for (const change of changes)
    if (isMissingIn(change, cart)) lines = lines.flatMap((line) => lineAfter(line, change));
  return lines;
}

const listeners = createListeners();
let changes: readonly ShownChange[] = [];

function set(nextChanges: readonly ShownChange[]) {
  changes = nextChanges;
  listeners.notify();
}

// A sign-out interrupts moves to the wishlist, so their changes would stay visible forever.
customerSession.onEnd(() => set([]));

/**
 * The changes that the shopper sees before the back end has answered. All screens share them, as
 * they share the cart.
 */
export const cartChanges = {
  get: () => changes,
  subscribe: listeners.add,
  /**
   * Shows a change until the returned function is called. If the back end has accepted the change,
   * the caller passes the present cart: the change then stays visible until the next cart arrives.
   */
  begin(newChange: ShownChange, cart: Cart | null) {
    set([...changes.filter((each) => isMissingIn(each, cart)), newChange]);
    return (acceptedOn?: ShownChange['acceptedOn']) => {
      const acceptedChanges = acceptedOn ? [{ ...newChange, acceptedOn }] : [];
      set(changes.flatMap((each) => (each === newChange ? acceptedChanges : each)));
    };
  },
  /** Whether a line waits for an answer; additions don't count, as they aren't visible yet. */
  isWaiting: () => changes.some(({ lines, acceptedOn }) => lines.length > 0 && !acceptedOn),
};
