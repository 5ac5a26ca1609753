import { formatDate, formatLLL } from '@/basics/format';
import { readRecord } from '@/basics/readRecord';
import { CarrierEntry, type OnlineOrder, type OrderShipment } from '@/types/order';
import { list, read } from '@/types/readers';

export interface TimelineEntry {
  /** The name of the carrier. The shop's own entries have none. */
  carrier?: string;
  date: string;
  text: string;
  /** Marked in green. */
  isLatest?: boolean;
}

const PLACED = 'Anda telah melakukan pemesanan dan menunggu konfirmasi pembayaran';
const ACCEPTED =
  'Terima kasih sudah berbelanja di Domvela! Pesanan Anda telah kami terima dan sedang dalam proses verifikasi. Kami akan mengirimkan update selanjutnya ke email Anda.';
const DELIVERED = 'Pesanan Anda telah diterima. Terima kasih sudah berbelanja di Domvela!';

const MONTHS = 'JanFebMarAprMayJunJulAugSepOctNovDec';

/** "Jan-05-2024 14:20:00" → "05-Jan-2024 14:20:00" */
const dayFirst = (date: string) => date.replace(/^([^-]*)-([^-]*)-/, '$2-$1-');

const sentDate = ({ manifest_date, cn_date }: CarrierEntry): string =>
  manifest_date || dayFirst(cn_date ?? '');

/** "05-Jan-2024 14:20:00" → "05 Januari 2024 14:20"; a date of any other form stays as it is. */
function manifestDate(text: string): string {
  const [, day, name = '', year, time] = /^(\d\d)-([A-Z][a-z]{2})-(\d{4}) (.+)$/.exec(text) ?? [];
  const monthOffset = MONTHS.indexOf(name);
  if (!day || monthOffset % 3) return text;
  const month = String(monthOffset / 3 + 1).padStart(2, '0');
  return formatDate(`${year}-${month}-${day} ${time}`, 'DD MMMM YYYY HH:mm');
}

const deliveryEntry = (date: string): TimelineEntry => ({ date, text: DELIVERED, isLatest: true });

function carrierEntries(manifest: CarrierEntry[], carrier: string): TimelineEntry[] {
  return manifest.flatMap((entry, index) => {
    const { cn_status, keterangan } = entry;
    const date = sentDate(entry);
    const carrierEntry: TimelineEntry = {
      carrier,
      date: manifestDate(date),
      text: [cn_status, keterangan].filter(Boolean).join(' '),
      isLatest: index === manifest.length - 1 && cn_status !== 'DELIVERED',
    };
    const hasArrived = cn_status === 'DELIVERED' || keterangan === 'Completed';
    return hasArrived ? [carrierEntry, deliveryEntry(date)] : [carrierEntry];
  });
}

/** What has happened to a shipment since it was ordered, the oldest first. */
export function timelineOf(
  { status, payment, updated_at }: Pick<OnlineOrder, 'status' | 'payment' | 'updated_at'>,
  { carrier, shipment_tracking }: Pick<OrderShipment, 'carrier' | 'shipment_tracking'>,
): TimelineEntry[] {
  const date = formatLLL(payment.created_at);
  const shopEntries: TimelineEntry[] = [{ date, text: PLACED }];
  if (!['pending', 'expire'].includes(status)) shopEntries.push({ date, text: ACCEPTED });

  const manifest = read(list(CarrierEntry), readRecord(shipment_tracking?.status)?.manifest);
  if (manifest)
    return [...shopEntries, ...carrierEntries(manifest, carrier?.carrier_name || '3PL')];
  return status === 'complete' && updated_at
    ? [...shopEntries, deliveryEntry(formatLLL(updated_at))]
    : shopEntries;
}
