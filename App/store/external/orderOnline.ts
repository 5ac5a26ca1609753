import type { OnlineOrder, OnlineOrderSummary } from '@/types/order';
import type { Id } from '@/types/readers';
import { noFields, storeRecord, withData, withErr } from '../storeRecord';

const fetchingState = { fetching: true, success: false };
const successState = { fetching: false, success: true };
const failureState = { fetching: false, success: false };
const noList = { orderOnlineList: null, orderOnlineCount: null };

/** The app's screens read `order`, which the same actions fill. */
const orderOnline = storeRecord(
  {
    fetching: false,
    success: false,
    data: null as OnlineOrder | null,
    err: null as string | null,
    /** One page of the customer's orders; the count is that of all pages. */
    orderOnlineList: null as OnlineOrderSummary[] | null,
    orderOnlineCount: null as number | null,
    orderOnlineListErr: null as string | null,
  },
  (define) => ({
    // These three actions also change the record order, whose saga serves them.
    orderRequest: define((orderId: string, email: string) => ({ orderId, email }), {
      ...fetchingState,
      err: null,
    }),
    orderSuccess: define(withData<OnlineOrder>, (_, { data }) => ({
      ...successState,
      data,
      err: null,
    })),
    orderFailure: define(withErr, (_, { err }) => ({ ...failureState, data: null, err })),

    orderOnlineListRequest: define((page: number, customerId: Id) => ({ page, customerId }), {
      ...fetchingState,
      ...noList,
      orderOnlineListErr: null,
    }),
    orderOnlineListSuccess: define(
      (payload: OnlineOrderSummary[], count: number) => ({ payload, count }),
      (_, { payload, count }) => ({
        ...successState,
        orderOnlineList: payload,
        orderOnlineCount: count,
        orderOnlineListErr: null,
      }),
    ),
    orderOnlineListFailure: define(withErr, (_, { err }) => ({
      ...failureState,
      ...noList,
      orderOnlineListErr: err,
    })),

    orderOnlineInit: define(noFields, { ...failureState, ...noList, orderOnlineListErr: null }),
    orderOnlineInitHideDiv: define(noFields, { ...failureState, data: null, err: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: OrderOnlineTypes } = orderOnline;
export default orderOnline.creators;
