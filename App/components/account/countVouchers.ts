import type { RootState } from '@/store/records';
import { checkExpiry } from './checkExpiry';

/** A store voucher is still shown for some days after it has expired. */
export const GRACE_DAYS = 7;

/** How many vouchers the customer's wallet shows. */
export function countVouchers({
  voucher,
  onlineVoucher,
}: Pick<RootState['user'], 'voucher' | 'onlineVoucher'>): number {
  const storeVouchers = 'arrvoucher' in voucher ? (voucher.arrvoucher ?? []) : [];
  const validVouchers = storeVouchers.filter(
    ({ expired_date }) => !checkExpiry(expired_date, GRACE_DAYS),
  );
  return validVouchers.length + (onlineVoucher?.voucher_list?.length ?? 0);
}
