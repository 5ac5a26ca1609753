import OrderOnlineActions from '@/store/orderOnline';
import { baseListen, dispatchedExternally } from './workers';

export const orderOnlineWatchers = [
  baseListen(
    dispatchedExternally(OrderOnlineActions.orderOnlineListRequest),
    {
      ask: (api, { page, customerId }) => api.getOrderPage(page, customerId),
      success: ({ rows, count }) => OrderOnlineActions.orderOnlineListSuccess(rows, count),
      failure: OrderOnlineActions.orderOnlineListFailure,
    },
    [OrderOnlineActions.orderOnlineInit],
  ),
];
