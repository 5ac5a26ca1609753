import type { OrderShipment } from '@/types/order';

interface Arrival {
  lead: string;
  /** Shown in bold. */
  when: string;
}

const ARRIVES = 'Pesanan Anda diperkirakan akan tiba pada';

/** When a shipment arrives; null when that is not known. */
export function arrivalOf({
  eta = '',
  shipment_status = 'pending',
  details,
}: OrderShipment): Arrival | null {
  if (!eta) return null;
  const isIn = (...statuses: string[]) => statuses.includes(shipment_status);
  const isFromWarehouse = /dc/i.test(details[0]?.store_code ?? '');

  if (!/dikirim/i.test(eta)) {
    const isKnown =
      isIn('stand_by', 'ready_to_ship', 'ready_to_pickup', 'picked', 'shipped') ||
      (isIn('new', 'processing') && isFromWarehouse);
    return isKnown ? { lead: ARRIVES, when: eta } : null;
  }
  if (isIn('picked', 'shipped')) return { lead: 'Pesanan Anda akan', when: eta };
  if (isIn('new', 'processing', 'stand_by'))
    return isFromWarehouse ? { lead: 'Pesanan Anda diperkirakan', when: eta } : null;
  if (!isIn('ready_to_ship', 'ready_to_pickup')) return null;
  if (eta.includes('hari'))
    return { lead: 'Pesanan Anda diperkirakan tiba pada', when: 'hari ini' };
  return eta.includes('besok')
    ? { lead: 'Pesanan Anda diperkirakan', when: 'dikirim besok' }
    : null;
}
