import { foundIn, sendOnce } from '@/http/sendOnce';
import VoucherActions from '@/store/voucher';
import { claimDeal } from './claimDeal';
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
  baseListen(VoucherActions.redeemVoucherListRequest, {
    ask: (api) => api.getRedeemableVouchers(),
    success: VoucherActions.redeemVoucherListSuccess,
    failure: VoucherActions.redeemVoucherListFailure,
  }),
  baseListen(
    VoucherActions.voucherDealsListRequest,
    {
      ask: (api, { page }) => api.getVoucherDeals(page),
      success: (page, { callback }) =>
        callback
          ? VoucherActions.paginationVoucherDealsListSuccess(page)
          : VoucherActions.voucherDealsListSuccess(page),
      failure: VoucherActions.voucherDealsListFailure,
    },
    [VoucherActions.initVoucherDeals],
  ),
  baseListen(
    VoucherActions.voucherDealsDetailRequest,
    {
      ask: (api, { id }) => api.getVoucherDeal(id),
      success: VoucherActions.voucherDealsDetailSuccess,
      failure: VoucherActions.voucherDealsDetailFailure,
    },
    [VoucherActions.initVoucherDealsDetail],
  ),
  baseListen(
    VoucherActions.offlineDealsStatusRequest,
    {
      ask: (api, { voucherCode }) => api.getDealUsage(voucherCode),
      success: VoucherActions.offlineDealsStatusSuccess,
      failure: VoucherActions.offlineDealsStatusFailure,
    },
    [VoucherActions.initOfflineDealsStatus],
  ),
  baseListenInOrder([
    write(VoucherActions.refundOtpRequest, {
      ask: (api, { data }) => api.sendRefundOtp(data),
      success: VoucherActions.refundOtpSuccess,
      failure: VoucherActions.refundOtpFailure,
    }),
    write(VoucherActions.submitRefundRequest, {
      ask: (api, { data, isDcVoucher }) =>
        sendOnce(
          ['cash-out', data.voucherCode],
          () => api.cashOutVoucher({ ...data, isDcVoucher: Boolean(isDcVoucher) }),
          async () =>
            foundIn(await api.getOnlineVouchers(), (wallet) =>
              wallet?.voucher_list.find(
                ({ voucher_code, is_refunded }) => voucher_code === data.voucherCode && is_refunded,
              ),
            ),
        ),
      success: (answer) => VoucherActions.submitRefundSuccess(answer || true),
      failure: VoucherActions.submitRefundFailure,
    }),
    write(VoucherActions.claimDealsRequest, {
      ask: (api, { id, dealsType }) => claimDeal(api, id, dealsType),
      success: VoucherActions.claimDealsSuccess,
      failure: VoucherActions.claimDealsFailure,
    }),
    write(VoucherActions.addBankAccountRequest, {
      ask: (api, { data }) =>
        sendOnce(
          ['bank account', data.bic, data.account_number],
          () => api.addBankAccount(data),
          async () =>
            foundIn(await api.getBankAccounts(), (accounts) =>
              accounts?.find(
                ({ bic, account_number }) =>
                  bic === data.bic && account_number === data.account_number,
              ),
            ),
        ),
      success: VoucherActions.addBankAccountSuccess,
      failure: VoucherActions.addBankAccountFailure,
    }),
  ]),
];
