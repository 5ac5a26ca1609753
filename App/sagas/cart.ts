import { isSessionExpired } from '@/http/expiredSession';
import {
  failedBy,
  failureText,
  isRefused,
  refusalWith,
  succeeded,
  successWith,
} from '@/http/outcome';
import { readThenSend } from '@/http/readThenSend';
import { invalidateTags } from '@/http/tags';
import {
  changeOf,
  isBuyable,
  isDigital,
  isUnavailable,
  lineFor,
  tickedOf,
  wholeLines,
} from '@/shop/cartLines';
import { hasMembership } from '@/shop/memberships';
import { paymentCart } from '@/shop/paymentCart';
import CartActions from '@/store/cart';
import type { RootState } from '@/store/records';
import type { ApiResponse } from '@/types/api';
import type { Cart, CartChange, CartItem, CartProcess } from '@/types/cart';
import type { ApiClient, GuestClient } from './ApiClient';
import { addToCart, setInCart } from './inCart';
import { cartId, leaveCart, onOtherCart, readCart } from './ownCart';
import { baseListen, listen, onTag, serveChange, type Watcher } from './workers';

const update = (api: GuestClient, { items, ...rest }: CartChange) =>
  setInCart(api, items, async (touchedLines, { id, cart }) => {
    const lines = wholeLines(touchedLines, cart);
    if (lines.length) return api.updateCart({ ...rest, items: lines, minicart_id: id });
    // A line that is no longer in the cart needn't be unticked.
    if (touchedLines.every(({ is_checked }) => is_checked === false)) return successWith(null);
    invalidateTags(['cart']);
    return refusalWith('Barang ini sudah tidak ada di keranjang Anda');
  });

const untickingOf = (line: CartItem) => changeOf(line, { is_checked: false });

/** Pays, unless the cart holds a membership that the customer has bought meanwhile. */
function payOnce<Sent extends ApiResponse>(
  api: ApiClient,
  cart: Cart | null,
  pay: () => Promise<Sent>,
) {
  const memberships = tickedOf(cart?.items ?? []).filter(isDigital);
  if (!memberships.length) return pay();
  return readThenSend({
    read: api.getProfile,
    objection(profile) {
      const ownedMembership = memberships.find(({ sku }) => hasMembership(profile, sku));
      return (
        ownedMembership &&
        `Anda sudah memiliki ${ownedMembership.name}. Hapus centangnya untuk membayar yang lain.`
      );
    },
    send: pay,
  });
}

/** Payments that the back end has refused to continue, and whose shopper was told so. */
const refusedPayments = new Set<string>();

/**
 * Continues the payment that was begun for this cart: with a second payment, the shopper could pay
 * twice. If that is refused, the shopper is asked to check whether it was paid, and the next try
 * begins a new payment.
 */
async function toPayment(
  api: ApiClient,
  cart: CartProcess & { minicart_id: string },
): Promise<ApiResponse<{ payment_cart_id: string }>> {
  const { payment_cart_id: id, minicart_id } = cart;
  const answer = await api.processCart(cart);
  // Without an id of its own, the payment has that of its cart.
  if (succeeded(answer))
    return successWith({
      payment_cart_id: answer.data?.data?.payment_cart_id || id || minicart_id,
    });
  if (!id || !isRefused(answer) || isSessionExpired(answer)) return failedBy(answer);
  if (refusedPayments.has(id)) return toPayment(api, { ...cart, payment_cart_id: null });
  refusedPayments.add(id);
  const reason = failureText(answer).replace(/\.$/, '');
  return refusalWith(
    `${reason}. Periksa di halaman Order apakah Anda sudah membayar, lalu coba lagi`,
  );
}

/**
 * Hands the ticked lines over to the payment service, and stores the payment's id. Lines that the
 * cart's total doesn't include are unticked first: otherwise the shopper would pay for them.
 */
async function handOver(api: ApiClient, { data }: { data: CartProcess }, { cart }: RootState) {
  const items = tickedOf(cart.data?.items ?? [])
    .filter((line) => !isBuyable(line))
    .map(untickingOf);
  const untickResponse = items.length ? await update(api, { items }) : null;
  if (untickResponse && !succeeded(untickResponse)) return failedBy(untickResponse);
  const keep = paymentCart.keeper();
  const minicart_id = await cartId();
  const selected_count = data.selected_count - items.length;
  const response = await payOnce(api, cart.data, () =>
    toPayment(api, { ...data, selected_count, minicart_id }),
  );
  const id = response.data?.data?.payment_cart_id;
  if (id !== minicart_id) await keep(id);
  return response;
}

