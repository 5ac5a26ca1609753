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

/** The cart's changes are sent one after the other; a late answer doesn't hold up the next. */
const inCartTurn = createQueue(LATE_MS);

/**
 * Changes or removes lines of the phone's cart; a phone without a cart gets one first. `send` gets
 * all changed fields of the lines, and the cart as it is then.
 */
export function setInCart<Line extends LineName, Answer>(
  api: GuestClient,
  lines: Line[],
  send: (lines: Line[], ownCart: OwnCart) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const { nameOf, ask } = thisCart();
  return retryIdempotentPart(lines.map(nameOf), lines, (parts) =>
    readThenSend({
      read: () => ask(() => findCart(api)),
      async send(ownCart) {
        const set = (dueLines: Line[]) =>
          inCartTurn(() => changeCart(api, ownCart, (to) => ask(() => send(dueLines, to))));
        // Each line gets the fields of all its changes without an answer; the newest come last.
        const touchedLines = lines.map((line, index) => {
          const touchedLine = { ...line };
          for (const part of parts) Object.assign(touchedLine, part[index]);
          return touchedLine;
        });
        const answer = await set(touchedLines);
        if (lines.length < 2 || !isRefused(answer)) return answer;
        // A single line may be why the back end refuses all: send them one by one.
        const responses = await Promise.all(touchedLines.map((line) => set([line])));
        const failure = responses.find((response) => !succeeded(response));
        return failure ?? responses.at(-1) ?? answer;
      },
    }),
  );
}

const quantityIn = (ownCart: OwnCart | undefined, name: LineName) =>
  (ownCart?.cart?.items ?? [])
    .filter((line) => lineKey(line) === lineKey(name))
    .reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);

type Addition = LineName & Pick<LineChange, 'utm_parameter'>;

/** Whether the cart holds this membership, ticked and for the same card. */
const isMembershipIn = (ownCart: OwnCart | undefined, addition: Addition) =>
  isDigital(addition) &&
  tickedOf(ownCart?.cart?.items ?? []).some(
    ({ sku, utm_parameter }) => sku === addition.sku && utm_parameter === addition.utm_parameter,
  );

/**
 * Puts products into the phone's cart, once. After a lost answer, one line with more pieces proves
 * that it was done, or the membership if only that was added. Not every line has to grow: the same
 * request may untick some, and the back end leaves out sold-out products.
 */
export function addToCart<Answer>(
  api: GuestClient,
  lines: Addition[],
  send: (ownCart: OwnCart) => Promise<ApiResponse<Answer>>,
  options: { choice?: unknown; isGrave?: boolean } = {},
): Promise<ApiResponse<Answer | null>> {
  const { nameOf, ask } = thisCart();
  return sendOnce<OwnCart, Answer | null>({
    ...options,
    names: lines.map(nameOf),
    before: () => ask(() => findCart(api)),
    send: (ownCart) =>
      inCartTurn(() => changeCart(api, ownCart, (to) => ask(() => send(to)), options.isGrave)),
    read: () => ask(() => readCart(api)),
    isMade: (now, before) =>
      lines.some(
        (line) =>
          quantityIn(now, line) > quantityIn(before, line) ||
          (lines.length === 1 && isMembershipIn(now, line)),
      ),
    shownIn: 'keranjang Anda',
  });
}
