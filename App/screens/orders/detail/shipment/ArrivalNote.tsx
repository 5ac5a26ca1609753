import Note from '@/kit/text/Note';
import { SecondaryTextBold } from '@/theme';
import type { OrderShipment } from '@/types/order';
import { arrivalOf } from './arrival';

export default function ArrivalNote({ shipment }: { shipment: OrderShipment }) {
  const arrival = arrivalOf(shipment);
  if (!arrival) return null;
  // Each date stays on one line.
  const when = arrival.when.replace(/(\d) ([a-z]+) (?=\d{4})/gi, '$1\u00a0$2\u00a0');
  return (
    <Note>
      {arrival.lead} <SecondaryTextBold>{when}</SecondaryTextBold>
    </Note>
  );
}
