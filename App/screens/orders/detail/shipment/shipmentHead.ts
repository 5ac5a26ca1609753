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

const sent: Head = {
  label: 'Pengiriman',
  picture: require('@/assets/images/order-status/diproses-regular-status-detail.webp'),
};
const unpaid: Head = { ...sent, label: 'Menunggu Pembayaran' };
const collected: Head = {
  label: 'Diambil',
  picture: require('@/assets/images/order-status/diproses-diambil-status-detail.webp'),
};
const canceled: Head = {
  label: 'Dibatalkan',
  picture: require('@/assets/images/order-status/dibatalkan-check-status-detail.webp'),
};
const received: Head = {
  label: 'Diterima',
  picture: require('@/assets/images/order-status/diterima-check-status-detail.webp'),
};

const heads: Record<string, Head> = {
  ready_to_pickup: collected,
  picked_up_by_customer: received,
  received,
};

function moved(shipment: OrderShipment): Head {
  const newOrderNo = moveOf(shipment)?.new_order_no;
  const label = newOrderNo ? `Dialihkan ke ${newOrderNo}` : 'Dialihkan';
  return { ...canceled, label, newOrderNo };
}

/** A shipment's state in one word. The state of a cancelled or expired order comes first. */
export function shipmentHead(shipment: OrderShipment, orderStatus: string): Head {
  const { shipment_status: status, details } = shipment;
  if (orderStatus === 'hold') return sent;
  if (isUnpaid(orderStatus)) return unpaid;
  if (status === 'canceled' || isExpiredOrCanceled(orderStatus))
    return hasMoved(shipment) ? moved(shipment) : canceled;
  if (status === 'pending' || (!status && orderStatus === 'pending')) {
    const isDelivered = ['delivery', 'store_fulfillment'].includes(
      details[0]?.delivery_method ?? '',
    );
    return isDelivered ? sent : collected;
  }
  return entryOf(heads, status) ?? sent;
}
