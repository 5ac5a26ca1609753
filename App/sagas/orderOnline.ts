import OrderOnlineActions from '@/store/orderOnline';
import { baseListen, offered } from './workers';

export const orderOnlineWatchers = [
  baseListen(
    offered(OrderOnlineActions.orderOnlineListRequest),
    {
      ask: (api, { page, customerId }) => api.getOrderPage(page, customerId),
      success: ({ rows, count }) => OrderOnlineActions.orderOnlineListSuccess(rows, count),
      failure: OrderOnlineActions.orderOnlineListFailure,
    },
    [OrderOnlineActions.orderOnlineInit],
  ),
];
