import type {
  OnlineOrder,
  OnlineOrderSummary,
  RepeatedOrder,
  ShipmentReceipt,
} from '@/types/order';
import {
  type Callback,
  createSlice,
  none,
  withCallback,
  withData,
  withErr,
  withPayload,
} from './slice';

const order = createSlice(
  {
    /** Shared by the detail, the list and the search. */
    fetching: false,
    data: null as OnlineOrder | null,
    /** The number of the order that is on its way; `data` may still hold another one. */
    asked: null as string | null,
    err: null as string | null,
    orderList: null as OnlineOrderSummary[] | null,
    orderListErr: null as string | null,
    orderSearched: null as OnlineOrderSummary[] | null,
    orderSearchedErr: null as string | null,
  },
  (define) => ({
    orderRequest: define(
      (orderId: string, email: string, pageFrom?: string) => ({ orderId, email, pageFrom }),
      (_, { orderId }) => ({ fetching: true, asked: orderId, err: null }),
    ),
    orderSuccess: define(withData<OnlineOrder>, (_, { data }) => ({
      fetching: false,
      data,
      asked: null,
      err: null,
    })),
    orderFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      data: null,
      asked: null,
      err,
    })),

    orderListRequest: define(
      (data?: { pageFrom: string }, callback?: Callback) => ({ data, callback }),
      { fetching: true, orderList: null, orderListErr: null },
    ),
    orderListSuccess: define(withPayload<OnlineOrderSummary[]>, (_, { payload }) => ({
      fetching: false,
      orderList: payload,
      orderListErr: null,
    })),
    orderListFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      orderList: null,
      orderListErr: err,
    })),

    orderSearchRequest: define(withData<string>, {
      fetching: true,
      orderSearched: null,
      orderSearchedErr: null,
    }),
    orderSearchSuccess: define(withPayload<OnlineOrderSummary[]>, (_, { payload }) => ({
      fetching: false,
      orderSearched: payload,
      orderSearchedErr: null,
    })),
    orderSearchFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      orderSearched: null,
      orderSearchedErr: err,
    })),

    orderInitHideDiv: define(none, { fetching: false, data: null, asked: null, err: null }),

    /** Tells that a parcel has come. */
    orderStatusUpdateRequest: define(withCallback<ShipmentReceipt>),
    /** Puts the order's products into the cart again. */
    orderRecreateRequest: define(withCallback<RepeatedOrder>),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: OrderTypes } = order;
export default order.creators;
