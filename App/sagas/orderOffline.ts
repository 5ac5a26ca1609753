import { isRefused, successWith } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import OrderOfflineActions from '@/store/orderOffline';
import type { SatisfactionRate } from '@/types/receipt';
import type { ApiClient } from './ApiClient';
import { baseListen, serveChange } from './workers';

/**
 * No request reads a rating back, but the back end takes only one: once an answer was lost, the
 * same rating sent again is either taken or refused because the first one was.
 */
async function rateOnce(api: ApiClient, rate: SatisfactionRate) {
  const send = () => api.sendSatisfactionRate(rate);
  return sendOnce({
    names: [`rating ${rate.transaction_no}`],
    choice: rate,
    send,
    read: async () => {
      const secondResponse = await send();
      return isRefused(secondResponse) ? successWith(null) : secondResponse;
    },
    isMade: () => true,
    shownIn: 'riwayat belanja Anda',
  });
}

export const orderOfflineWatchers = [
  baseListen(
    OrderOfflineActions.digitalReceiptRequest,
    {
      ask: (api, { receiptNo }) => api.getDigitalReceipt(receiptNo),
      success: OrderOfflineActions.digitalReceiptSuccess,
      failure: OrderOfflineActions.digitalReceiptFailure,
    },
    [OrderOfflineActions.digitalReceiptInit],
  ),
  baseListen(
    OrderOfflineActions.deliveryListRequest,
    {
      ask: (api, { receiptNo }) => api.getDeliveries(receiptNo),
      success: OrderOfflineActions.deliveryListSuccess,
      failure: OrderOfflineActions.deliveryListFailure,
    },
    [OrderOfflineActions.deliveryListInit],
  ),
  baseListen(
    OrderOfflineActions.installationListRequest,
    {
      ask: (api, { receiptNo }) => api.getInstallations(receiptNo),
      success: OrderOfflineActions.installationListSuccess,
      failure: OrderOfflineActions.installationListFailure,
    },
    [OrderOfflineActions.installationListInit],
  ),
  baseListen(
    OrderOfflineActions.deliveryStatusRequest,
    {
      ask: (api, { noTrans, jobId, siteId }) => api.getDeliveryStatus(noTrans, jobId, siteId),
      success: OrderOfflineActions.deliveryStatusSuccess,
      failure: OrderOfflineActions.deliveryStatusFailure,
    },
    [OrderOfflineActions.deliveryStatusInit],
  ),
  baseListen(
    OrderOfflineActions.installationStatusRequest,
    {
      ask: (api, { noTrans, jobId }) => api.getInstallationStatus(noTrans, jobId),
      success: OrderOfflineActions.installationStatusSuccess,
      failure: OrderOfflineActions.installationStatusFailure,
    },
    [OrderOfflineActions.installationStatusInit],
  ),
  baseListen(
    OrderOfflineActions.installerLocationRequest,
    {
      ask: (api, { noTrans, jobId }) => api.getInstallerLocation(noTrans, jobId),
      success: OrderOfflineActions.installerLocationSuccess,
      failure: OrderOfflineActions.installerLocationFailure,
    },
    [OrderOfflineActions.installerLocationInit],
  ),
  baseListen(
    OrderOfflineActions.receiptListRequest,
    {
      ask: (api) => api.getReceiptNumbers(),
      success: OrderOfflineActions.receiptListSuccess,
      failure: OrderOfflineActions.receiptListFailure,
    },
    [OrderOfflineActions.receiptListInit],
  ),
  serveChange(OrderOfflineActions.setSatisfactionRateRequest, {
    ask: (api, { data }) => rateOnce(api, data),
    success: () => OrderOfflineActions.setSatisfactionRateSuccess(),
    failure: OrderOfflineActions.setSatisfactionRateFailure,
  }),
];
