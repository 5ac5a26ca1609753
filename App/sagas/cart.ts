import { put } from 'redux-saga/effects';
import { changeOf, isUnavailable, tickedOf } from '@/library/cartLines';
import { followChange } from '@/library/http/changes';
import {
  answered,
  failedBy,
  GENERAL_FAILURE,
  refused,
  succeeded,
  unanswered,
} from '@/library/http/outcome';
import { foundIn, sendOnce } from '@/library/http/sendOnce';
import { paymentCart } from '@/library/paymentCart';
import { storage } from '@/platform/storage';
import CartActions from '@/store/cart';
import type { ApiResponse } from '@/types/api';
import type { Cart, CartChange, CartProcess, CartRemoval } from '@/types/cart';
import type { ApiClient } from './ApiClient';
import { baseListen, baseListenInOrder, listen, onSubject, type Watcher, write } from './workers';

const CART_ID = 'minicart_id';

/** The id of the phone's cart; empty when it has none. */
export const cartId = async () => (await storage.getItem(CART_ID)) ?? '';

/** Stores the id of the cart on the phone. */
export async function keepCartId<Answer extends { minicart_id?: string } | null>(
  response: ApiResponse<Answer>,
) {
  const id = response.data?.data?.minicart_id;
  if (id) await storage.setItem(CART_ID, id);
  return response;
}

const quantityIn = (cart: Cart | null, sku?: string) =>
  (cart?.items ?? [])
    .filter((line) => !sku || line.sku === sku)
    .reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);

/** Compares the cart now with the cart before a change, and tells whether the change was made. */
type IsMade = (now: Cart | null, before: Cart | null) => boolean;

const hasMore: IsMade = (now, before) => quantityIn(now) > quantityIn(before);

/**
 * Sends a change of the phone's cart, and makes a cart first where the phone has none. When the
 * answer is lost, `isMade` looks into the cart whether the change was made, so that it is never
 * made twice. `name` identifies the change.
 */
export async function changeOwnCart<Answer>(
  api: ApiClient,
  known: Cart | null,
  name: unknown,
  change: (minicart_id: string) => Promise<ApiResponse<Answer>>,
  isMade = hasMore,
): Promise<ApiResponse<Answer | null>> {
  const kept = await cartId();
  const made = kept ? null : await keepCartId(await api.createCart({}));
  const id = kept || made?.data?.data?.minicart_id;
  if (!id) return failedBy(made ?? refused(GENERAL_FAILURE));
  const isKnown = made || known?.minicart_id === id;
  const own = isKnown ? answered(made ? null : known) : await api.getCart(id);
  if (!succeeded(own)) return failedBy(own);
  const before = own.data?.data ?? null;
  const sent = sendOnce<Answer | null>(
    [name, id],
    () => change(id),
    async () =>
      foundIn(await api.getCart(id), (now = null) => (isMade(now, before) ? null : undefined)),
  );
  // The cart is loaded again only after the outcome is known.
  return followChange(['cart'], sent);
}

const isChanged =
  ({ items }: CartChange): IsMade =>
  (now, before) =>
    items.every(({ sku, qty_ordered, is_checked, shipping }) => {
      const line = now?.items.find((each) => each.sku === sku);
      // A line with `shipping` adds to the quantity in the cart.
      const expected = qty_ordered + (shipping ? quantityIn(before, sku) : 0);
      return Number(line?.qty_ordered) === expected && line?.is_checked === is_checked;
    });

const isRemoved =
  ({ items }: CartRemoval): IsMade =>
  (now) =>
    !items.some(({ sku }) => quantityIn(now, sku));

/** Gives the ticked lines to the payment service, and stores the id that it answers with. */
async function handOver(api: ApiClient, { data }: { data: CartProcess }) {
  const response = await api.processCart({ ...data, minicart_id: await cartId() });
  const id = response.data?.data?.payment_cart_id;
  if (succeeded(response) && !id) return refused(GENERAL_FAILURE);
  await paymentCart.keep(id);
  return response;
}

