import OrderOnlineActions from '@/store/external/orderOnline';
import OrderOfflineActions from '@/store/orderOffline';
import { baseListen } from '../workers';

export const externalOrderWatchers = [
  baseListen(
    OrderOnlineActions.orderOnlineListRequest,
    {
      ask: (api, { page, customerId }) => api.getOrderPage(page, customerId),
      success: ({ rows, count }) => OrderOnlineActions.orderOnlineListSuccess(rows, count),
      failure: OrderOnlineActions.orderOnlineListFailure,
    },
    [OrderOnlineActions.orderOnlineInit],
  ),
  baseListen(
    [OrderOfflineActions.orderOfflineListRequest, OrderOfflineActions.orderOfflineServer],
    {
      ask: (api, request) => api.getStorePurchases('page' in request ? request.page : 1),
      success: ({ rows, count }) => OrderOfflineActions.orderOfflineListSuccess(rows, count),
      failure: OrderOfflineActions.orderOfflineListFailure,
    },
    [OrderOfflineActions.orderOfflineInit],
  ),
];
