import { readRecord } from '@/library/readRecord';
import type { OrderPayment } from '@/types/order';

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : null);

/** The provider's page where a payment that was begun goes on. */
export const redirectUrl = ({ additional_data }: OrderPayment): string | null =>
  textOf(readRecord(additional_data)?.redirect_url);

/** The picture of the code that the shopper pays by. */
export function qrPicture({ additional_data }: OrderPayment): string | null {
  const actions = readRecord(additional_data)?.actions;
  return textOf(readRecord(Array.isArray(actions) ? actions[0] : null)?.url);
}