const changes = baseListenInOrder([
  write(CartActions.cartUpdateRequest, {
    ask: (api, { data }, { cart }) =>
      changeOwnCart(
        api,
        // Right after another addition the cart in the store is out of date.
        cart.createCartSuccess && data.items.some(({ shipping }) => shipping) ? null : cart.data,
        data.items,
        (minicart_id) => api.updateCart({ ...data, minicart_id }),
        isChanged(data),
      ),
    success: () => CartActions.cartUpdateSuccess(),
    failure: CartActions.cartUpdateFailure,
  }),
  write(CartActions.cartDeleteItemRequest, {
    ask: (api, { data }, { cart }) =>
      changeOwnCart(
        api,
        cart.data,
        ['delete', data.items],
        (minicart_id) => api.deleteCartItems({ ...data, minicart_id }),
        isRemoved(data),
      ),
    success: () => CartActions.cartDeleteItemSuccess(),
    failure: CartActions.cartDeleteItemFailure,
  }),
  write(CartActions.cartDeleteRequest, {
    ask: async (api) => {
      const minicart_id = await cartId();
      return minicart_id ? api.deleteCart({ minicart_id }) : answered(null);
    },
    success: () => CartActions.cartDeleteSuccess(),
    failure: CartActions.cartFailure,
  }),
  write(CartActions.cartCreateRequest, {
    ask: async (api, { data }) => keepCartId(await api.createCart(data)),
    success: CartActions.cartCreateSuccess,
    failure: (message, _request, { data }) =>
      CartActions.cartCreateFailure({ message, code: data?.errors?.code }),
  }),
  write(CartActions.cartProcessRequest, {
    ask: handOver,
    success: CartActions.cartProcessSuccess,
    failure: CartActions.cartProcessFailure,
  }),
  write(CartActions.cartPaymentRequest, {
    ask: handOver,
    success: CartActions.cartProcessSuccess,
    failure: CartActions.cartProcessFailure,
  }),
]);

/**
 * Unticks lines that can't be bought. After a refusal it doesn't try again until the lines have
 * changed. It waits for removals, because a change would put a removed line back.
 */
const untickUnavailable: Watcher = () => {
  let removals = 0;
  let known = '';
  return [
    listen(CartActions.cartDeleteItemRequest, () => {
      removals += 1;
    }),
    listen([CartActions.cartDeleteItemSuccess, CartActions.cartDeleteItemFailure], () => {
      removals -= 1;
    }),
    listen(CartActions.cartSuccess, function* work({ data }) {
      const content = JSON.stringify(data?.items);
      if (removals || content === known) return;
      known = content;
      const items = tickedOf(data?.items ?? [])
        .filter(isUnavailable)
        .map((line) => changeOf(line, { is_checked: false }));
      if (items.length) yield put(CartActions.cartUpdateRequest({ items }));
    }),
  ];
};

async function load(api: ApiClient): Promise<ApiResponse<Cart | null>> {
  const id = await cartId();
  if (!id) return answered(null);
  const response = await api.getCart(id);
  // An empty cart has an empty list: an answer without a cart tells nothing.
  return succeeded(response) && !response.data?.data ? unanswered : response;
}

export const cartWatchers = [
  changes,
  untickUnavailable,
  baseListen(
    [CartActions.cartRequest, CartActions.cartServer],
    {
      ask: load,
      success: CartActions.cartSuccess,
      failure: CartActions.cartFailure,
      isNeeded: true,
    },
    // A cart that was asked for before a change may lack it.
    [
      CartActions.cartInit,
      CartActions.cartUpdateSuccess,
      CartActions.cartDeleteItemSuccess,
      CartActions.cartDeleteSuccess,
    ],
  ),
  onSubject('cart', CartActions.cartServer),
];
