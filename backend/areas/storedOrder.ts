import type { OrderItem, OrderShipment } from '@/types/order';
import type { Id } from '@/types/readers';
import type { SampleState } from '../state';
import type { StoredOrder } from '../stored';

const DELIVERED: string[] = ['received', 'picked_up_by_customer'];

export const isDelivered = ({ shipment_status }: OrderShipment): boolean =>
  shipment_status !== undefined && DELIVERED.includes(shipment_status);

/** Whether the item was bought, not given for free. */
export const isBought = ({ is_free_item }: OrderItem): boolean => is_free_item === '0';

export const itemsOf = ({ shipment }: StoredOrder) => shipment.flatMap(({ details }) => details);

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What a payment page or an invoice lists. */
export interface Bill {
  lines: { name: string; quantity: number; amount: number }[];
  /** Amounts to add to the price of the goods; discounts are negative. 0 isn't listed. */
  fees: Record<string, number>;
  total: number;
}

export const billOf = (order: StoredOrder): Bill => ({
  lines: itemsOf(order).map(({ name, qty_ordered, selling_price }) => ({
    name,
    quantity: qty_ordered,
    amount: Number(selling_price) * qty_ordered,
  })),
  fees: {
    'Biaya kirim': sum(order.shipment.map(({ biaya_kirim }) => biaya_kirim)),
    'Biaya layanan': sum(order.shipment.map(({ biaya_layanan }) => biaya_layanan)),
    Voucher: -order.discount_amount - order.gift_cards_amount,
  },
  total: order.grand_total,
});

/** The number for a new order. Each call returns another one. */
export function nextOrderNo(state: SampleState): string {
  state.lastOrderNo += 1;
  return `UVR${state.lastOrderNo}`;
}

/** A cancelled or expired order can be neither paid nor moved. */
export const isOpen = ({ status }: StoredOrder): boolean =>
  !['canceled', 'expire'].includes(status);

/** The number of an order's first, second, … invoice. */
export const invoiceNo = (order_no: string, position = 1): string =>
  `INV${order_no.replace(/\D/g, '')}${position}`;

const sameText = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/**
 * The order with this order or invoice number. Whoever isn't signed in as its customer also needs
 * its e-mail address.
 */
export function findOrder(state: SampleState, no: string, email: string, customerId?: Id | null) {
  const order = Object.values(state.orders).find(
    ({ order_no, shipment }) =>
      sameText(order_no, no) || shipment.some(({ invoice_no }) => sameText(invoice_no, no)),
  );
  const isOwn = order && order.customer_id !== null && order.customer_id === customerId;
  return order && (isOwn || sameText(order.customer.email, email)) ? order : undefined;
}

/** The customer whose order has this token. It lets a guest use the customer's addresses. */
export const customerWithToken = (state: SampleState, token: string): Id | null =>
  Object.values(state.orders).find(({ print_token }) => print_token === token)?.customer_id ?? null;
