import type { CustomerAddress } from '@/types/address';
import type {
  EstimateLine,
  RefundEstimate,
  ReturnMethod,
  ReturnOrder,
  ReturnPhotoChange,
  ReturnPhotoUpload,
  ReturnReason,
  ReturnRequest,
  ReturnResult,
  ReturnStatus,
} from '@/types/returns';
import {
  type Callback,
  noFields,
  storeRecord,
  withCallback,
  withData,
  withErr,
} from './storeRecord';

const returnRefund = storeRecord(
  {
    fetching: false,
    data: null as ReturnOrder | null,
    err: null as string | null,
    /** The e-mail address of the last requested order. It is part of the return request. */
    customerEmail: '',
    fetchingAddress: false,
    address: null as CustomerAddress[] | null,
    errAddress: null as string | null,
    fetchingReason: false,
    reasons: null as ReturnReason[] | null,
    errReason: null as string | null,
    fetchingUploadImage: false,
    imageData: null as ReturnPhotoUpload | null,
    errUploadImage: null as string | null,
    fetchingReturnMethod: false,
    returnMethod: null as ReturnMethod[] | null,
    errReturnMethod: null as string | null,
    fetchingEstimation: false,
    estimationData: [] as RefundEstimate[] | null,
    errEstimation: null as string | null,
    fetchingResult: false,
    result: null as ReturnResult[] | null,
    errResult: null as string | null,
    fetchingStatusReturn: false,
    statusReturn: null as ReturnStatus[] | null,
    errStatusReturn: null as string | null,
    fetchingEditRefund: false,
    successEdit: false,
    errEditRefund: null as string | null,
  },
  (define) => ({
    orderDataRequest: define(
      (orderNo: string, email: string) => ({ orderNo, email }),
      (_, { email }) => ({ fetching: true, customerEmail: email, err: null }),
    ),
    orderDataSuccess: define(withData<ReturnOrder>, (_, { data }) => ({ fetching: false, data })),
    orderDataFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),

    userAddressRequest: define((customerToken: string) => ({ customerToken }), {
      fetchingAddress: true,
      address: null,
    }),
    userAddressSuccess: define(withData<CustomerAddress[]>, (_, { data }) => ({
      fetchingAddress: false,
      address: data,
    })),
    userAddressFailure: define(withErr, (_, { err }) => ({
      fetchingAddress: false,
      errAddress: err,
    })),

    getReasonDataRequest: define(noFields, { fetchingReason: true, reasons: null }),
    getReasonDataSuccess: define(withData<ReturnReason[]>, (_, { data }) => ({
      fetchingReason: false,
      reasons: data,
    })),
    getReasonDataFailure: define(withErr, (_, { err }) => ({
      fetchingReason: false,
      errReason: err,
    })),

    returnMethodRequest: define(noFields, { fetchingReturnMethod: true, errReturnMethod: null }),
    returnMethodSuccess: define(withData<ReturnMethod[]>, (_, { data }) => ({
      fetchingReturnMethod: false,
      returnMethod: data,
    })),
    returnMethodFailure: define(withErr, (_, { err }) => ({
      fetchingReturnMethod: false,
      errReturnMethod: err,
    })),

    getEstimationRequest: define(withData<EstimateLine[]>, {
      fetchingEstimation: true,
      errEstimation: null,
    }),
    getEstimationSuccess: define(withData<RefundEstimate[]>, (_, { data }) => ({
      fetchingEstimation: false,
      estimationData: data,
    })),
    getEstimationFailure: define(withErr, (_, { err }) => ({
      fetchingEstimation: false,
      errEstimation: err,
    })),

    submitReturnRefundRequest: define(withCallback<ReturnRequest, ReturnResult[]>, {
      fetchingResult: true,
      errResult: null,
    }),
    submitReturnRefundSuccess: define(withData<ReturnResult[]>, (_, { data }) => ({
      fetchingResult: false,
      result: data,
    })),
    submitReturnRefundFailure: define(withErr, (_, { err }) => ({
      fetchingResult: false,
      errResult: err,
    })),

    editRefundRequest: define(withCallback<ReturnPhotoChange>, {
      fetchingEditRefund: true,
      errEditRefund: null,
    }),
    editRefundSuccess: define(noFields, { fetchingEditRefund: false, successEdit: true }),
    editRefundFailure: define(withErr, (_, { err }) => ({
      fetchingEditRefund: false,
      errEditRefund: err,
    })),

    resetResult: define(noFields, { result: null, errResult: null }),
    initReturnRefundData: define(noFields, { fetching: false, data: null, err: null }),
    initEstimationData: define(noFields, { estimationData: null, errEstimation: null }),

    // Offered to code added by a build: the app itself uses none of these.
    uploadImageRequest: define((image: string) => ({ image }), {
      fetchingUploadImage: true,
      errUploadImage: null,
    }),
    uploadImageSuccess: define(
      (imageData: ReturnPhotoUpload) => ({ imageData }),
      (_, { imageData }) => ({ fetchingUploadImage: false, imageData }),
    ),
    uploadImageFailure: define(withErr, (_, { err }) => ({
      fetchingUploadImage: false,
      errUploadImage: err,
    })),

    userStatusReturnRequest: define(
      (orderNo: string, email: string, callback?: Callback) => ({ orderNo, email, callback }),
      { fetchingStatusReturn: true, errStatusReturn: null },
    ),
    userStatusReturnSuccess: define(
      withData<{ return_refund?: ReturnStatus[] | null } | null>,
      (_, { data }) => ({
        fetchingStatusReturn: false,
        statusReturn: data?.return_refund?.length ? data.return_refund : null,
      }),
    ),
    userStatusReturnFailure: define(withErr, (_, { err }) => ({
      fetchingStatusReturn: false,
      errStatusReturn: err,
    })),

    initEditRefund: define(noFields, { errEditRefund: null, successEdit: false }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReturnRefundTypes } = returnRefund;
export default returnRefund.creators;
