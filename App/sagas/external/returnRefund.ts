import ReturnRefundActions from '@/store/returnRefund';
import { baseListen, serveChange } from '../workers';

export const externalReturnRefundWatchers = [
  baseListen(ReturnRefundActions.userStatusReturnRequest, {
    ask: (api, { orderNo, email }) => api.getReturnStatus(orderNo, email),
    success: ReturnRefundActions.userStatusReturnSuccess,
    failure: ReturnRefundActions.userStatusReturnFailure,
  }),
  serveChange(ReturnRefundActions.uploadImageRequest, {
    ask: (api, { image }) => api.uploadReturnPhoto({ id: '', image }),
    success: ReturnRefundActions.uploadImageSuccess,
    failure: ReturnRefundActions.uploadImageFailure,
  }),
];
