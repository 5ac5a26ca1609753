import { createQueue } from '@/basics/queue';
import { LATE_MS, pause, unsentBy } from '@/http/doubt';
import { isRefused, succeeded, unanswered } from '@/http/outcome';
import { workOn } from '@/http/queues';
import { sendOnce } from '@/http/sendOnce';
import { setPart } from '@/http/setValue';
import { type LineName, lineKey } from '@/shop/cartLines';
import type { ApiResponse } from '@/types/api';
import type { GuestClient } from './ApiClient';
import { findCart, type OwnCart, readCart, thisCart } from './ownCart';

/** Whether a change of the line is under way. */
export const isChanging = (line: LineName) => Boolean(workOn(thisCart().nameOf(line)));

/** The cart takes one change after the other, unless one waits long for its answer. */
const inCartTurn = createQueue(LATE_MS);

/** Sends a change to a cart that was found, or to the one that takes its place when it is refused. */
async function sendTo<Answer>(
  api: GuestClient,
  { ask }: ReturnType<typeof thisCart>,
  found: ApiResponse<OwnCart>,
  send: (own: OwnCart) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const own = found.data?.data;
  if (!own) return unsentBy(found);
  const change = (cart: OwnCart) => inCartTurn(() => ask(() => send(cart)));
  const sent = await change(own);
  if (!isRefused(sent)) return sent;
  // The cart itself may be what the back end doesn't know any more.
  const other = (await ask(() => findCart(api))).data?.data;
  return other && other.id !== own.id ? change(other) : sent;
}

/** What is to be sent at the same moment goes in one request. */
function together<Line, Sent>(send: (lines: Line[]) => Promise<Sent>) {
  let lines: Line[] = [];
  let sent: Promise<Sent> | undefined;
  const sendAll = () => {
    const now = lines;
    lines = [];
    sent = undefined;
    return send(now);
  };
  return (line: Line) => {
    lines.push(line);
    sent ??= pause(0).then(sendAll);
    return sent;
  };
}

/**
 * Sets lines of the phone's cart, which is made first where the phone has none, or removes them. `send` gets those
 * whose turn it is, each with all that was touched of it, and the cart as it is by then.
 */
export async function setInCart<Line extends LineName, Answer>(
  api: GuestClient,
  lines: Line[],
  send: (lines: Line[], own: OwnCart) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const here = thisCart();
  const sendTogether = together(async (due: Line[]) => {
    const found = await here.ask(() => findCart(api));
    const own = found.data?.data;
    const answer = await sendTo(api, here, found, (cart) => send(due, cart));
    // One line may be why the back end refuses all.
    const isMixed = own && due.length > 1 && isRefused(answer);
    return (line: Line) => (isMixed ? inCartTurn(() => here.ask(() => send([line], own))) : answer);
  });
  const ask = async (line: Line) => (await sendTogether(line))(line);
  const ends = await Promise.all(lines.map((line) => setPart(here.nameOf(line), line, ask)));
  return (ends.find((end) => !succeeded(end)) ?? ends[0]) as ApiResponse<Answer>;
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
    send: () => sendTo(api, here, found, send),
    read: () => here.ask(() => readCart(api)),
    find: (now, before) =>
      lines.some((name) => quantityIn(now, name) > quantityIn(before, name)) ? null : undefined,
    shownIn: 'keranjang Anda',
  });
}
