import { randomUUID } from 'node:crypto';
import { lineKey } from '@/shop/cartLines';
import { hasMembership } from '@/shop/memberships';
import type { FreeItem } from '@/types/cart';
import { Refusal } from '../answer';
import { stores } from '../catalogue';
import type { SampleState } from '../state';
import type { Handover, StoredCart, StoredLine, StoredOrder } from '../stored';
import { dayInWords, daysAfter, timeText } from '../time';
import { primaryFirst } from './addresses';
import { withTotals } from './cart';
import { joinMembership } from './membership';
import { findDelivery } from './reorder';
import { type Bill, billOf, invoiceNo, isOpen, nextOrderNo, sum } from './storedOrder';

/** Something to pay, as the payment page shows it. */
export interface Payment extends Bill {
  /** Returns the number of the paid order. */
  pay: (method: string, now: Date) => string;
}

const serviceOf = ({ prices }: StoredLine) => Number(prices.handling_fee_adjust) || 0;

const paidBy = (method: string, now: Date): StoredOrder['payment'] => ({
  status: 'paid',
  method,
  type: method === 'qris' || method === 'credit_card' ? method : 'bank_transfer',
  created_at: timeText(now),
  updated_at: timeText(now),
  expire_transaction: timeText(daysAfter(now, 1)).slice(0, 16),
});

/** A cart line as a line of an order, followed by its free products. */
function goodsOf(line: StoredLine) {
  const toItem = (goods: FreeItem) => ({
    sku: goods.sku,
    name: goods.name,
    url_key: goods.url_key ?? '',
    primary_image_url: goods.primary_image_url ?? '',
    normal_price: Number(line.prices.normal_price),
    selling_price: Number(line.prices.selling_price),
    qty_ordered: Number(goods.qty_ordered),
    is_free_item: '0',
    is_extended: String(goods.is_extended ?? 10),
  });
  const toFreeItem = (goods: FreeItem) => ({
    ...toItem(goods),
    selling_price: 0,
    is_free_item: '10',
  });
  return [toItem(line), ...(line.free_items ?? []).map(toFreeItem)];
}

/** One shipment from the warehouse and one for each store that the customer collects from. */
function shipmentsOf(
  { items }: Handover,
  order_no: string,
  address: StoredOrder['shipment'][number]['shipping_address'],
  now: Date,
) {
  const storeCodes = [...new Set(items.map(({ shipping }) => shipping?.store_code ?? ''))];
  return storeCodes.map((store_code, index): StoredOrder['shipment'][number] => {
    const lines = items.filter(({ shipping }) => (shipping?.store_code ?? '') === store_code);
    const service = sum(lines.map(serviceOf));
    return {
      invoice_no: invoiceNo(order_no, index + 1),
      shipment_status: 'new',
      eta: dayInWords(daysAfter(now, 4)),
      details: lines.flatMap(goodsOf).map((goods, line) => ({
        ...goods,
        sales_order_item_id: Number(`${order_no.replace(/\D/g, '')}${index}${line}`),
        delivery_method: store_code ? 'pickup' : 'delivery',
        store_code: store_code || 'DC01',
      })),
      shipping_from_store: stores.find((store) => store.store_code === store_code)?.store_name,
      biaya_kirim: 0,
      biaya_layanan: service,
      total: sum(lines.map(({ row_total }) => Number(row_total))) + service,
      shipping_address: store_code ? undefined : address,
    };
  });
}

/** The cart without what was paid. What was added during the payment stays in it. */
function withoutPaid(cart: StoredCart, paidLines: StoredLine[]): StoredCart {
  const items = cart.items.flatMap((line) => {
    const paidLine = paidLines.find((each) => lineKey(each) === lineKey(line));
    const qty_ordered = Number(line.qty_ordered) - Number(paidLine?.qty_ordered ?? 0);
    return qty_ordered > 0 ? [{ ...line, qty_ordered }] : [];
  });
  return withTotals({ ...cart, items });
}

/** Makes an order of the paid lines, and removes them from the cart. */
function placeOrder(state: SampleState, id: string, method: string, now: Date): string {
  const handover = state.handovers[id];
  const customer = handover && state.customers[handover.customer_id];
  if (!customer) throw new Refusal('Pembayaran ini sudah tidak berlaku');
  const ownedItem = handover.items.find(({ sku }) => hasMembership(customer.profile, sku));
  if (ownedItem) throw new Refusal(`Anda sudah memiliki ${ownedItem.name}`);
  const order_no = nextOrderNo(state);
  const shipment = shipmentsOf(handover, order_no, primaryFirst(customer.addresses)[0], now);
  state.orders[order_no] = {
    order_no,
    customer_id: handover.customer_id,
    customer: { email: customer.profile.email },
    status: 'processing',
    created_at: timeText(now),
    updated_at: timeText(now),
    grand_total: sum(shipment.map(({ total }) => total)),
    discount_amount: 0,
    gift_cards_amount: 0,
    payment: paidBy(method, now),
    shipment,
    cart_id: id,
    device: 'mobile',
    store_code: '',
    print_token: randomUUID(),
  };
  for (const { sku } of handover.items) joinMembership(state, customer, sku);
  const cart = state.carts[handover.minicart_id];
  if (cart) state.carts[cart.minicart_id] = withoutPaid(cart, handover.items);
  delete state.handovers[id];
  return order_no;
}

/** What is to be paid under that cart id: a cart, a moved order's delivery, or an unpaid order. */
export function findPayment(state: SampleState, id: string): Payment | undefined {
  const handover = state.handovers[id];
  if (handover) {
    const service = sum(handover.items.map(serviceOf));
    return {
      lines: handover.items.map(({ name, qty_ordered, row_total }) => ({
        name,
        quantity: Number(qty_ordered),
        amount: Number(row_total),
      })),
      fees: { 'Biaya layanan': service },
      total: sum(handover.items.map(({ row_total }) => Number(row_total))) + service,
      pay: (method, now) => placeOrder(state, id, method, now),
    };
  }
  const delivery = findDelivery(state, id);
  if (delivery) {
    const { fee: total, confirm } = delivery;
    const line = { name: 'Pengiriman dari toko lain', quantity: 1, amount: total };
    return { lines: [line], fees: {}, total, pay: (_method, now) => confirm(now) };
  }
  const order = Object.values(state.orders).find(
    (each) => each.cart_id === id && each.payment.status === 'pending' && isOpen(each),
  );
  return (
    order && {
      ...billOf(order),
      pay: (method, now) => {
        order.payment = paidBy(method, now);
        order.status = 'processing';
        order.updated_at = timeText(now);
        order.has_changed_payment = (order.has_changed_payment ?? 0) + 1;
        return order.order_no;
      },
    }
  );
}
