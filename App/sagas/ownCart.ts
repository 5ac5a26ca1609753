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
import type { Cart } from '@/types/cart';
import { apiClient, type GuestClient } from './ApiClient';

const KEY = 'minicart_id';
const keptId = keptText(KEY);
/** It counts while the phone doesn't let the app look. */
let lastId = '';

/** The phone's cart: its id, empty while the phone has none, and what lies in it, where that is known. */
export interface OwnCart {
  id: string;
  cart: Cart | null;
}

/** The id of the phone's cart; empty when it has none. */
export async function cartId() {
  const id = await keptId.read();
  if (id !== undefined) lastId = id ?? '';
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

/** Makes the phone's cart unless it has one, whoever asks for it at the same time. */
export const makeCart = (api: GuestClient) =>
  inTurn(async (): Promise<ApiResponse<OwnCart>> => {
    const kept = await cartId();
    if (kept) return answered({ id: kept, cart: null });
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

/** What was read of a cart. An answer without a cart tells nothing. */
function seen(id: string, read: ApiResponse<Cart | null>): ApiResponse<OwnCart> {
  const cart = read.data?.data ?? null;
  if (!succeeded(read)) return failedBy(read);
  return id && !cart ? unanswered : answered({ id, cart });
}

/**
 * Puts a new cart in the place of one that the back end refuses, if it goes on refusing that one once
 * it can show the new one: else the service was at fault, not the cart.
 */
const replaceCart = (api: GuestClient) =>
  inTurn(async () => {
    const kept = await cartId();
    const made = await create(api);
    const id = made.data?.data;
    const read = id ? await api.getCart(id) : failedBy(made);
    // Whatever was said, it may pass.
    if (!id || !succeeded(read)) return { ...unanswered, data: { message: failureText(read) } };
    await pause(SETTLING_MS);
    const last = kept ? await api.getCart(kept) : answered(null);
    if (!isRefused(last)) return seen(kept, last);
    await keepId(id);
    haveChanged(['cart']);
    return seen(id, read);
  });

/** Reads the phone's cart. One that the back end refuses is replaced by a new one. */
export async function readCart(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const id = await cartId();
  const asked = id ? await api.getCart(id) : answered(null);
  return isRefused(asked) ? replaceCart(api) : seen(id, asked);
}

/** The phone's cart with what lies in it before a change. */
export async function findCart(api: GuestClient): Promise<ApiResponse<OwnCart>> {
  const made = await makeCart(api);
  return succeeded(made) && !made.data?.data?.cart ? readCart(api) : made;
}
