import { entryOf } from '@/basics/entryOf';
import { lookFirst } from '@/http/lookFirst';
import { setPart } from '@/http/setValue';
import ReturnRefundActions from '@/store/returnRefund';
import { submitReturn } from './submitReturn';
import { baseListen, offered, serveChange } from './workers';

export const returnRefundWatchers = [
  baseListen(
    ReturnRefundActions.orderDataRequest,
    {
      ask: (api, { orderNo, email }) => api.getReturnOrder(orderNo, email),
      success: ReturnRefundActions.orderDataSuccess,
      failure: ReturnRefundActions.orderDataFailure,
    },
    [ReturnRefundActions.initReturnRefundData],
  ),
  baseListen(ReturnRefundActions.userAddressRequest, {
    ask: (api, { customerToken }) => api.getReturnAddresses({ customer_token: customerToken }),
    success: ReturnRefundActions.userAddressSuccess,
    failure: ReturnRefundActions.userAddressFailure,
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
  }),
  baseListen(ReturnRefundActions.getEstimationRequest, {
    ask: (api, { data }) => api.estimateReturn(data),
    success: ReturnRefundActions.getEstimationSuccess,
    failure: ReturnRefundActions.getEstimationFailure,
  }),
  baseListen(offered(ReturnRefundActions.userStatusReturnRequest), {
    ask: (api, { orderNo, email }) => api.getReturnStatus(orderNo, email),
    success: ReturnRefundActions.userStatusReturnSuccess,
    failure: ReturnRefundActions.userStatusReturnFailure,
  }),
  serveChange(offered(ReturnRefundActions.uploadImageRequest), {
    ask: (api, { image }) => api.uploadReturnPhoto({ id: '', image }),
    success: ReturnRefundActions.uploadImageSuccess,
    failure: ReturnRefundActions.uploadImageFailure,
  }),
  serveChange(ReturnRefundActions.submitReturnRefundRequest, {
    ask: (api, { data }, { returnRefund, returnHandler }) =>
      submitReturn(api, data, {
        customer_token: returnRefund.data?.customer_token ?? '',
        typed: returnHandler.typedAddress,
      }),
    success: ReturnRefundActions.submitReturnRefundSuccess,
    failure: ReturnRefundActions.submitReturnRefundFailure,
  }),
  serveChange(ReturnRefundActions.editRefundRequest, {
    ask: (api, { data: { order_no, customer_email, ...change } }) => {
      const { refund_no, item } = change;
      const photos = Object.fromEntries(item.images.map((photo) => [photo.priority, photo]));
      return setPart(`return ${refund_no}`, photos, (touched) =>
        lookFirst({
          read: () => api.getReturnStatus(order_no, customer_email),
          send: ({ return_refund }) => {
            const held = return_refund?.find((each) => each.refund_no === refund_no);
            const images = (held?.item ?? item).images.map(
              (photo) => entryOf(touched, photo.priority) ?? photo,
            );
            return api.changeReturnPhotos({ ...change, item: { ...item, images } });
          },
        }),
      );
    },
    success: () => ReturnRefundActions.editRefundSuccess(),
    failure: ReturnRefundActions.editRefundFailure,
  }),
];
