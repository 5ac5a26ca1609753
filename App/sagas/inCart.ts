import { createQueue } from '@/basics/queue';
import { LATE_MS } from '@/http/lostAnswers';
import { isRefused, succeeded } from '@/http/outcome';
import { readThenSend } from '@/http/readThenSend';
import { retryIdempotentPart } from '@/http/retryIdempotent';
import { sendOnce } from '@/http/sendOnce';
import { isDigital, type LineName, lineKey, tickedOf } from '@/shop/cartLines';
import type { ApiResponse } from '@/types/api';
import type { LineChange } from '@/types/cart';
import type { GuestClient } from './ApiClient';
import { changeCart, findCart, type OwnCart, readCart, thisCart } from './ownCart';

/** The cart takes one change after the other, unless one waits long for its answer. */
const inCartTurn = createQueue(LATE_MS);

/**
 * Sets lines of the phone's cart, or removes them; a phone without a cart gets one first. `send`
 * gets all that was touched of the lines, and the cart as it is by then.
 */
export function setInCart<Line extends LineName, Answer>(
  api: GuestClient,
  lines: Line[],
  send: (lines: Line[], own: OwnCart) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const { nameOf, ask } = thisCart();
  return retryIdempotentPart(lines.map(nameOf), lines, (parts) =>
    readThenSend({
      read: () => ask(() => findCart(api)),
      async send(own) {
        const set = (due: Line[]) =>
          inCartTurn(() => changeCart(api, own, (to) => ask(() => send(due, to))));
        const touched = lines.map(
          (_, place): Line => Object.assign({}, ...parts.map((part) => part[place])),
        );
        const answer = await set(touched);
        if (lines.length < 2 || !isRefused(answer)) return answer;
        // One line may be why the back end refuses all.
        const ends = await Promise.all(touched.map((line) => set([line])));
        return ends.reduce((end, next) => (succeeded(end) ? next : end));
      },
    }),
  );
}

const quantityIn = (own: OwnCart | undefined, name: LineName) =>
  (own?.cart?.items ?? [])
    .filter((line) => lineKey(line) === lineKey(name))
    .reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);

type Addition = LineName & Pick<LineChange, 'utm_parameter'>;

/** Whether the cart holds this membership, ticked and for the same card. */
const isMembershipIn = (own: OwnCart | undefined, asked: Addition) =>
  isDigital(asked) &&
  tickedOf(own?.cart?.items ?? []).some(
    ({ sku, utm_parameter }) => sku === asked.sku && utm_parameter === asked.utm_parameter,
  );

/**
 * Puts products into the phone's cart, once. After a lost answer, one line with more pieces proves
 * that it was done, or the membership if only that was requested. Not every line has to grow: the
 * same request may untick some, and the back end leaves out what is sold out.
 */
export function addToCart<Answer>(
  api: GuestClient,
  lines: Addition[],
  send: (own: OwnCart) => Promise<ApiResponse<Answer>>,
  options: { choice?: unknown; isGrave?: boolean } = {},
): Promise<ApiResponse<Answer | null>> {
  const { nameOf, ask } = thisCart();
  return sendOnce<OwnCart, Answer | null>({
    ...options,
    names: lines.map(nameOf),
    before: () => ask(() => findCart(api)),
    send: (own) =>
      inCartTurn(() => changeCart(api, own, (to) => ask(() => send(to)), options.isGrave)),
    read: () => ask(() => readCart(api)),
    find: (now, before) =>
      lines.some(
        (line) =>
          quantityIn(now, line) > quantityIn(before, line) ||
          (lines.length === 1 && isMembershipIn(now, line)),
      )
        ? null
        : undefined,
    shownIn: 'keranjang Anda',
  });
}
