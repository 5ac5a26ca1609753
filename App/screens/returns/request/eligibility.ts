import type { ReturnInvoice, ReturnOrderItem } from '@/types/returns';

/** Why an item can't be returned here. */
export type Obstacle = 'all_refunded' | 'process' | 'cust-service';

/** The pieces that aren't returned yet. */
export const piecesLeftOf = ({ qty_ordered, qty_refunded }: ReturnOrderItem) =>
  qty_ordered - qty_refunded;

/** Customer service handles returns to other companies' stores and to distribution centres. */
const isForService = ({ store_code, status_fulfillment }: ReturnOrderItem) =>
  /^[FM]|DC/.test(store_code) || status_fulfillment === 'incomplete';

export function obstacleOf(
  { shipment_status }: Pick<ReturnInvoice, 'shipment_status'>,
  item: ReturnOrderItem,
): Obstacle | null {
  if (piecesLeftOf(item) <= 0) return 'all_refunded';
  if (shipment_status !== 'received') return 'process';
  return isForService(item) ? 'cust-service' : null;
}
