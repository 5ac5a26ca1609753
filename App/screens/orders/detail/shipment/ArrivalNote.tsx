import Note from '@/kit/text/Note';
import { SecondaryTextBold } from '@/theme';
import type { OrderShipment } from '@/types/order';
import { arrivalOf } from './arrival';

export default function ArrivalNote({ shipment }: { shipment: OrderShipment }) {
  const arrival = arrivalOf(shipment);
  if (!arrival) return null;
  return (
    <Note>
      {arrival.lead} <SecondaryTextBold>{arrival.when}</SecondaryTextBold>
    </Note>
  );
}
