import { retryIdempotent } from '@/http/retryIdempotent';
import ReturnRefundActions from '@/store/returnRefund';
import { submitReturn } from './submitReturn';
import { baseListen, serveChange } from './workers';

export const returnRefundWatchers = [
  baseListen(
    ReturnRefundActions.orderDataRequest,
    {
      ask: (api, { orderNo, email }) => api.getReturnOrder(orderNo, email),
      success: ReturnRefundActions.orderDataSuccess,
      failure: ReturnRefundActions.orderDataFailure,
      // A reopened wizard can't send without the order, and covers the button that loads it again.
      isRetried: true,
    },
    [ReturnRefundActions.initReturnRefundData],
  ),
  baseListen(ReturnRefundActions.userAddressRequest, {
    ask: (api, { customerToken }) => api.getReturnAddresses({ customer_token: customerToken }),
    success: ReturnRefundActions.userAddressSuccess,
    failure: ReturnRefundActions.userAddressFailure,
    // Without them, the form offers only a new address.
    isRetried: true,
  }),
  baseListen(ReturnRefundActions.getReasonDataRequest, {
    ask: (api) => api.getReturnReasons(),
    success: ReturnRefundActions.getReasonDataSuccess,
    failure: ReturnRefundActions.getReasonDataFailure,
  }),
  baseListen(ReturnRefundActions.returnMethodRequest, {
    ask: (api) => api.getReturnMethods(),
    success: ReturnRefundActions.returnMethodSuccess,
    failure: ReturnRefundActions.returnMethodFailure,
    isRetried: true,
  }),
  baseListen(ReturnRefundActions.getEstimationRequest, {
    ask: (api, { data }) => api.estimateReturn(data),
    success: ReturnRefundActions.getEstimationSuccess,
    failure: ReturnRefundActions.getEstimationFailure,
  }),
  serveChange(ReturnRefundActions.submitReturnRefundRequest, {
    ask: (api, { data }) => submitReturn(api, data),
    success: ReturnRefundActions.submitReturnRefundSuccess,
    failure: ReturnRefundActions.submitReturnRefundFailure,
  }),
  serveChange(ReturnRefundActions.editRefundRequest, {
    ask: (api, { data }) =>
      retryIdempotent(`return ${data.refund_no}`, () => api.changeReturnPhotos(data)),
    success: () => ReturnRefundActions.editRefundSuccess(),
    failure: ReturnRefundActions.editRefundFailure,
  }),
];
