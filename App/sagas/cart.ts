import { put } from 'redux-saga/effects';
import {
  answered,
  failedBy,
  GENERAL_FAILURE,
  refused,
  succeeded,
  unanswered,
} from '@/http/outcome';
import { changeOf, isAvailable, isUnavailable, lineFor, tickedOf } from '@/shop/cartLines';
import { paymentCart } from '@/shop/paymentCart';
import CartActions from '@/store/cart';
import type { RootState } from '@/store/records';
import type { ApiResponse } from '@/types/api';
import type { Cart, CartChange, CartItem, CartProcess, CartRemoval } from '@/types/cart';
import type { ApiClient } from './ApiClient';
import {
  cartId,
  changeOwnCart,
  deleteCart,
  type IsMade,
  makeCart,
  quantityIn,
  readCart,
} from './ownCart';
import { baseListen, baseListenInOrder, listen, onSubject, type Watcher, write } from './workers';

const isChanged =
  ({ items }: CartChange): IsMade =>
  (now, before) =>
    items.every((change) => {
      const line = lineFor(now?.items ?? [], change);
      // A line with `shipping` adds to the quantity in the cart.
      const expected = change.qty_ordered + (change.shipping ? quantityIn(before, change) : 0);
      return Number(line?.qty_ordered) === expected && line?.is_checked === change.is_checked;
    });

const isRemoved =
  ({ items }: CartRemoval): IsMade =>
  (now, before) =>
    !items.some((item) => quantityIn(now, lineFor(before?.items ?? [], item) ?? item));

const update = (api: ApiClient, data: CartChange, known: Cart | null) =>
  changeOwnCart(
    api,
    known,
    data.items,
    (minicart_id) => api.updateCart({ ...data, minicart_id }),
    isChanged(data),
  );

const untickingOf = (line: CartItem) => changeOf(line, { is_checked: false });

/**
 * Gives the ticked lines to the payment service, and stores the id that it answers with. Lines that
 * the cart's total leaves out are unticked first, or they would be paid all the same.
 */
async function handOver(api: ApiClient, { data }: { data: CartProcess }, { cart }: RootState) {
  const items = tickedOf(cart.data?.items ?? [])
    .filter((line) => !isAvailable(line))
    .map(untickingOf);
  const unticked = items.length ? await update(api, { items }, cart.data) : null;
  if (unticked && !succeeded(unticked)) return failedBy(unticked);
  const keep = paymentCart.keeper();
  const response = await api.processCart({
    ...data,
    selected_count: data.selected_count - items.length,
    minicart_id: await cartId(),
  });
  const id = response.data?.data?.payment_cart_id;
  if (succeeded(response) && !id) return refused(GENERAL_FAILURE);
  await keep(id);
  return response;
}

const changes = baseListenInOrder([
  write(CartActions.cartUpdateRequest, {
    ask: (api, { data }, { cart }) =>
      update(
        api,
        data,
        // Right after another addition the cart in the store is out of date.
        cart.createCartSuccess && data.items.some(({ shipping }) => shipping) ? null : cart.data,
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
    ask: deleteCart,
    success: () => CartActions.cartDeleteSuccess(),
    failure: CartActions.cartFailure,
  }),
  write(CartActions.cartCreateRequest, {
    ask: (api) => makeCart(api),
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
        .map(untickingOf);
      if (items.length) yield put(CartActions.cartUpdateRequest({ items }));
    }),
  ];
};

async function load(api: ApiClient): Promise<ApiResponse<Cart | null>> {
  const read = await readCart(api);
  if (!succeeded(read)) return failedBy(read);
  const { id, cart } = read.data?.data ?? {};
  // An empty cart has an empty list: an answer without a cart tells nothing.
  return id && !cart ? unanswered : answered(cart ?? null, ['offers']);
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
      // A line without a name or a number of pieces has lost them on its way.
      isWhole: (cart) => (cart?.items ?? []).every(({ name, qty_ordered }) => name && qty_ordered),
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
