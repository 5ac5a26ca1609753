import Note from '@/kit/text/Note';
import { SecondaryTextBold } from '@/theme';
import type { OrderShipment } from '@/types/order';
import { arrivalOf } from './arrival';

export default function ArrivalNote({ shipment }: { shipment: OrderShipment }) {
  const arrival = arrivalOf(shipment);
  if (!arrival) return null;
  // A date stays on one line.
  const when = arrival.when.replace(/(\d) | (?=\d)/g, '$1\u00a0');
  return (
    <Note>
      {arrival.lead} <SecondaryTextBold>{when}</SecondaryTextBold>
    </Note>
  );
}
