import type { Action } from 'redux';
import { put } from 'redux-saga/effects';
import { changeOf, isUnavailable, tickedOf } from '@/library/cartLines';
import { answered, succeeded } from '@/library/http/outcome';
import { notMade, sendOnce } from '@/library/http/sendOnce';
import { paymentCart } from '@/library/paymentCart';
import { storage } from '@/platform/storage';
import CartActions from '@/store/cart';
import type { ApiResponse } from '@/types/api';
import type { Cart, CartProcess } from '@/types/cart';
import type { ApiClient } from './ApiClient';
import { baseListen, baseListenInOrder, listen, type Watcher, write } from './workers';

const CART_ID = 'minicart_id';

const cartId = async () => (await storage.getItem(CART_ID)) ?? '';

/** The back end makes a cart for the first line; the phone remembers which. */
export async function keepCartId<Answer extends { minicart_id?: string } | null>(
  response: ApiResponse<Answer>,
) {
  const id = response.data?.data?.minicart_id;
  if (id) await storage.setItem(CART_ID, id);
  return response;
}

/** The phone's cart; one is made where there is none, so that the phone knows it from the start. */
async function ownCart(api: ApiClient, known: Cart | null): Promise<ApiResponse<Cart>> {
  const id = await cartId();
  if (!id) return keepCartId(await api.createCart({}));
  return known?.minicart_id === id ? answered(known) : api.getCart(id);
}

const piecesIn = (cart?: Cart | null) =>
  cart?.items.reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0) ?? 0;

/**
 * Puts something into the phone's cart, and never twice: without an answer the cart tells whether it
 * is there. `name` tells one such change from another.
 */
export async function addToOwnCart<Answer>(
  api: ApiClient,
  known: Cart | null,
  name: unknown,
  add: (minicart_id: string) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer | Cart>> {
  const own = await ownCart(api, known);
  const before = own.data?.data;
  if (!succeeded(own) || !before) return own;
  const { minicart_id } = before;
  return sendOnce<Answer | Cart>(
    [name, minicart_id],
    () => add(minicart_id),
    async () => {
      const found = await api.getCart(minicart_id);
      const isMade = piecesIn(found.data?.data) > piecesIn(before);
      return succeeded(found) && !isMade ? notMade : found;
    },
  );
}

/** Hands the ticked lines over to the payment, which knows them by an id of its own. */
async function handOver(api: ApiClient, { data }: { data: CartProcess }) {
  const response = await api.processCart(data);
  await paymentCart.keep(response.data?.data?.payment_cart_id);
  return response;
}

/** Without an answer nobody knows whether the cart has changed: it is loaded again. */
const failed =
  <Failure extends Action>(failure: (text: string) => Failure) =>
  (text: string, _: unknown, { status }: ApiResponse) =>
    status === null ? [failure(text), CartActions.cartServer()] : [failure(text)];

const changes = [
  write(CartActions.cartUpdateRequest, {
    ask: async (api, { data }) =>
      keepCartId(await api.updateCart({ ...data, minicart_id: await cartId() })),
    success: () => CartActions.cartUpdateSuccess(),
    failure: failed(CartActions.cartUpdateFailure),
  }),
  write(CartActions.cartDeleteItemRequest, {
    ask: async (api, { data }) => api.deleteCartItems({ ...data, minicart_id: await cartId() }),
    success: () => CartActions.cartDeleteItemSuccess(),
    failure: failed(CartActions.cartDeleteItemFailure),
  }),
  write(CartActions.cartDeleteRequest, {
    ask: async (api) => api.deleteCart({ minicart_id: await cartId() }),
    success: () => CartActions.cartDeleteSuccess(),
    failure: failed(CartActions.cartFailure),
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
];

/**
 * Loads the cart once after the last change, for which a load under way may have been given up.
 * A refusal alone is no reason to: its text stands in the record until the next request.
 */
const changeInOrder: Watcher = (context) => {
  const { cartRequest, cartServer, cartUpdateSuccess, cartDeleteItemSuccess, cartSuccess } =
    CartActions;
  let isOutdated = false;
  return [
    listen(
      [cartRequest, cartServer, cartUpdateSuccess, cartDeleteItemSuccess, cartSuccess],
      ({ type }) => {
        isOutdated = type !== cartSuccess.type;
      },
    ),
    ...baseListenInOrder(changes, () => (isOutdated ? cartServer() : null))(context),
  ];
};

/**
 * Unticks lines that can't be bought, as the back end counts them. A refusal is not argued with
 * until the lines have changed; a removal under way comes first, or the line would come back.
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

export const cartWatchers = [
  changeInOrder,
  untickUnavailable,
  baseListen(
    [CartActions.cartRequest, CartActions.cartServer],
    {
      ask: async (api) => {
        const id = await cartId();
        return id ? api.getCart(id) : answered<Cart | null>(null);
      },
      success: (cart) => CartActions.cartSuccess(cart),
      failure: CartActions.cartFailure,
    },
    // What was asked for before a change, or while it was made, may not show it.
    [
      CartActions.cartInit,
      CartActions.cartUpdateRequest,
      CartActions.cartUpdateSuccess,
      CartActions.cartDeleteItemRequest,
      CartActions.cartDeleteItemSuccess,
      CartActions.cartDeleteRequest,
      CartActions.cartDeleteSuccess,
    ],
  ),
];
