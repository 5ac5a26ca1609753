import { createTurns } from '@/basics/turns';
import { LATE_MS, unsentBy } from '@/http/doubt';
import { isRefused, unanswered } from '@/http/outcome';
import { workOn } from '@/http/rows';
import { sendOnce } from '@/http/sendOnce';
import { setValues } from '@/http/setValues';
import { type LineName, lineKey } from '@/shop/cartLines';
import type { ApiResponse } from '@/types/api';
import type { Cart } from '@/types/cart';
import type { GuestClient } from './ApiClient';
import { findCart, makeCart, type OwnCart, readCart, thisCart } from './ownCart';

/** Whether a change of the line is under way. */
export const isChanging = (line: LineName) => Boolean(workOn(thisCart().nameOf(line)));

/** The cart takes one change after the other, unless one waits long for its answer. */
const inCartTurn = createTurns(LATE_MS);

/** Sends a change to a cart that was found, or to the one that takes its place when it is refused. */
async function sendTo<Answer>(
  api: GuestClient,
  { ask }: ReturnType<typeof thisCart>,
  found: ApiResponse<OwnCart>,
  send: (minicart_id: string) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const own = found.data?.data;
  if (!own) return unsentBy(found);
  const change = (id: string) => inCartTurn(() => ask(() => send(id)));
  const sent = await change(own.id);
  if (!isRefused(sent)) return sent;
  // The cart itself may be what the back end doesn't know any more.
  const other = (await ask(() => findCart(api))).data?.data;
  return other && other.id !== own.id ? change(other.id) : sent;
}

/** Whether products are on their way into a line: nobody has seen yet how many it will hold. */
const isFilling = (name: string) => {
  const work = workOn(name);
  return Boolean(work && !work.add);
};

/**
 * Sets lines of the phone's cart, which is made first where the phone has none, or removes them: of
 * each line the newest change counts. `held` is the cart by then, where an addition goes before.
 */
export function setInCart<Line extends LineName, Answer>(
  api: GuestClient,
  lines: Line[],
  send: (lines: Line[], minicart_id: string, held?: Cart | null) => Promise<ApiResponse<Answer>>,
) {
  const here = thisCart();
  const names = lines.map(here.nameOf);
  const find = names.some(isFilling) ? findCart : makeCart;
  return setValues(names, async (due) => {
    const left = lines.filter((line) => due.includes(here.nameOf(line)));
    const found = await here.ask(() => find(api));
    return sendTo(api, here, found, (minicart_id) =>
      send(left, minicart_id, found.data?.data?.cart),
    );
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
  send: (minicart_id: string) => Promise<ApiResponse<Answer>>,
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
    send: () => sendTo(api, here, found, send),
    read: () => here.ask(() => readCart(api)),
    find: (now, before) =>
      lines.some((name) => quantityIn(now, name) > quantityIn(before, name)) ? null : undefined,
    shownIn: 'keranjang Anda',
  });
}
