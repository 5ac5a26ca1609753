import { entryOf } from '@/basics/entryOf';
import { readRecord } from '@/basics/readRecord';
import { useFlag } from '@/platform/featureFlags';
import type { Id } from '@/types/readers';

/** The vouchers that customers can buy with points, as the flag service describes them. */
export function usePointVouchers() {
  const { images, voucherRedeemList } = readRecord(useFlag('voucherRedeemFlag')) ?? {};
  const pictures = readRecord(images) ?? {};
  const amounts: unknown[] = Array.isArray(voucherRedeemList) ? voucherRedeemList : [];
  return {
    pictureOf: (amount: Id) => {
      const picture = entryOf(pictures, amount);
      return typeof picture === 'string' ? picture : undefined;
    },
    isForPoints: (amount: Id) => amounts.includes(amount),
  };
}
