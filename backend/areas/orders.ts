import type { OnlineOrder, OnlineOrderSummary } from '@/types/order';
import type { Id } from '@/types/readers';
import { type Answers, type Call, Refusal } from '../answer';
import type { SampleState } from '../state';
import type { StoredOrder } from '../stored';
import { timeText } from '../time';
import { changeCart } from './cart';
import { reviewStatusOf } from './reviews';
import { findOrder, isBought, isDelivered, itemsOf } from './storedOrder';

const PAGE_SIZE = 10;
/** The payment provider's page in sample orders. The sample payment page stands in for it. */
const PROVIDER_PAGE = /https:\/\/pay\.example\/\w+\/\w+/;

const STATUS_TEXTS: Record<string, string> = {
  new: 'Menunggu Pembayaran',
  pending: 'Menunggu Konfirmasi Pembayaran',
  processing: 'Sedang Diproses',
  hold: 'Dalam Pengiriman',
  complete: 'Selesai',
  canceled: 'Dibatalkan',
  expire: 'Pembayaran Kedaluwarsa',
};

/** The shipment statuses in which an order can still be cancelled. */
const CANCELLABLE: (string | undefined)[] = [undefined, 'new', 'pending', 'processing'];

const canCancel = ({ status, shipment }: StoredOrder) =>
  ['new', 'pending', 'processing'].includes(status) &&
  shipment.every(({ shipment_status }) => CANCELLABLE.includes(shipment_status));

function detailOf(state: SampleState, order: StoredOrder): OnlineOrder {
  const items = itemsOf(order);
  return {
    ...order,
    refund: Object.values(state.returns)
      .filter(({ order_no }) => order_no === order.order_no)
      .map(({ refund_no }) => ({ refund_no })),
    review_status: reviewStatusOf(state, order),
    skuList: items.map(({ sku }) => sku),
    productNameList: items.map(({ name }) => name),
    can_repeat_order: ['complete', 'canceled', 'expire'].includes(order.status),
    can_cancel_order: canCancel(order),
    use_print: order.payment.status === 'paid',
  };
}

const summaryOf = (state: SampleState, order: StoredOrder): OnlineOrderSummary => ({
  order_no: order.order_no,
  created_at: order.created_at,
  grand_total: order.grand_total,
  status: order.status === 'new' ? 'Pending Payment' : order.status,
  to_render_status: STATUS_TEXTS[order.status] ?? order.status,
  review_status: reviewStatusOf(state, order),
  order_items: itemsOf(order).map(({ sku, name }) => ({ sku: [sku], name: [name] })),
});

const ordersOf = (state: SampleState, customerId: Id | null) =>
  Object.values(state.orders)
    .filter(({ customer_id }) => customer_id !== null && customer_id === customerId)
    .sort((one, other) => other.created_at.localeCompare(one.created_at));

/** The order to change. Signed-in customers can only change their own orders. */
function orderToChange(
  { state, customerId }: Pick<Call, 'state' | 'customerId'>,
  matches: (order: StoredOrder) => boolean,
): StoredOrder {
  const order = Object.values(state.orders).find(matches);
  if (!order || (customerId !== null && order.customer_id !== customerId))
    throw new Refusal('Maaf, order Anda tidak ditemukan');
  return order;
}

export const orderAnswers = {
  getOrder: ({ values: [no, email], state, customerId, origin }) => {
    const order = findOrder(state, no, email, customerId);
    if (!order) throw new Refusal('Maaf, order Anda tidak ditemukan');
    const detail = detailOf(state, order);
    const page = `${origin}/payment/checkout?cart_id=${order.cart_id}`;
    const additional_data = detail.payment.additional_data?.replace(PROVIDER_PAGE, page);
    return { ...detail, payment: { ...detail.payment, additional_data } };
  },

  getOrders: ({ state, customerId }) =>
    ordersOf(state, customerId).map((order) => summaryOf(state, order)),

  searchOrders: ({ values: [text], state, customerId }) =>
    ordersOf(state, customerId)
      .filter((order) =>
        [order.order_no, ...itemsOf(order).map(({ name }) => name)].some((each) =>
          each.toUpperCase().includes(text.toUpperCase()),
        ),
      )
      .map((order) => summaryOf(state, order)),

  getOrderPage: ({ values: [page], state, customerId }) => {
    const orders = ordersOf(state, customerId);
    const start = (Number(page) - 1) * PAGE_SIZE;
    return {
      rows: orders.slice(start, start + PAGE_SIZE).map((order) => summaryOf(state, order)),
      count: orders.length,
    };
  },

  confirmShipment: ({ values: [{ invoice_no }], now, ...call }) => {
    const order = orderToChange(call, ({ shipment }) =>
      shipment.some((each) => each.invoice_no === invoice_no),
    );
    const shipment = order.shipment.find((each) => each.invoice_no === invoice_no);
    if (shipment?.shipment_status !== 'picked')
      throw new Refusal('Pesanan ini belum dapat dikonfirmasi');
    shipment.shipment_status = 'received';
    if (order.shipment.every(isDelivered)) order.status = 'complete';
    order.updated_at = timeText(now);
    return null;
  },

  repeatOrder: ({ values: [{ reserved_order_no, minicart_id }], now, ...call }) => {
    const order = orderToChange(call, ({ order_no }) => order_no === reserved_order_no);
    const items = itemsOf(order)
      .filter(isBought)
      .map(({ sku, qty_ordered }) => ({ sku, qty_ordered, is_checked: true, shipping: {} }));
    changeCart(call.state, { minicart_id, items }, now);
    return null;
  },

  cancelOrder: ({ values: [{ order_no }], now, ...call }) => {
    const order = orderToChange(call, (each) => each.order_no === order_no);
    if (!canCancel(order)) throw new Refusal('Pesanan ini tidak dapat dibatalkan lagi');
    order.status = 'canceled';
    order.updated_at = timeText(now);
    for (const shipment of order.shipment) shipment.shipment_status = 'canceled';
    return null;
  },
} satisfies Answers;
