import { runningTime } from '@/basics/clock';
import { createQueue } from '@/basics/queue';
import { pause, SETTLING_MS } from '@/http/doubt';
import { tryNow } from '@/http/nextTry';
import {
  answered,
  failedBy,
  failureText,
  GENERAL_FAILURE,
  isRefused,
  refused,
  succeeded,
  unanswered,
} from '@/http/outcome';
import { haveChanged } from '@/http/subjects';
import { untilHeard } from '@/http/untilHeard';
import { createVisit } from '@/http/visit';
import { keptText } from '@/platform/keep';
import { otherTabs } from '@/platform/otherTabs';
import { type LineName, lineKey } from '@/shop/cartLines';
import { paymentCart } from '@/shop/paymentCart';
import type { ApiResponse } from '@/types/api';
import { Cart } from '@/types/cart';
import { read } from '@/types/readers';
import { apiClient, type GuestClient } from './ApiClient';

const KEY = 'minicart_id';
const keptId = keptText(KEY);
/** As it was last known: that counts while the phone doesn't let the app look. */
let lastId = '';

/** The phone's cart: its id, empty while the phone has none, and what lies in it, where that is known. */
export interface OwnCart {
  id: string;
  cart: Cart | null;
}

/** The id of the phone's cart; empty when it has none. */
export async function cartId() {
  const before = lastId;
  const id = await keptId.read();
  // What was kept meanwhile is newer.
  if (id !== undefined && lastId === before) lastId = id ?? '';
  return lastId;
}

const keepId = (id: string) => {
  lastId = id;
  return id ? keptId.write(id) : keptId.forget();
};

/** Carts are made and left one after the other, so that the phone never has two. */
const inTurn = createQueue();

async function create(api: GuestClient): Promise<ApiResponse<string>> {
  const made = await api.createCart({});
  if (!succeeded(made)) return failedBy(made);
  const id = made.data?.data?.minicart_id;
  return id ? answered(id) : refused(GENERAL_FAILURE);
}

/** Makes the phone's cart unless it has another than the `ended` one, whoever asks for it at the same time. */
export const makeCart = (api: GuestClient, ended = '') =>
  inTurn(async (): Promise<ApiResponse<OwnCart>> => {
    const kept = await cartId();
    if (kept && kept !== ended) return answered({ id: kept, cart: null });
    const made = await create(api);
    const id = made.data?.data;
    if (!id) return failedBy(made);
    await keepId(id);
    return answered({ id, cart: { minicart_id: id, items: [] } });
  });

/**
 * A change belongs to the cart and the customer that it was made for, and ends with them. What was paid would
 * come back into the cart by it.
 */
const visit = createVisit();
paymentCart.onEnd(visit.end);
visit.onEnd(tryNow);

/** Tells when another tab of the browser has made the cart that both have from now on, or has left it. */
export const onOtherCart = (listener: () => void) =>
  otherTabs.onKept(KEY, () => {
    visit.end();
    listener();
  });

/** What a change may name, send and read as long as its cart is the shopper's. */
export function thisCart() {
  const own = visit.now();
  return {
    nameOf: (line: LineName) => `cart ${own} ${lineKey(line)}`,
    ask: async <Answer>(request: () => Promise<ApiResponse<Answer>>) =>
      own === visit.now()
        ? request()
        : refused('Perubahan pada keranjang sebelumnya tidak disimpan.'),
  };
}

/** The phone has no cart any more, whatever becomes of the old one at the back end. */
export function leaveCart() {
  visit.end();
  return inTurn(async () => {
    const minicart_id = await cartId();
    await keepId('');
    // Only then its stamps come back. It was the phone's cart, so it goes whoever is signed in by now.
    if (minicart_id) untilHeard(() => apiClient.deleteCart({ minicart_id }));
    return answered(null);
  });
}

/** What the cart has held lately, the newest last: for some seconds the back end may show an older content. */
let contents: string[] = [];
let changedAt = 0;
visit.onEnd(() => {
  contents = [];
});

