import { isSame } from '@/basics/isSame';
import { createListeners } from '@/basics/listeners';
import { changedLine, type LineName, lineFor, lineKey } from '@/shop/cartLines';
import type { Cart, CartItem, LineChange } from '@/types/cart';

/** What the shopper has just done to a line. */
export interface ShownChange {
  /** Unknown while a product is on its way into the cart. */
  line?: LineChange;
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

export const removalsOf = (lines: LineName[]): ShownChange[] =>
  lines.map((line) => ({ line, isRemoval: true }));

const isOpen = ({ acceptedOn }: ShownChange, cart: Cart | null) =>
  !acceptedOn || acceptedOn.cart === cart;

/** The cart's lines as they will be once every change has arrived, in the order of the changes. */
export function linesAfter(cart: Cart | null, changes: readonly ShownChange[]): ShownLine[] {
  const items = cart?.items ?? [];
  // Of a line that is gone nothing is left.
  const changed = new Map<CartItem, ShownLine | null>();
  const alter = (name: LineName, next: (line: ShownLine) => ShownLine | null) => {
    const item = lineFor(items, name);
    const line = item && (changed.has(item) ? changed.get(item) : item);
    if (item && line) changed.set(item, next(line));
  };
  for (const { line, isRemoval, acceptedOn } of changes.filter((each) => isOpen(each, cart)))
    if (line)
      alter(line, (now) => {
        if (!isRemoval) return changedLine(now, line);
        return acceptedOn ? null : { ...now, isLeaving: true };
      });
  return items.flatMap((item) => (changed.has(item) ? (changed.get(item) ?? []) : item));
}

/**
 * Gives the cart's lines after all changes. A line that looks as it did before is the same record,
 * also in a cart that was loaded again, so that only what has changed is drawn.
 */
export function createShownLines() {
  let known = {
    cart: null as Cart | null,
    changes: [] as readonly ShownChange[],
    lines: [] as ShownLine[],
  };
  return (cart: Cart | null, changes: readonly ShownChange[]): ShownLine[] => {
    if (cart === known.cart && changes === known.changes) return known.lines;
    const before = new Map(known.lines.map((line) => [lineKey(line), line]));
    const lines = linesAfter(cart, changes).map((line) => {
      const old = before.get(lineKey(line));
      return old && isSame(old, line) ? old : line;
    });
    const isAsBefore =
      lines.length === known.lines.length &&
      lines.every((line, place) => line === known.lines[place]);
    known = { cart, changes, lines: isAsBefore ? known.lines : lines };
    return known.lines;
  };
}

/** The changes that the shopper sees before the back end has answered. */
export function createCartChanges() {
  const listeners = createListeners();
  const answers = new Set<Promise<boolean>>();
  let changes: readonly ShownChange[] = [];

  const set = (next: readonly ShownChange[]) => {
    changes = next;
    listeners.tell();
  };

  /** Ends changes. One that is accepted ends the older ones of its line, too: what they touched was sent along. */
  const end = (own: ShownChange[], acceptedOn?: ShownChange['acceptedOn']) => {
    const lines = new Set(own.map(({ line }) => line && lineKey(line)));
    const first = changes.findIndex((each) => own.includes(each));
    const isOlder = ({ line }: ShownChange, place: number) =>
      place < first && line && lines.has(lineKey(line));
    set(
      changes.flatMap((each, place) => {
        if (own.includes(each)) return acceptedOn ? { ...each, acceptedOn } : [];
        return acceptedOn && !each.acceptedOn && isOlder(each, place)
          ? { ...each, acceptedOn }
          : each;
      }),
    );
  };

  const show = (own: ShownChange[], cart: Cart | null) =>
    set([...changes.filter((each) => isOpen(each, cart)), ...own]);

  /**
   * Shows changes, and lets `settled` wait for their answer. Call the returned function with it, and with the cart
   * at that moment: an accepted change stays in sight until the next cart.
   */
  const begin = (own: ShownChange[], cart: Cart | null) => {
    let tell: (isAccepted: boolean) => void = () => {};
    const answer = new Promise<boolean>((resolve) => {
      tell = resolve;
    });
    answers.add(answer);
    show(own, cart);
    return (isAccepted: boolean, now?: Cart | null) => {
      end(own, isAccepted && now !== undefined ? { cart: now } : undefined);
      answers.delete(answer);
      tell(isAccepted);
    };
  };

  return {
    get: () => changes,
    subscribe: listeners.add,
    begin,
    /**
     * While a product is on its way into the cart, an empty cart isn't shown as one, until the
     * returned function is called. Nothing else waits for it: what it adds is not in sight yet.
     */
    expect(cart: Cart | null) {
      const own = [{}];
      show(own, cart);
      return () => end(own);
    },
    /** Shows lines as leaving before they are removed, until the returned function is called. */
    hold(lines: LineName[], cart: Cart | null) {
      const release = begin(removalsOf(lines), cart);
      return () => release(true);
    },
    /** Resolves when no change waits for its answer; false when one of them was refused. */
    async settled() {
      let isAccepted = true;
      while (answers.size) isAccepted = (await Promise.all(answers)).every(Boolean) && isAccepted;
      return isAccepted;
    },
  };
}

/** All screens share these changes, as they share the cart. */
export const cartChanges = createCartChanges();
export const shownLines = createShownLines();
