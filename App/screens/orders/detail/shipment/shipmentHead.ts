import type { ImageSourcePropType } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import type { OrderShipment } from '@/types/order';
import { hasMoved, isExpiredOrCanceled, isUnpaid, moveOf } from './facts';

interface Head {
  label: string;
  picture: ImageSourcePropType;
  /** The number of the order at the store that it was moved to. */
  newOrderNo?: string;
}

const sentHead: Head = {
  label: 'Pengiriman',
  picture: require('@/assets/images/order-status/diproses-regular-status-detail.webp'),
};
const unpaidHead: Head = { ...sentHead, label: 'Menunggu Pembayaran' };
const collectedHead: Head = {
  label: 'Diambil',
  picture: require('@/assets/images/order-status/diproses-diambil-status-detail.webp'),
};
const canceledHead: Head = {
  label: 'Dibatalkan',
  picture: require('@/assets/images/order-status/dibatalkan-check-status-detail.webp'),
};
const receivedHead: Head = {
  label: 'Diterima',
  picture: require('@/assets/images/order-status/diterima-check-status-detail.webp'),
};

const heads: Record<string, Head> = {
  ready_to_pickup: collectedHead,
  picked_up_by_customer: receivedHead,
  received: receivedHead,
};

function movedHead(shipment: OrderShipment): Head {
  const newOrderNo = moveOf(shipment)?.new_order_no;
  const label = newOrderNo ? `Dialihkan ke ${newOrderNo}` : 'Dialihkan';
  return { ...canceledHead, label, newOrderNo };
}

/**
 * A short label and a picture for a shipment's state. That of the order takes precedence if it is
 * on hold, unpaid, cancelled or expired.
 */
export function shipmentHead(shipment: OrderShipment, orderStatus: string): Head {
  const { shipment_status: status, details } = shipment;
  if (orderStatus === 'hold') return sentHead;
  if (isUnpaid(orderStatus)) return unpaidHead;
  if (status === 'canceled' || isExpiredOrCanceled(orderStatus))
    return hasMoved(shipment) ? movedHead(shipment) : canceledHead;
  if (status === 'pending' || (!status && orderStatus === 'pending')) {
    const isDelivered = ['delivery', 'store_fulfillment'].includes(
      details[0]?.delivery_method ?? '',
    );
    return isDelivered ? sentHead : collectedHead;
  }
  return entryOf(heads, status) ?? sentHead;
}
