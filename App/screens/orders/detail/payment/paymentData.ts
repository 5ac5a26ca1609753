import { readRecord } from '@/basics/readRecord';
import type { OrderPayment } from '@/types/order';

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : null);

/** The provider's page that continues a payment. */
export const redirectUrl = ({ additional_data }: OrderPayment): string | null =>
  textOf(readRecord(additional_data)?.redirect_url);

/** The address of the QR code that the shopper scans to pay. */
export function qrPicture({ additional_data }: OrderPayment): string | null {
  const actions = readRecord(additional_data)?.actions;
  return textOf(readRecord(Array.isArray(actions) ? actions[0] : null)?.url);
}
