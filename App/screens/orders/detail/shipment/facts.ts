import type { OrderShipment, ShipmentMove } from '@/types/order';

/** The delivery method of the first item holds for the whole shipment. */
export const isPickup = ({ details }: OrderShipment): boolean =>
  details[0]?.delivery_method === 'pickup';

/** The shipment's move to another store, if there is one. */
export const moveOf = ({ reorder }: OrderShipment): ShipmentMove | null => reorder ?? null;

/** The order was placed again at the other store, under a new number. */
export const hasMoved = (shipment: OrderShipment): boolean => {
  const move = moveOf(shipment);
  return move?.action === 'reorder' && move.status === 'completed';
};

/** The order has expired or was cancelled. */
export const isExpiredOrCanceled = (orderStatus: string): boolean =>
  ['expire', 'canceled'].includes(orderStatus);

/** An order is "new" while it waits for its payment. */
export const isUnpaid = (orderStatus: string): boolean => orderStatus === 'new';
