import { createQueue } from '@/basics/queue';
import { LATE_MS, unsentBy } from '@/http/doubt';
import { isRefused, succeeded, unanswered } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import { setPart } from '@/http/setValue';
import { type LineName, lineKey } from '@/shop/cartLines';
import type { ApiResponse } from '@/types/api';
import type { GuestClient } from './ApiClient';
import { findCart, type OwnCart, readCart, thisCart } from './ownCart';

/** The cart takes one change after the other, unless one waits long for its answer. */
const inCartTurn = createQueue(LATE_MS);

/** Sends a change to the cart that was found. */
const sendTo = async <Answer>(
  { ask }: ReturnType<typeof thisCart>,
  found: ApiResponse<OwnCart>,
  send: (own: OwnCart) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> => {
  const own = found.data?.data;
  return own ? inCartTurn(() => ask(() => send(own))) : unsentBy(found);
};

/**
 * Sets lines of the phone's cart, which is made first where the phone has none, or removes them. `send` gets all
 * that was touched of them, and the cart as it is by then.
 */
export function setInCart<Line extends LineName, Answer>(
  api: GuestClient,
  lines: Line[],
  send: (lines: Line[], own: OwnCart) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const here = thisCart();
  return setPart(lines.map(here.nameOf), lines, async (parts) => {
    const touched = lines.map(
      (_, place): Line => Object.assign({}, ...parts.map((part) => part[place])),
    );
    const found = await here.ask(() => findCart(api));
    const set = (due: Line[]) => sendTo(here, found, (own) => send(due, own));
    const answer = await set(touched);
    if (touched.length < 2 || !isRefused(answer)) return answer;
    // One line may be why the back end refuses all.
    const ends = await Promise.all(touched.map((line) => set([line])));
    return ends.reduce((end, next) => (succeeded(end) ? next : end));
  });
}

const quantityIn = (own: OwnCart | undefined, name: LineName) =>
  (own?.cart?.items ?? [])
    .filter((line) => lineKey(line) === lineKey(name))
    .reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);

/**
 * Puts products into the phone's cart, once: after a lost answer, it is made when there is more of one
 * of the lines. The same request may untick others, and the back end leaves out what is sold out.
 */
export function addToCart<Answer>(
  api: GuestClient,
  lines: LineName[],
  send: (own: OwnCart) => Promise<ApiResponse<Answer>>,
  options: { choice?: unknown; isGrave?: boolean } = {},
): Promise<ApiResponse<Answer | null>> {
  const here = thisCart();
  let found: ApiResponse<OwnCart> = unanswered;
  return sendOnce<OwnCart, Answer | null>({
    ...options,
    names: lines.map(here.nameOf),
    before: async () => {
      found = await here.ask(() => findCart(api));
      return found;
    },
    send: () => sendTo(here, found, send),
    read: () => here.ask(() => readCart(api)),
    find: (now, before) =>
      lines.some((name) => quantityIn(now, name) > quantityIn(before, name)) ? null : undefined,
    shownIn: 'keranjang Anda',
  });
}
