import { backEndTime, momentOf } from '@/basics/backEndTime';
import type { TimedVoucher } from '@/types/availability';

/** When an offer ends: at `endTime` of the day on which the back end sent it. */
export const endOfOffer = (endTime: string, sentAt: number): number =>
  momentOf(`${backEndTime(sentAt).format('YYYY-MM-DD')} ${endTime}`);

/** What a member pays, when the offer is one for special members. */
export function memberPriceOf(offer?: TimedVoucher | null): number | undefined {
  const { text = '', disc_price = 0 } = offer?.voucherPDP?.[0] ?? {};
  return text.toLowerCase().includes('specialmember') && disc_price > 0 ? disc_price : undefined;
}

/**
 * How much of the quota is left, in whole percent. At least `manipulate_value` uses are counted.
 */
export function percentLeft({ voucherPDP, voucherDetail }: TimedVoucher) {
  const { times_used, limit_used } = voucherDetail?.data ?? {};
  const limit = Number(limit_used) || 0;
  const timesUsed = Number(times_used) || 0;
  if (!limit) return { percent: 100, isGone: false };
  const timesCounted = Math.max(timesUsed, voucherPDP[0]?.manipulate_value ?? 0);
  const percent = Math.round(((limit - timesCounted) * 100) / limit);
  const isGone = timesUsed >= limit;
  return { percent: isGone ? 0 : Math.min(Math.max(percent, 1), 100), isGone };
}
