import { sendAndCompare } from '@/http/sendAndCompare';
import { type Id, isSameId } from '@/types/readers';
import type { DealsType, MemberVoucher, OnlineVoucher } from '@/types/voucher';
import type { ApiClient } from './ApiClient';

/**
 * Claims a voucher of a deal. If the answer is lost, the wallet tells whether the voucher is there.
 */
export function claimDeal(api: ApiClient, id: Id, type: DealsType) {
  const claim = {
    change: ['claim', id, type],
    send: () => api.claimVoucherDeal({ voucher_deals_id: id, type }),
  };
  const count = (vouchers: (MemberVoucher | OnlineVoucher)[]) =>
    vouchers.filter(({ deals_data }) => isSameId(deals_data?.voucher_deals_id, id)).length;
  return type === 'online'
    ? sendAndCompare({
        ...claim,
        read: api.getOnlineVouchers,
        isMade: (now, before) => count(now.voucher_list) > count(before.voucher_list),
      })
    : sendAndCompare({
        ...claim,
        read: api.getMemberVouchers,
        isMade: (now, before) => count(now.arrvoucher) > count(before.arrvoucher),
      });
}