const contentOf = (cart?: Cart | null) =>
  (cart?.items ?? [])
    .map((line) => `${lineKey(line)} ${line.qty_ordered} ${line.is_checked}`)
    .sort()
    .join();

/** Whether the back end finds no cart that nothing lies in, not even a new one. Else it has ended one that it doesn't find. */
let findsNoEmpty = false;

/** What the back end shows of a cart. */
async function show(api: GuestClient, id: string, isNew = false): Promise<ApiResponse<OwnCart>> {
  const answer = await api.getCart(id);
  const isMissing = answer.status === 404;
  if (isNew) findsNoEmpty = isMissing;
  if (!succeeded(answer) && !(isMissing && findsNoEmpty)) return failedBy(answer);
  return answered({ id, cart: answer.data?.data ?? null });
}

const isNone = (shown: ApiResponse<OwnCart>) => succeeded(shown) && !shown.data?.data?.cart;

/** Reads the phone's cart as it is after its last change, which may have moved it. */
async function look(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const id = await cartId();
  if (!id) return answered({ id, cart: null });
  const askedAt = runningTime();
  const shown = await show(api, id);
  const content = contentOf(shown.data?.data?.cart);
  const isOld =
    succeeded(shown) &&
    runningTime() - changedAt <= SETTLING_MS &&
    contents.includes(content) &&
    content !== contents.at(-1);
  if (!isOld && id === lastId) return shown;
  // What was asked for before the change is older by itself.
  if (askedAt > changedAt) await pause(SETTLING_MS / 3);
  return look(api);
}

/**
 * Puts a new cart in the place of one that the back end refuses, if it goes on refusing that one while
 * it can show the new one: else the service was at fault, not the cart. Both may show late.
 */
const replaceCart = (api: GuestClient) =>
  inTurn(async () => {
    const made = await create(api);
    const id = made.data?.data;
    if (id) await pause(SETTLING_MS);
    const shown = id ? await show(api, id, true) : failedBy(made);
    // Whatever was said, it may pass.
    if (!id || !succeeded(shown)) return { ...unanswered, data: { message: failureText(shown) } };
    const last = await look(api);
    if (!isRefused(last)) return last;
    await keepId(id);
    haveChanged(['cart']);
    return shown;
  });

/** Reads the phone's cart. One that the back end refuses is replaced by a new one. */
export async function readCart(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const first = await look(api);
  // That there is none may be a slip.
  const asked = isNone(first) ? await look(api) : first;
  return isRefused(asked) ? replaceCart(api) : asked;
}

/** The phone's cart with what lies in it before a change. */
export async function findCart(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const made = await makeCart(api);
  return succeeded(made) && !made.data?.data?.cart ? readCart(api) : made;
}

/**
 * Changes the phone's cart. The back end may go on with another one, such as the customer's own. Where it goes on
 * showing none, the cart has ended: what is refused then goes into a new one.
 */
export async function changeCart<Answer>(
  api: GuestClient,
  own: OwnCart,
  send: (own: OwnCart) => Promise<ApiResponse<Answer>>,
  isGrave?: boolean,
): Promise<ApiResponse<Answer>> {
  // The change before this one may have moved it.
  const id = lastId || own.id;
  const answer = await send({ ...own, id });
  // What the app itself refuses has no status.
  const mayHaveEnded = isRefused(answer) && answer.status && !own.cart;
  if (mayHaveEnded && isNone(await look(api))) {
    const next = (await makeCart(api, id)).data?.data;
    // A code has few tries: the next one is the shopper's.
    return next && !isGrave ? changeCart(api, next, send) : answer;
  }
  if (!succeeded(answer)) return answer;
  const cart = read(Cart, answer.data?.data);
  // One that was just moved may show nothing yet.
  contents = cart ? ['', ...contents.slice(-20), contentOf(own.cart), contentOf(cart)] : [];
  changedAt = runningTime();
  if (cart && cart.minicart_id !== id) {
    await cartId();
    // The phone may have left it, or have another one, by now.
    if (lastId === id) await keepId(cart.minicart_id);
  }
  return answer;
}
