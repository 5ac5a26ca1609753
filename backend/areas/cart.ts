import type { Cart, CartChange, CartItem } from '@/types/cart';
import { type Answers, Refusal } from '../answer';
import { cartItemOf } from '../catalogue';
import type { SampleState } from '../state';

const emptyCart = (id: string): Cart => ({
  minicart_id: id,
  device: 'mobile',
  items: [],
  subtotal: 0,
  total_qty: 0,
  total_qty_item: 0,
  errors: null,
});

const amountOf = ({ prices, qty_ordered }: CartItem) =>
  Number(prices.selling_price) * Number(qty_ordered);

/** Amounts follow the ticked lines; the badge counts all of them. */
function totalled(cart: Cart): Cart {
  const items = cart.items.map((item) => ({ ...item, row_total: amountOf(item) }));
  const ticked = items.filter(({ is_checked }) => is_checked);
  const count = items.reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);
  return {
    ...cart,
    items,
    subtotal: ticked.reduce((sum, { row_total }) => sum + Number(row_total), 0),
    total_qty: count,
    total_qty_item: count,
  };
}

/** Puts lines into a cart or changes them; a first line makes the cart. */
export function changeCart(
  state: SampleState,
  { minicart_id, items }: CartChange & { minicart_id: string },
  now: Date,
): Cart {
  const id = minicart_id || `mc-${Object.keys(state.carts).length + 1001}`;
  const cart = state.carts[id] ?? emptyCart(id);
  const lines = [...cart.items];
  for (const change of items) {
    const at = lines.findIndex(({ sku }) => sku === change.sku);
    const line = lines[at] ?? cartItemOf(change.sku, now);
    if (!line) throw new Refusal('Produk tidak ditemukan');
    if (change.qty_ordered > line.max_qty)
      throw new Refusal(`Maksimal pembelian produk ini ${line.max_qty} buah`);
    const changed = { ...line, ...change };
    if (at < 0) lines.push(changed);
    else lines[at] = changed;
  }
  state.carts[id] = totalled({ ...cart, items: lines });
  return state.carts[id];
}

export const cartAnswers: Answers = {
  getCart: ({ values: [id], state }) => state.carts[id] ?? emptyCart(id),

  updateCart: ({ values: [change], state, now }) => changeCart(state, change, now),

  deleteCartItems: ({ values: [{ minicart_id, items }], state }) => {
    const cart = state.carts[minicart_id];
    if (!cart) throw new Refusal('Keranjang tidak ditemukan');
    const removed = items.map(({ sku }) => sku);
    state.carts[minicart_id] = totalled({
      ...cart,
      items: cart.items.filter(({ sku }) => !removed.includes(sku)),
    });
    return state.carts[minicart_id];
  },

  createCart: ({ state, now }) => changeCart(state, { minicart_id: '', items: [] }, now),

  /** Hands the ticked lines over to the payment. */
  processCart: ({ values: [{ minicart_id = '', payment_cart_id }], state }) => {
    if (!state.carts[minicart_id]?.items.some(({ is_checked }) => is_checked))
      throw new Refusal('Pilih barang yang ingin dibayar');
    return { payment_cart_id: payment_cart_id ?? `pay-${minicart_id}` };
  },

  deleteCart: ({ values: [{ minicart_id }], state }) => {
    delete state.carts[minicart_id];
    return null;
  },
};
