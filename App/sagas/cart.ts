import { put } from 'redux-saga/effects';
import { changeOf, isUnavailable, tickedOf } from '@/library/cartLines';
import { followChange, loadOnReturn } from '@/library/http/changes';
import {
  answered,
  failedBy,
  GENERAL_FAILURE,
  isRefused,
  refused,
  succeeded,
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

const cartId = async () => (await storage.getItem(CART_ID)) ?? '';

/** The phone remembers which cart is its own. */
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

/** Whether a change shows in the cart as it is now, beside the cart before it. */
type IsMade = (now: Cart | null, before: Cart | null) => boolean;

const hasMore: IsMade = (now, before) => quantityIn(now) > quantityIn(before);

/**
 * Changes the phone's cart, and never twice: without an answer the cart tells whether it was done.
 * Where the phone has no cart one is made first, so that it knows it from the start. `name` tells one
 * such change from another.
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
  // Loaded before its outcome is known, the cart would count as the one before the change.
  return followChange(['cart'], sent);
}

const isChanged =
  ({ items }: CartChange): IsMade =>
  (now, before) =>
    items.every(({ sku, qty_ordered, is_checked, shipping }) => {
      const line = now?.items.find((each) => each.sku === sku);
      // What is to be delivered comes on top of what lies there.
      const expected = qty_ordered + (shipping ? quantityIn(before, sku) : 0);
      return Number(line?.qty_ordered) === expected && line?.is_checked === is_checked;
    });

const isRemoved =
  ({ items }: CartRemoval): IsMade =>
  (now) =>
    !items.some(({ sku }) => quantityIn(now, sku));

/** Hands the ticked lines over to the payment, which knows them by an id of its own. */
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
        // After another addition the app doesn't know yet what lies there.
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

async function load(api: ApiClient): Promise<ApiResponse<Cart | null>> {
  const id = await cartId();
  if (!id) return answered(null);
  const first = await api.getCart(id);
  // An answer without lines is asked for once more: an empty cart has an empty list.
  const response = first.problem === 'UNREADABLE' ? await api.getCart(id) : first;
  if (!succeeded(response) && !isRefused(response)) loadOnReturn(['cart']);
  return response;
}

export const cartWatchers = [
  changes,
  untickUnavailable,
  baseListen(
    [CartActions.cartRequest, CartActions.cartServer],
    { ask: load, success: CartActions.cartSuccess, failure: CartActions.cartFailure },
    // What was asked for before a change may not show it.
    [
      CartActions.cartInit,
      CartActions.cartUpdateSuccess,
      CartActions.cartDeleteItemSuccess,
      CartActions.cartDeleteSuccess,
    ],
  ),
  onSubject('cart', CartActions.cartServer),
];
