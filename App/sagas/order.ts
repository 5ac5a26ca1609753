import CartActions from '@/store/cart';
import OrderActions from '@/store/order';
import { keepCartId } from './cart';
import { baseListen, baseListenInOrder, write } from './workers';

export const orderWatchers = [
  baseListen(
    OrderActions.orderRequest,
    {
      ask: (api, { orderId, email, pageFrom }) => api.getOrder(orderId, email, pageFrom),
      success: OrderActions.orderSuccess,
      failure: OrderActions.orderFailure,
    },
    [OrderActions.orderInitHideDiv],
  ),
  baseListen(OrderActions.orderListRequest, {
    ask: (api, { data }) => api.getOrders(data?.pageFrom),
    success: OrderActions.orderListSuccess,
    failure: OrderActions.orderListFailure,
  }),
  baseListen(OrderActions.orderSearchRequest, {
    ask: (api, { data }) => api.searchOrders(data),
    success: OrderActions.orderSearchSuccess,
    failure: OrderActions.orderSearchFailure,
  }),
  baseListenInOrder([
    write(OrderActions.orderStatusUpdateRequest, {
      ask: (api, { data }) => api.confirmShipment(data),
    }),
    // The order's items are in the cart now.
    write(OrderActions.orderRecreateRequest, {
      ask: async (api, { data }) => keepCartId(await api.repeatOrder(data)),
      success: () => CartActions.cartServer(),
    }),
  ]),
];
