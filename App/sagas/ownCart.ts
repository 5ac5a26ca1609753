import { createTurns } from '@/basics/turns';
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
import { madeIn, notMade, sendOnce, unsentBy } from '@/http/sendOnce';
import { followChange, haveChanged } from '@/http/subjects';
import { storage } from '@/platform/storage';
import { type LineName, lineKey } from '@/shop/cartLines';
import type { ApiResponse } from '@/types/api';
import type { Cart } from '@/types/cart';
import type { ApiClient } from './ApiClient';

const CART_ID = 'minicart_id';

/** The phone's cart: its id, empty while the phone has none, and what was last seen in it. */
interface OwnCart {
  id: string;
  cart: Cart | null;
}

/** The id of the phone's cart; empty when it has none. */
export const cartId = async () => (await storage.getItem(CART_ID)) ?? '';

/** Keeps the id of the cart that an answer names. */
export async function keepCartId<Answer extends { minicart_id?: string } | string | null>(
  response: ApiResponse<Answer>,
) {
  const answer = response.data?.data;
  const id = typeof answer === 'object' && answer?.minicart_id;
  if (id) await storage.setItem(CART_ID, id);
  return response;
}

/** Carts are made and deleted one after the other, so that the phone never has two. */
const inTurn = createTurns();

async function create(api: ApiClient): Promise<ApiResponse<string>> {
  const made = await api.createCart({});
  if (!succeeded(made)) return failedBy(made);
  const id = made.data?.data?.minicart_id;
  return id ? answered(id) : refused(GENERAL_FAILURE);
}

/** Makes the phone's cart unless it has one, whoever asks for it at the same time. */
export const makeCart = (api: ApiClient) =>
  inTurn(async (): Promise<ApiResponse<OwnCart>> => {
    const kept = await cartId();
    if (kept) return answered({ id: kept, cart: null });
    const made = await create(api);
    const id = made.data?.data;
    if (!id) return failedBy(made);
    await storage.setItem(CART_ID, id);
    return answered({ id, cart: null });
  });

export const deleteCart = (api: ApiClient) =>
  inTurn(async () => {
    const minicart_id = await cartId();
    if (!minicart_id) return answered(null);
    const deleted = await api.deleteCart({ minicart_id });
    if (succeeded(deleted)) await storage.removeItem(CART_ID);
    return deleted;
  });

const seen = (id: string, read: ApiResponse<Cart | null>): ApiResponse<OwnCart> =>
  succeeded(read) ? answered({ id, cart: read.data?.data ?? null }) : failedBy(read);

/**
 * Puts a new cart in the place of one that the back end refuses, if it goes on refusing that one once
 * it can show the new one: else the service was at fault, not the cart.
 */
const replaceCart = (api: ApiClient) =>
  inTurn(async () => {
    const kept = await cartId();
    const look = () => (kept ? api.getCart(kept) : Promise.resolve(answered(null)));
    const first = await look();
    if (!isRefused(first)) return seen(kept, first);
    const made = await create(api);
    const id = made.data?.data;
    const read = id ? await api.getCart(id) : failedBy(made);
    // Whatever was said, it may pass.
    if (!id || !succeeded(read)) return { ...unanswered, data: { message: failureText(read) } };
    const last = await look();
    if (!isRefused(last)) return seen(kept, last);
    await storage.setItem(CART_ID, id);
    haveChanged(['cart']);
    return seen(id, read);
  });

/** Reads the phone's cart. One that the back end refuses is replaced by a new one. */
export async function readCart(api: ApiClient): Promise<ApiResponse<OwnCart>> {
  const id = await cartId();
  const read = id ? await api.getCart(id) : answered(null);
  return isRefused(read) ? replaceCart(api) : seen(id, read);
}

/** The phone's cart as it is before a change; `known` is what the app has last seen. */
export async function findCart(api: ApiClient, known: Cart | null): Promise<ApiResponse<OwnCart>> {
  const id = await cartId();
  if (id && known?.minicart_id === id) return answered({ id, cart: known });
  const read = await readCart(api);
  return succeeded(read) && !read.data?.data?.id ? makeCart(api) : read;
}

export const quantityIn = (cart: Cart | null, name?: LineName) =>
  (cart?.items ?? [])
    .filter((line) => !name || lineKey(line) === lineKey(name))
    .reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);

/** Compares the cart now with the cart before a change, and tells whether the change was made. */
export type IsMade = (now: Cart | null, before: Cart | null) => boolean;

const hasMore: IsMade = (now, before) => quantityIn(now) > quantityIn(before);

/**
 * Sends a change of the phone's cart, and makes a cart first where the phone has none. When the
 * answer is lost, `isMade` looks into the cart whether the change was made, so that it is never
 * made twice. `name` identifies the change.
 */
export function changeOwnCart<Answer>(
  api: ApiClient,
  known: Cart | null,
  name: unknown,
  change: (minicart_id: string) => Promise<ApiResponse<Answer>>,
  isMade = hasMore,
): Promise<ApiResponse<Answer | null>> {
  const sendTo = ({ id, cart: before }: OwnCart) =>
    sendOnce<Answer | null>(
      [name, id],
      () => change(id),
      async () => madeIn(await readCart(api), (now) => now?.id === id && isMade(now.cart, before)),
    );
  const send = async () => {
    const found = await findCart(api, known);
    const own = found.data?.data;
    if (!own) return unsentBy([name, await cartId()], found);
    const sent = await sendTo(own);
    if (!isRefused(sent) || sent === notMade) return sent;
    // The cart itself may be what the back end doesn't know any more.
    const other = (await findCart(api, null)).data?.data;
    return other && other.id !== own.id ? sendTo(other) : sent;
  };
  // The cart is loaded again only after the outcome is known.
  return followChange(['cart'], send());
}
