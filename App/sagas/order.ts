import { isRefused } from '@/library/http/outcome';
import CartActions from '@/store/cart';
import OrderActions from '@/store/order';
import { keepCartId } from './cart';
import { baseListen, baseListenInOrder, write } from './workers';

export const orderWatchers = [
  baseListen(
    [OrderActions.orderRequest, OrderActions.orderServer],
    {
      ask: (api, request) =>
        api.getOrder(
          request.orderId,
          request.email,
          'pageFrom' in request ? request.pageFrom : undefined,
        ),
      success: OrderActions.orderSuccess,
      failure: (text, _, response) => OrderActions.orderFailure(text, isRefused(response)),
    },
    [OrderActions.orderInit, OrderActions.orderInitHideDiv],
  ),
  baseListen(
    OrderActions.orderListRequest,
    {
      ask: (api, { data }) => api.getOrders(data?.pageFrom),
      success: OrderActions.orderListSuccess,
      failure: OrderActions.orderListFailure,
    },
    [OrderActions.orderInit],
  ),
  baseListen(OrderActions.orderSearchRequest, {
    ask: (api, { data }) => api.searchOrders(data),
    success: OrderActions.orderSearchSuccess,
    failure: OrderActions.orderSearchFailure,
  }),
  baseListenInOrder([
    write(OrderActions.orderStatusUpdateRequest, {
      ask: (api, { data }) => api.confirmShipment(data),
      success: OrderActions.orderStatusUpdateSuccess,
      failure: OrderActions.orderStatusUpdateFailure,
    }),
    // The order's items are in the cart now.
    write(OrderActions.orderRecreateRequest, {
      ask: async (api, { data }) => keepCartId(await api.repeatOrder(data)),
      success: () => [OrderActions.orderRecreateSuccess(), CartActions.cartServer()],
      failure: OrderActions.orderRecreateFailure,
    }),
  ]),
];
