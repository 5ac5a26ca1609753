import { randomUUID } from 'node:crypto';
import { lineFor } from '@/shop/cartLines';
import type { CartChange } from '@/types/cart';
import { type Answers, Refusal } from '../answer';
import { cartItemOf } from '../catalogue';
import { membershipItemOf } from '../samples/memberships';
import type { SampleState } from '../state';
import type { StoredCart, StoredLine } from '../stored';

const emptyCart = (id: string): StoredCart => ({
  minicart_id: id,
  device: 'mobile',
  items: [],
  subtotal: 0,
  total_qty: 0,
  total_qty_item: 0,
});

const amountOf = ({ prices, qty_ordered }: StoredLine) =>
  Number(prices.selling_price) * Number(qty_ordered);

/** Calculates the totals again: the amount only of ticked lines, the quantity of all lines. */
export function withTotals(cart: StoredCart): StoredCart {
  const items = cart.items.map((item) => ({
    ...item,
    row_total: amountOf(item),
    free_items: item.free_items?.map((free) => ({ ...free, qty_ordered: item.qty_ordered })),
  }));
  const tickedItems = items.filter(({ is_checked }) => is_checked);
  const count = items.reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);
  return {
    ...cart,
    items,
    subtotal: tickedItems.reduce((sum, { row_total }) => sum + Number(row_total), 0),
    total_qty: count,
    total_qty_item: count,
  };
}

function cartOf(state: SampleState, id: string): StoredCart {
  const cart = state.carts[id];
  if (!cart) throw new Refusal('Keranjang tidak ditemukan');
  return cart;
}

/** Adds lines to a cart or changes them. Without an id, it makes a new cart. */
export function changeCart(
  state: SampleState,
  { minicart_id, items }: CartChange & { minicart_id: string },
  now: Date,
): StoredCart {
  const cart = minicart_id ? cartOf(state, minicart_id) : emptyCart(`mc-${randomUUID()}`);
  const lines = [...cart.items];
  for (const change of items) {
    // A change with `shipping` adds to the line's quantity; one without replaces the quantity.
    const oldLine = lineFor(lines, change);
    const line = oldLine ?? cartItemOf(change.sku, now) ?? membershipItemOf(change.sku, now);
    if (!line) throw new Refusal('Produk tidak ditemukan');
    const oldQuantity = change.shipping && oldLine ? Number(oldLine.qty_ordered) : 0;
    const qty_ordered = oldQuantity + Number(change.qty_ordered);
    if (change.is_checked && qty_ordered > line.max_qty)
      throw new Refusal(`Maksimal pembelian produk ini ${line.max_qty} buah`);
    const newLine = { ...line, ...change, qty_ordered };
    if (oldLine) lines[lines.indexOf(oldLine)] = newLine;
    else lines.push(newLine);
  }
  const changedCart = withTotals({ ...cart, items: lines });
  state.carts[changedCart.minicart_id] = changedCart;
  return changedCart;
}

/** Gives back the stamps that were spent on these lines, which leave the cart unpaid. */
function giveBackStamps(state: SampleState, lines: Iterable<StoredLine>) {
  for (const { stamps_of, digital_stamp } of lines) {
    const customer = state.customers[Number(stamps_of)];
    if (customer) customer.stamps += digital_stamp?.stamp_used ?? 0;
  }
}

export const cartAnswers = {
  getCart: ({ values: [id], state }) => cartOf(state, id),

  updateCart: ({ values: [change], state, now }) => changeCart(state, change, now),

  deleteCartItems: ({ values: [{ minicart_id, items }], state }) => {
    const cart = cartOf(state, minicart_id);
    const removedLines = new Set(items.flatMap((item) => lineFor(cart.items, item) ?? []));
    giveBackStamps(state, removedLines);
    const remainingLines = cart.items.filter((line) => !removedLines.has(line));
    state.carts[minicart_id] = withTotals({ ...cart, items: remainingLines });
    return state.carts[minicart_id] ?? null;
  },

  createCart: ({ state, now }) => {
    const { minicart_id } = changeCart(state, { minicart_id: '', items: [] }, now);
    return { minicart_id };
  },

  /** Hands the ticked lines over to the payment. */
  processCart: ({ values: [{ minicart_id = '', payment_cart_id }], state, customerId }) => {
    const { items } = withTotals(cartOf(state, minicart_id));
    const tickedItems = items.filter(({ is_checked }) => is_checked);
    if (!tickedItems.length) throw new Refusal('Pilih barang yang ingin dibayar');
    const missingItem = tickedItems.find(({ status, max_qty }) => !status || max_qty === 0);
    if (missingItem) throw new Refusal(`${missingItem.name} sudah habis`);
    const customer_id = Number(customerId);
    const isOpen = payment_cart_id && state.handovers[payment_cart_id]?.customer_id === customer_id;
    const id = isOpen ? payment_cart_id : `pay-${randomUUID()}`;
    state.handovers[id] = { minicart_id, customer_id, items: tickedItems };
    return { payment_cart_id: id };
  },

  deleteCart: ({ values: [{ minicart_id }], state }) => {
    giveBackStamps(state, state.carts[minicart_id]?.items ?? []);
    delete state.carts[minicart_id];
    return null;
  },
} satisfies Answers;
