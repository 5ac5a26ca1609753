import type { OnlineOrder, OnlineOrderSummary } from '@/types/order';
import type { Id } from '@/types/readers';
import { none, storeRecord, withData, withErr } from '../storeRecord';

const requested = { fetching: true, success: false };
const succeeded = { fetching: false, success: true };
const failed = { fetching: false, success: false };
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
      ...requested,
      err: null,
    }),
    orderSuccess: define(withData<OnlineOrder>, (_, { data }) => ({
      ...succeeded,
      data,
      err: null,
    })),
    orderFailure: define(withErr, (_, { err }) => ({ ...failed, data: null, err })),

    orderOnlineListRequest: define((page: number, customerId: Id) => ({ page, customerId }), {
      ...requested,
      ...noList,
      orderOnlineListErr: null,
    }),
    orderOnlineListSuccess: define(
      (payload: OnlineOrderSummary[], count: number) => ({ payload, count }),
      (_, { payload, count }) => ({
        ...succeeded,
        orderOnlineList: payload,
        orderOnlineCount: count,
        orderOnlineListErr: null,
      }),
    ),
    orderOnlineListFailure: define(withErr, (_, { err }) => ({
      ...failed,
      ...noList,
      orderOnlineListErr: err,
    })),

    orderOnlineInit: define(none, { ...failed, ...noList, orderOnlineListErr: null }),
    orderOnlineInitHideDiv: define(none, { ...failed, data: null, err: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: OrderOnlineTypes } = orderOnline;
export default orderOnline.creators;
