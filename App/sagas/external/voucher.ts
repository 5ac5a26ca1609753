import VoucherActions from '@/store/voucher';
import { baseListen } from '../workers';

export const externalVoucherWatchers = [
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
];
