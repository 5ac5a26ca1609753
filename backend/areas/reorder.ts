import type { ReorderInvoice, ReorderQuery } from '@/types/reorder';
import { type Answers, type Call, Refusal } from '../answer';
import { stores } from '../samples/stores';
import type { SampleState } from '../state';
import type { StoredOrder, StoredShipment } from '../stored';
import { timeText } from '../time';
import { findOrder, invoiceNo, isOpen, nextOrderNo } from './storedOrder';

const DELIVERY_FEE = 25_000;
const PAYMENT_AWAITED = '10';

type Caller = Pick<Call, 'state' | 'customerId'>;

/** An order, its shipment with this invoice, and the shipment's move to another store. */
function findMoved({ state, customerId }: Caller, { invoice_no, email }: ReorderQuery) {
  const order = findOrder(state, invoice_no, email, customerId);
  const shipment = order?.shipment.find((each) => each.invoice_no === invoice_no);
  const move = shipment?.reorder;
  if (!order || !shipment || !move || Array.isArray(move))
    throw new Refusal('Invoice tidak ditemukan');
  return { order, shipment, move };
}

/** The same, but refuses if the customer has already chosen what to do, or cancelled the order. */
function findUndecided(caller: Caller, query: ReorderQuery) {
  const match = findMoved(caller, query);
  if (match.move.status !== 'customer_confirmation')
    throw new Refusal('Pesanan ini sudah dikonfirmasi');
  if (!isOpen(match.order)) throw new Refusal('Pesanan ini sudah dibatalkan');
  return match;
}

/** The new order, to be collected at the other store or, for a fee, delivered from there. */
function orderAtNewStore(
  order: StoredOrder,
  shipment: StoredShipment,
  order_no: string,
  now: Date,
  fee = 0,
): StoredOrder {
  const isDelivered = fee > 0;
  const total = shipment.total + fee;
  const { store_name, store_code, geolocation } = stores.north;
  return {
    ...order,
    order_no,
    created_at: timeText(now),
    updated_at: timeText(now),
    grand_total: total,
    shipment: [
      {
        ...shipment,
        invoice_no: invoiceNo(order_no),
        shipment_status: isDelivered ? 'new' : 'ready_to_pickup',
        reorder: undefined,
        biaya_kirim: shipment.biaya_kirim + fee,
        total,
        customer_pin_code: isDelivered ? undefined : '350614',
        shipping_from_store: store_name,
        shipping_from_geolocation: geolocation,
        details: shipment.details.map((item) => ({
          ...item,
          delivery_method: isDelivered ? 'store_fulfillment' : 'pickup',
          store_code,
        })),
      },
    ],
  };
}

/** The unpaid delivery of a moved order, found by the cart id of its payment. */
export function findDelivery(state: SampleState, id: string) {
  for (const order of Object.values(state.orders).filter(isOpen))
    for (const shipment of order.shipment) {
      const move = shipment.reorder;
      if (!move || Array.isArray(move) || move.cart_id !== id || move.status === 'completed')
        continue;
      return {
        fee: DELIVERY_FEE,
        confirm(now: Date): string {
          const no = move.new_order_no ?? nextOrderNo(state);
          state.orders[no] = orderAtNewStore(order, shipment, no, now, DELIVERY_FEE);
          Object.assign(move, { status: 'completed', action: 'reorder', new_order_no: no });
          shipment.shipment_status = 'canceled';
          return no;
        },
      };
    }
  return undefined;
}

export const reorderAnswers = {
  getReorderInvoice: ({ values: [query], ...call }) => {
    const { order, shipment, move } = findMoved(call, query);
    return {
      order_no: order.order_no,
      order_date: order.created_at,
      customer_id: order.customer_id ?? 0,
      // The cart id of the delivery's payment or, until there is one, that of the order.
      cart_id: move.cart_id ?? order.cart_id,
      token: order.print_token,
      reorder_status: move.status as ReorderInvoice['reorder_status'],
      customer_confirmation: Number(move.customer_confirmation ?? 0),
      items: shipment.details.map((item) => ({
        image_url: item.primary_image_url,
        name: item.name,
        normal_price: Number(item.normal_price),
        selling_price: Number(item.selling_price),
        qty: item.qty_ordered,
      })),
      store_new: stores.north,
      store_origin: stores.south,
    };
  },

  confirmReorder: ({ values: [{ action, ...query }], now, ...call }) => {
    const { order, shipment, move } = findUndecided(call, query);
    const { state } = call;
    if (action === 'refund') {
      Object.assign(move, { status: 'completed', action });
      shipment.shipment_status = 'canceled';
      return { new_order_no: order.order_no };
    }
    move.new_order_no ??= nextOrderNo(state);
    // The order is moved once the fee is paid.
    if (action === 'delivery')
      return { new_order_no: move.new_order_no, shipping_amount: DELIVERY_FEE };
    state.orders[move.new_order_no] = orderAtNewStore(order, shipment, move.new_order_no, now);
    Object.assign(move, { status: 'completed', action: 'reorder' });
    shipment.shipment_status = 'canceled';
    return { new_order_no: move.new_order_no };
  },

  createReorderCart: ({ values: [query], ...call }) => {
    const { move } = findUndecided(call, query);
    move.cart_id ??= `pay-${query.invoice_no}`;
    move.customer_confirmation = PAYMENT_AWAITED;
    return { cart_id: move.cart_id };
  },
} satisfies Answers;
