import { momentOf } from '@/basics/backEndTime';
import type { Id } from '@/types/readers';
import type { ReturnStatus } from '@/types/returns';
import type { OnlineVoucher } from '@/types/voucher';
import type { SampleState } from '../state';
import type { Wallet } from '../stored';
import { daysAfter, timeText } from '../time';

const refundCode = ({ refund_no }: ReturnStatus) => `RFD-${refund_no}`;

const refundVoucher = (request: ReturnStatus): OnlineVoucher => ({
  voucher_code: refundCode(request),
  voucher_code_title: `Voucher Refund ${request.item.name}`,
  voucher_amount: request.subtotal + request.refund_shipping_default,
  voucher_type: 'Refund',
  voucher_category: 'mine',
  expired_date: timeText(daysAfter(new Date(momentOf(request.item.created_at)), 180)),
  snk: 'Voucher pengembalian dana. Dapat dipakai berbelanja atau dicairkan ke rekening Anda.',
  is_refundable: true,
  is_refunded: false,
  is_dc_voucher: false,
});

export function walletOf(state: SampleState, customerId: Id | null): Wallet {
  if (customerId === null) return { store: [], online: [] };
  state.wallets[customerId] ??= { store: [], online: [] };
  const wallet = state.wallets[customerId];
  // Adds vouchers for the returns that were refunded since the last call.
  for (const request of Object.values(state.returns)) {
    const isPaidOut = request.status === 'refunded' && request.customer_id === customerId;
    const code = refundCode(request);
    if (isPaidOut && !wallet.online.some(({ voucher_code }) => voucher_code === code))
      wallet.online.unshift(refundVoucher(request));
  }
  return wallet;
}
