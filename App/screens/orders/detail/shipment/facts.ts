import type { OrderShipment, ShipmentMove } from '@/types/order';

/** The first item's way stands for the whole shipment. */
export const isPickup = ({ details }: OrderShipment): boolean =>
  details[0]?.delivery_method === 'pickup';

/** The shipment's move to another store, if there is one. */
export const moveOf = ({ reorder }: OrderShipment): ShipmentMove | null => reorder ?? null;

/** The other store has taken the order over, under a new number. */
export const hasMoved = (shipment: OrderShipment): boolean => {
  const move = moveOf(shipment);
  return move?.action === 'reorder' && move.status === 'completed';
};

/** Nothing of the order will come any more. */
export const isOver = (orderStatus: string): boolean =>
  ['expire', 'canceled'].includes(orderStatus);
