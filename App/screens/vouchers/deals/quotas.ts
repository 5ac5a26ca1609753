import type { DealsType, VoucherDeal } from '@/types/voucher';

/** How many vouchers of a kind are left; below 0 when more were claimed than there were. */
export const vouchersLeftOf = (deal: VoucherDeal, type: DealsType): number =>
  type === 'online'
    ? deal.online_quota - deal.claimed_online_quota
    : deal.offline_quota - deal.claimed_offline_quota;

/** How many vouchers of a deal are left, and what percentage of all. */
export function remainder(deal: VoucherDeal) {
  const left =
    Math.max(0, vouchersLeftOf(deal, 'online')) + Math.max(0, vouchersLeftOf(deal, 'offline'));
  return { left, percent: deal.total_quota > 0 ? (100 * left) / deal.total_quota : 0 };
}
