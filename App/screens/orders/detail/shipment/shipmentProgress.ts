import { entryOf } from '@/basics/entryOf';
import type { Progress, ProgressStep } from '@/kit/progress/ProgressSteps';
import type { OrderShipment } from '@/types/order';
import { hasMoved, isExpiredOrCanceled, isPickup, isUnpaid } from './facts';

const steps: ProgressStep[] = [
  {
    label: 'Pesanan Telah Dikonfirmasi',
    picture: require('@/assets/images/icon/order_list_result.webp'),
  },
  {
    label: 'Pembayaran Diterima',
    picture: require('@/assets/images/icon/payment_accepted_result.webp'),
  },
  { label: 'Barang Sedang Dikemas', picture: require('@/assets/images/icon/packed_result.webp') },
  { label: 'Pesanan Telah Dikirim', picture: require('@/assets/images/icon/sending_result.webp') },
  {
    label: 'Pesanan Telah Sampai',
    picture: require('@/assets/images/icon/order_delivered_result.webp'),
  },
];

const reachedSteps: Record<string, number> = {
  new: 1,
  processing: 2,
  standby: 2,
  stand_by: 2,
  hold: 2,
  ready_to_pickup: 2,
  picked: 3,
  shipped: 3,
  received: 4,
};

const relabelStep = (index: number, label: string) =>
  steps.map((step, stepIndex) => (stepIndex === index ? { ...step, label } : step));

/** The steps of a shipment, and the index of the one that it has reached. */
export function shipmentProgress(shipment: OrderShipment, orderStatus: string): Progress {
  const status = isExpiredOrCanceled(orderStatus)
    ? 'canceled'
    : (shipment.shipment_status ?? 'pending');
  if (isUnpaid(orderStatus)) return { steps, current: 0 };
  if (status === 'canceled' && hasMoved(shipment))
    return { steps: relabelStep(0, 'Pesanan Direorder'), current: 0 };
  if (status === 'ready_to_pickup' && isPickup(shipment))
    return { steps: relabelStep(3, 'Siap Diambil'), current: 3 };
  return { steps, current: entryOf(reachedSteps, status) ?? 0 };
}
