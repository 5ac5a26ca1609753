import { monotonicNow, pause } from '@/basics/clock';
import { createQueue } from '@/basics/queue';
import { createSession } from '@/http/customerSession';
import { SETTLING_MS } from '@/http/lostAnswers';
import { retryNow } from '@/http/nextTry';
import {
  failedBy,
  failureText,
  GENERAL_FAILURE,
  isRefused,
  noAnswer,
  refusalWith,
  succeeded,
  successWith,
} from '@/http/outcome';
import { sendUntilAnswered } from '@/http/sendUntilAnswered';
import { invalidateTags } from '@/http/tags';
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
/** The last known id, used while the phone refuses access to its storage. */
let lastId = '';

/** The phone's cart: its id, empty where there is none, and its content, where that is known. */
export interface OwnCart {
  id: string;
  cart: Cart | null;
}

/** The id of the phone's cart; empty when it has none. */
export async function cartId() {
  const before = lastId;
  const id = await keptId.read();
  // An id that was stored meanwhile is newer.
  if (id !== undefined && lastId === before) lastId = id ?? '';
  return lastId;
}

const keepId = (id: string) => {
  lastId = id;
  return id ? keptId.write(id) : keptId.forget();
};

/** Creates and drops carts one after the other, so that the phone never has two. */
const inTurn = createQueue();

async function create(api: GuestClient): Promise<ApiResponse<string>> {
  const response = await api.createCart({});
  if (!succeeded(response)) return failedBy(response);
  const id = response.data?.data?.minicart_id;
  return id ? successWith(id) : refusalWith(GENERAL_FAILURE);
}

/** Makes the phone's cart, once for all callers, unless there is one other than `endedId`. */
export const makeCart = (api: GuestClient, endedId = '') =>
  inTurn(async (): Promise<ApiResponse<OwnCart>> => {
    const currentId = await cartId();
    if (currentId && currentId !== endedId) return successWith({ id: currentId, cart: null });
    const response = await create(api);
    const id = response.data?.data;
    if (!id) return failedBy(response);
    await keepId(id);
    return successWith({ id, cart: { minicart_id: id, items: [] } });
  });

/**
 * Lasts as long as the phone has the same cart and the same customer. Open changes end with it:
 * after a payment, they would put the paid products back into the cart.
 */
const session = createSession();
paymentCart.onEnd(session.end);
session.onEnd(retryNow);

/** Calls the listener when another browser tab has created or dropped the cart of all tabs. */
export const onOtherCart = (listener: () => void) =>
  otherTabs.onStorageChange(KEY, () => {
    session.end();
    listener();
  });

/** Names the lines of this cart, and refuses requests once the shopper has another cart. */
export function thisCart() {
  const cartSession = session.now();
  return {
    nameOf: (line: LineName) => `cart ${cartSession} ${lineKey(line)}`,
    ask: async <Answer>(request: () => Promise<ApiResponse<Answer>>) =>
      cartSession === session.now()
        ? request()
        : refusalWith('Perubahan pada keranjang sebelumnya tidak disimpan.'),
  };
}

/** Drops the phone's cart, even if the back end can't delete it now. */
export function leaveCart() {
  session.end();
  return inTurn(async () => {
    const minicart_id = await cartId();
    await keepId('');
    // The stamps in it come back only by this deletion, so it is sent until it is answered, whoever
    // is signed in by then. It stops if the back end has given the phone the same cart again.
    const isStillLeft = async () => (await cartId()) !== minicart_id;
    if (minicart_id) sendUntilAnswered(() => apiClient.deleteCart({ minicart_id }), isStillLeft);
    return successWith(null);
  });
}

/**
 * The cart's last contents, the newest last: for seconds the back end may answer with an older one.
 */
let contents: string[] = [];
let changedAt = 0;
session.onEnd(() => {
  contents = [];
});

const contentOf = (cart?: Cart | null) =>
  (cart?.items ?? [])
    .map((line) => `${lineKey(line)} ${line.qty_ordered} ${line.is_checked}`)
    .sort()
    .join();

/** Whether the back end says 404 for each empty cart; else a 404 means that a cart has ended. */
let areEmptyCartsMissing = false;

