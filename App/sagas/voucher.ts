import { refusalWith } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import { PAID_OUT } from '@/shop/refund';
import { customerOf } from '@/store/customer';
import VoucherActions from '@/store/voucher';
import type { OnlineVouchers } from '@/types/customer';
import { isSameId } from '@/types/readers';
import type { OnlineVoucher } from '@/types/voucher';
import { getNewVoucher } from './newVoucher';
import { baseListen, serveChange } from './workers';

export const voucherWatchers = [
  baseListen(VoucherActions.userBankAccountRequest, {
    ask: (api) => api.getBankAccounts(),
    success: VoucherActions.userBankAccountSuccess,
    failure: VoucherActions.userBankAccountFailure,
  }),
  baseListen(VoucherActions.bankDataRequest, {
    ask: (api) => api.getBanks(),
    success: VoucherActions.bankDataSuccess,
    failure: VoucherActions.bankDataFailure,
  }),
  serveChange(VoucherActions.refundOtpRequest, {
    ask: (api, { data }) => api.sendRefundOtp(data),
    success: VoucherActions.refundOtpSuccess,
    failure: VoucherActions.refundOtpFailure,
  }),
  serveChange(VoucherActions.submitRefundRequest, {
    async ask(api, { data, isDcVoucher }) {
      const isPaidOut = ({ voucher_code, is_refunded }: OnlineVoucher) =>
        voucher_code === data.voucherCode && is_refunded;
      const response = await sendOnce<OnlineVouchers, unknown>({
        names: [`cash-out ${data.voucherCode}`],
        choice: data,
        send: () => api.cashOutVoucher({ ...data, isDcVoucher: Boolean(isDcVoucher) }),
        read: api.getOnlineVouchers,
        find: (wallet) => (wallet?.voucher_list.some(isPaidOut) ? PAID_OUT : undefined),
        isGrave: true,
        shownIn: 'voucher Anda',
      });
      // The wallet doesn't tell the account: another device may have chosen another one.
      return response.data?.data === PAID_OUT ? refusalWith(PAID_OUT) : response;
    },
    success: (answer) => VoucherActions.submitRefundSuccess(answer || true),
    failure: VoucherActions.submitRefundFailure,
  }),
  serveChange(VoucherActions.claimDealsRequest, {
    ask: (api, { id, dealsType: type }, state) =>
      getNewVoucher(api, {
        type,
        mayLackWallet: !customerOf(state)?.is_paid_member,
        names: [`deal ${id} ${type}`],
        choice: id,
        isWanted: ({ deal }) => isSameId(deal, id),
        send: () => api.claimVoucherDeal({ voucher_deals_id: id, type }),
        answerFor: () => null,
      }),
    success: VoucherActions.claimDealsSuccess,
    failure: VoucherActions.claimDealsFailure,
  }),
  serveChange(VoucherActions.addBankAccountRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: [`bank account ${data.bic} ${data.account_number}`],
        choice: data,
        send: () => api.addBankAccount(data),
        read: api.getBankAccounts,
        find: (accounts) =>
          accounts?.find(
            ({ bic, account_number }) => bic === data.bic && account_number === data.account_number,
          ),
        shownIn: 'daftar rekening Anda',
      }),
    success: VoucherActions.addBankAccountSuccess,
    failure: VoucherActions.addBankAccountFailure,
  }),
];
