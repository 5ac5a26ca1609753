import type { OnlineOrder } from '@/types/order';

/** An order as the back end sends it: it leaves out what it doesn't know. */
type SentOrder = Partial<OnlineOrder> | null;

/** The order that an answer holds, with nothing in the place of what it lacks; null without one. */
export function readOrder(sent: SentOrder): OnlineOrder | null {
  if (!sent || !Object.keys(sent).length) return null;
  const order = sent as OnlineOrder;
  return {
    ...order,
    grand_total: sent.grand_total ?? 0,
    payment: sent.payment ?? {},
    customer: sent.customer ?? { email: '' },
    refund: sent.refund ?? [],
    shipment: (sent.shipment ?? []).map((shipment) => ({
      ...shipment,
      details: shipment.details ?? [],
    })),
  };
}

/** Whether that number is the order's own, or that of one of its invoices. */
export const hasNumber = (order: OnlineOrder | null, number: string): boolean => {
  const numbers = [order?.order_no, ...(order?.shipment ?? []).map(({ invoice_no }) => invoice_no)];
  return numbers.some((each) => each?.toUpperCase() === number.toUpperCase());
};
