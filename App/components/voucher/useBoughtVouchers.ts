import { entryOf } from '@/basics/entryOf';
import { readRecord } from '@/basics/readRecord';
import { useFlag } from '@/platform/featureFlags';
import type { Id } from '@/types/readers';

/** The shopping vouchers that points buy, as the service describes them. */
export function useBoughtVouchers() {
  const { images, voucherRedeemList } = readRecord(useFlag('voucherRedeemFlag')) ?? {};
  const pictures = readRecord(images) ?? {};
  const amounts: unknown[] = Array.isArray(voucherRedeemList) ? voucherRedeemList : [];
  return {
    pictureOf: (amount: Id) => {
      const picture = entryOf(pictures, amount);
      return typeof picture === 'string' ? picture : undefined;
    },
    isBought: (amount: Id) => amounts.includes(amount),
  };
}