/** Reads a cart; its content is null if the back end shows none. */
async function readById(
  api: GuestClient,
  id: string,
  isNew = false,
): Promise<ApiResponse<OwnCart>> {
  const answer = await api.getCart(id);
  const isMissing = answer.status === 404;
  if (isNew) areEmptyCartsMissing = isMissing;
  if (!succeeded(answer) && !(isMissing && areEmptyCartsMissing)) return failedBy(answer);
  return successWith({ id, cart: answer.data?.data ?? null });
}

const isNone = (response: ApiResponse<OwnCart>) =>
  succeeded(response) && !response.data?.data?.cart;

/** Reads the phone's cart as it is after its last change, which may have given it another id. */
async function readNewest(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const id = await cartId();
  if (!id) return successWith({ id, cart: null });
  const askedAt = monotonicNow();
  const response = await readById(api, id);
  const content = contentOf(response.data?.data?.cart);
  const isOld =
    succeeded(response) &&
    monotonicNow() - changedAt <= SETTLING_MS &&
    contents.includes(content) &&
    content !== contents.at(-1);
  if (!isOld && id === lastId) return response;
  // If the change was made during this request, the next one can follow without a pause.
  if (askedAt > changedAt) await pause(SETTLING_MS / 3);
  return readNewest(api);
}

/**
 * Replaces a cart that the back end refuses, if it accepts a new one and still refuses the old one:
 * otherwise the service failed, not the cart. A new cart may need a moment until it can be read.
 */
const replaceCart = (api: GuestClient) =>
  inTurn(async () => {
    const createResponse = await create(api);
    const id = createResponse.data?.data;
    if (id) await pause(SETTLING_MS);
    const newCartResponse = id ? await readById(api, id, true) : failedBy(createResponse);
    // Whatever the back end says, this failure may pass: it is no refusal.
    if (!id || !succeeded(newCartResponse))
      return { ...noAnswer, data: { message: failureText(newCartResponse) } };
    const oldCartResponse = await readNewest(api);
    if (!isRefused(oldCartResponse)) return oldCartResponse;
    await keepId(id);
    invalidateTags(['cart']);
    return newCartResponse;
  });

/** Reads the phone's cart. One that the back end refuses is replaced by a new one. */
export async function readCart(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const firstResponse = await readNewest(api);
  // An answer without a cart may be a mistake of the back end: the second one counts.
  const response = isNone(firstResponse) ? await readNewest(api) : firstResponse;
  return isRefused(response) ? replaceCart(api) : response;
}

/** The phone's cart with its content before a change; makes a cart if there is none. */
export async function findCart(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const response = await makeCart(api);
  return succeeded(response) && !response.data?.data?.cart ? readCart(api) : response;
}

/**
 * Changes the phone's cart. The back end may answer with another cart, such as the customer's own:
 * that is the phone's cart from then on. If it refuses the change and shows no cart, the old cart
 * has ended, and the change goes into a new one.
 */
export async function changeCart<Answer>(
  api: GuestClient,
  ownCart: OwnCart,
  send: (ownCart: OwnCart) => Promise<ApiResponse<Answer>>,
  isGrave?: boolean,
): Promise<ApiResponse<Answer>> {
  // The change before this one may have given the cart another id.
  const id = lastId || ownCart.id;
  const answer = await send({ ...ownCart, id });
  // A refusal without a status comes from the app itself.
  const mayHaveEnded = isRefused(answer) && answer.status && !ownCart.cart;
  if (mayHaveEnded && isNone(await readNewest(api))) {
    const nextCart = (await makeCart(api, id)).data?.data;
    // A one-time code allows few tries: the app never repeats one by itself.
    return nextCart && !isGrave ? changeCart(api, nextCart, send) : answer;
  }
  if (!succeeded(answer)) return answer;
  const cart = read(Cart, answer.data?.data);
  // '' is an empty cart: at first, the back end may show a cart with a new id as empty.
  contents = cart ? ['', ...contents.slice(-20), contentOf(ownCart.cart), contentOf(cart)] : [];
  changedAt = monotonicNow();
  if (cart && cart.minicart_id !== id) {
    await cartId();
    // Meanwhile the phone may have dropped this cart or got another one.
    if (lastId === id) await keepId(cart.minicart_id);
  }
  return answer;
}
