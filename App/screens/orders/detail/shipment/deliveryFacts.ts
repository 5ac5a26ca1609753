import { entryOf } from '@/basics/entryOf';
import type { CustomerAddress } from '@/types/address';
import type { OrderShipment } from '@/types/order';
import { isExpiredOrCanceled, isPickup } from './facts';

const sentences: Record<string, string> = {
  new: 'New Order',
  pending: 'Pesanan anda sedang kami alihkan',
  standby: 'Pesanan anda sedang disiapkan',
  processing: 'Pesanan anda sedang disiapkan',
  ready_to_pickup: 'Menunggu kurir',
  pending_delivered: 'Pesanan anda telah diterima',
  received: 'Pesanan anda telah diterima',
  picked: 'Pesanan anda sudah diserahkan ke kurir',
  shipped: 'Pesanan anda sedang dalam proses pengiriman',
};

/** A sentence on how far a shipment has come; some of its statuses have none. */
export function sentenceOf(shipment: OrderShipment, orderStatus: string): string | undefined {
  if (isExpiredOrCanceled(orderStatus)) return undefined;
  const status = shipment.shipment_status ?? '';
  return status === 'ready_to_pickup' && isPickup(shipment)
    ? 'Pesanan anda siap diambil'
    : entryOf(sentences, status);
}

export function senderOf(shipment: OrderShipment): { lead: string; store?: string } {
  const store = shipment.shipping_from_store;
  if (!store) return { lead: 'Dari Gudang' };
  return { lead: isPickup(shipment) ? 'Di ambil di' : 'Dari', store };
}

/** The delivery address of the shipment, or else of its first item; those of a pickup are empty. */
export function deliveryAddressOf(shipment: OrderShipment): Partial<CustomerAddress> | undefined {
  const { shipping_address: ownAddress, details } = shipment;
  if (ownAddress?.address_name || ownAddress?.full_address) return ownAddress;
  const itemAddress = details[0]?.shipping_address;
  return itemAddress?.full_address ? itemAddress : undefined;
}

/** The carrier's tracking number. That of the shop's own deliveries is not shown. */
export const trackingNumber = ({ track_number }: OrderShipment): string | undefined =>
  /UVR-|BC-/.test(track_number ?? '') ? undefined : track_number;
