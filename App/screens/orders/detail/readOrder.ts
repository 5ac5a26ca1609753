import type { OnlineOrder } from '@/types/order';

const listOf = <Entry>(value?: Entry[]): Entry[] =>
  Array.isArray(value) ? value.filter(Boolean) : [];

/** The back end writes what it doesn't know as null, [] or {}, whatever belongs there. */
const isMissing = (value: unknown) =>
  value === null || (typeof value === 'object' && !Object.keys(value).length);

/** The order that an answer holds, without what it doesn't know; null for none. */
export function readOrder(answer: Partial<OnlineOrder> | null): OnlineOrder | null {
  const order: OnlineOrder | undefined = JSON.parse(JSON.stringify(answer), (_, value) =>
    isMissing(value) ? undefined : value,
  );
  if (!order) return null;
  return {
    ...order,
    // Here null says something: the method of payment was never changed.
    has_changed_payment: answer?.has_changed_payment,
    grand_total: order.grand_total ?? 0,
    payment: order.payment ?? {},
    customer: order.customer ?? { email: '' },
    refund: listOf(order.refund),
    shipment: listOf(order.shipment).map((shipment) => ({
      ...shipment,
      details: listOf(shipment.details),
    })),
  };
}

/** Whether that number is the order's own, or that of one of its invoices. */
export const hasNumber = (order: OnlineOrder | null, number: string): boolean => {
  const invoices = order?.shipment.map(({ invoice_no }) => invoice_no) ?? [];
  return [order?.order_no, ...invoices].some(
    (each) => String(each).toUpperCase() === number.toUpperCase(),
  );
};
