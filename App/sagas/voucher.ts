import VoucherActions from '@/store/voucher';
import { baseListen, baseListenInOrder, write } from './workers';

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
  baseListenInOrder([
    write(VoucherActions.refundOtpRequest, {
      ask: (api, { data }) => api.sendRefundOtp(data),
    }),
    write(VoucherActions.submitRefundRequest, {
      ask: (api, { data, isDcVoucher }) =>
        api.cashOutVoucher({ ...data, isDcVoucher: Boolean(isDcVoucher) }),
    }),
    write(VoucherActions.addBankAccountRequest, {
      ask: (api, { data }) => api.addBankAccount(data),
    }),
  ]),
];