export const handoverSteps = {
  ask: handOver,
  success: CartActions.cartProcessSuccess,
  failure: CartActions.cartProcessFailure,
  whenSignedOut: CartActions.cartResetSuccess,
};

/**
 * Once an answer is late, the shopper can change and pay the cart anyway: the changes of each line
 * stay in order.
 */
const unlockWhenLate = { whenLate: CartActions.cartResetSuccess };

const changes = [
  serveChange(CartActions.cartUpdateRequest, {
    ask: (api, { data }) =>
      data.items.some(({ shipping }) => shipping)
        ? addToCart(api, data.items, ({ id, cart }) =>
            api.updateCart({ ...data, items: wholeLines(data.items, cart), minicart_id: id }),
          )
        : update(api, data),
    success: () => CartActions.cartUpdateSuccess(),
    failure: CartActions.cartUpdateFailure,
    ...unlockWhenLate,
  }),
  serveChange(CartActions.cartDeleteItemRequest, {
    ask: (api, { data }) =>
      setInCart(api, data.items, async (dueLines, { id, cart }) => {
        const items = data.items.filter((item) => lineFor(dueLines, item));
        const response = await api.deleteCartItems({ ...data, items, minicart_id: id });
        // A refusal may mean that an earlier try, whose answer was lost, has removed the lines.
        const isThere = items.some((item) => lineFor(cart?.items ?? [], item));
        if (isRefused(response) && !isThere) return successWith(null);
        // The message beside `errors` may be just "Bad Request".
        const message = response.data?.errors?.message;
        return message ? { ...response, data: { ...response.data, message } } : response;
      }),
    success: () => CartActions.cartDeleteItemSuccess(),
    failure: CartActions.cartDeleteItemFailure,
    ...unlockWhenLate,
  }),
  serveChange(CartActions.cartDeleteRequest, {
    ask: leaveCart,
    success: () => CartActions.cartDeleteSuccess(),
    failure: CartActions.cartFailure,
    ...unlockWhenLate,
  }),
  serveChange(CartActions.cartProcessRequest, handoverSteps),
];

/**
 * Unticks lines that can't be bought. If the back end leaves them ticked, the app doesn't untick
 * the same lines twice in a row.
 */
const untickUnavailable: Watcher = (context) => {
  let lastContent = '';
  const untick = listen(CartActions.cartSuccess, ({ data }) => {
    const items = tickedOf(data?.items ?? [])
      .filter((line) => isUnavailable(line))
      .map(untickingOf);
    const content = JSON.stringify(items);
    if (content === lastContent) return null;
    lastContent = content;
    return items.length ? CartActions.cartUpdateRequest({ items }) : null;
  });
  return untick(context);
};

/** Refetches the cart after a change: an answer that was on its way may lack that change. */
const refetchCart = listen(
  [CartActions.cartUpdateSuccess, CartActions.cartDeleteItemSuccess],
  () => {
    invalidateTags(['cart']);
    return null;
  },
);

async function load(api: GuestClient): Promise<ApiResponse<Cart | null>> {
  const cartResponse = await readCart(api);
  return succeeded(cartResponse)
    ? successWith(cartResponse.data?.data?.cart ?? null, ['offers'])
    : failedBy(cartResponse);
}

export const cartWatchers: Watcher[] = [
  ...changes,
  untickUnavailable,
  refetchCart,
  baseListen(
    [CartActions.cartRequest, CartActions.cartServer],
    {
      ask: load,
      success: CartActions.cartSuccess,
      failure: CartActions.cartFailure,
      // If a line lacks its name or quantity, the cart is requested again.
      isWhole: (cart) => (cart?.items ?? []).every(({ name, qty_ordered }) => name && qty_ordered),
    },
    [
      CartActions.cartInit,
      CartActions.cartUpdateSuccess,
      CartActions.cartDeleteItemSuccess,
      CartActions.cartDeleteSuccess,
    ],
  ),
  onTag('cart', CartActions.cartServer),
  ({ dispatch }) => [onOtherCart(() => dispatch(CartActions.cartServer()))],
];
