import { readRecord } from '@/library/readRecord';
import { useFlag } from '@/platform/featureFlags';

/** The shopping vouchers that points buy, as the service describes them. */
export function useBoughtVouchers() {
  const { images, voucherRedeemList } = readRecord(useFlag('voucherRedeemFlag')) ?? {};
  const pictures = readRecord(images) ?? {};
  const amounts: unknown[] = Array.isArray(voucherRedeemList) ? voucherRedeemList : [];
  return {
    pictureOf: (amount: number) => {
      const picture = pictures[amount];
      return typeof picture === 'string' ? picture : undefined;
    },
    isBought: (amount: number) => amounts.includes(amount),
  };
}
