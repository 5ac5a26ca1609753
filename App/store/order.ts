import type {
  OnlineOrder,
  OnlineOrderSummary,
  RepeatedOrder,
  ShipmentReceipt,
} from '@/types/order';
import {
  type Callback,
  noFields,
  storeRecord,
  withCallback,
  withData,
  withErr,
  withPayload,
} from './storeRecord';

const fetchingState = { fetching: true, success: false };
const successState = { fetching: false, success: true };
const failureState = { fetching: false, success: false };

const order = storeRecord(
  {
    /** Set by the detail, list and search requests and by the confirmation of a receipt. */
    fetching: false,
    success: false,
    data: null as OnlineOrder | null,
    /** The server's time when it sent the order. */
    answeredAt: 0,
    /** The number of the order that is being loaded. `data` may still hold another order. */
    loadingId: null as string | null,
    err: null as string | null,
    /** The back end has no such order, or none for this shopper. */
    isMissing: false,
    orderList: null as OnlineOrderSummary[] | null,
    orderListErr: null as string | null,
    orderSearched: null as OnlineOrderSummary[] | null,
    orderSearchedErr: null as string | null,
    /** The outcome of the last confirmation of a receipt, until the order is loaded again. */
    orderStatusUpdate: null as 'Success' | 'Failure' | null,
    orderStatusErr: null as string | null,
    fetchingRecreate: false,
    recreateSuccess: false,
    recreateErr: null as string | null,
  },
  (define) => ({
    // These three actions also change the record orderOnline.
    orderRequest: define(
      (orderId: string, email: string, pageFrom?: string) => ({ orderId, email, pageFrom }),
      (_, { orderId }) => ({
        ...fetchingState,
        loadingId: orderId,
        orderStatusUpdate: null,
        err: null,
        isMissing: false,
      }),
    ),
    orderSuccess: define(
      (data: OnlineOrder, answeredAt = 0) => ({ data, answeredAt }),
      (_, { data, answeredAt }) => ({
        ...successState,
        data,
        answeredAt,
        loadingId: null,
        err: null,
      }),
    ),
    orderFailure: define(
      (err: string, isMissing?: boolean) => ({ err, isMissing }),
      (_, { err, isMissing = false }) => ({
        ...failureState,
        data: null,
        loadingId: null,
        err,
        isMissing,
      }),
    ),
    orderServer: define((orderId: string, email: string) => ({ orderId, email })),

    orderListRequest: define(
      (data?: { pageFrom: string }, callback?: Callback) => ({ data, callback }),
      { ...fetchingState, orderList: null, orderListErr: null },
    ),
    orderListSuccess: define(withPayload<OnlineOrderSummary[]>, (_, { payload }) => ({
      ...successState,
      orderList: payload,
      orderListErr: null,
    })),
    orderListFailure: define(withErr, (_, { err }) => ({
      ...failureState,
      orderList: null,
      orderListErr: err,
    })),

    orderSearchRequest: define(withData<string>, {
      ...fetchingState,
      orderSearched: null,
      orderSearchedErr: null,
    }),
    orderSearchSuccess: define(withPayload<OnlineOrderSummary[]>, (_, { payload }) => ({
      ...successState,
      orderSearched: payload,
      orderSearchedErr: null,
    })),
    orderSearchFailure: define(withErr, (_, { err }) => ({
      ...failureState,
      orderSearched: null,
      orderSearchedErr: err,
    })),

    orderInit: define(noFields, {
      ...failureState,
      data: null,
      loadingId: null,
      err: null,
      orderList: null,
      orderListErr: null,
      fetchingRecreate: false,
      recreateSuccess: false,
      recreateErr: null,
    }),
    orderInitHideDiv: define(noFields, { ...failureState, data: null, loadingId: null, err: null }),

    orderStatusUpdateRequest: define(withCallback<ShipmentReceipt>, {
      ...fetchingState,
      orderStatusErr: null,
    }),
    orderStatusUpdateSuccess: define((payload?: unknown) => ({ payload }), {
      ...successState,
      orderStatusUpdate: 'Success',
      orderStatusErr: null,
    }),
    orderStatusUpdateFailure: define(withErr, (_, { err }) => ({
      ...failureState,
      orderStatusUpdate: 'Failure',
      orderStatusErr: err,
    })),

    orderRecreateRequest: define(withCallback<RepeatedOrder>, {
      fetchingRecreate: true,
      recreateSuccess: false,
      recreateErr: null,
    }),
    orderRecreateSuccess: define(noFields, {
      fetchingRecreate: false,
      recreateSuccess: true,
      recreateErr: null,
    }),
    orderRecreateFailure: define(withErr, (_, { err }) => ({
      fetchingRecreate: false,
      recreateSuccess: false,
      recreateErr: err,
    })),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: OrderTypes } = order;
export default order.creators;
