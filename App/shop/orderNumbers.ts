import type { OnlineOrder } from '@/types/order';

/** Whether `number` is the order's number or that of one of its invoices. Either may name it. */
export function hasNumber(order: OnlineOrder | null, number?: string): boolean {
  const invoices = order?.shipment.map(({ invoice_no }) => invoice_no) ?? [];
  return [order?.order_no, ...invoices].some(
    (each) => String(each).toUpperCase() === number?.toUpperCase(),
  );
}
