import { isRefused } from '@/http/outcome';
import { foundIn, sendOnce } from '@/http/sendOnce';
import OrderActions from '@/store/order';
import type { OrderShipment } from '@/types/order';
import { changeOwnCart } from './ownCart';
import { baseListen, baseListenInOrder, write } from './workers';

const isUnderWay = (shipments: OrderShipment[] | undefined, invoice: string) =>
  shipments?.some(
    ({ invoice_no, shipment_status }) => invoice_no === invoice && shipment_status === 'picked',
  );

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
      ask: (api, { data }, { order }) =>
        sendOnce(
          ['received', data.invoice_no],
          () => api.confirmShipment(data),
          async () =>
            foundIn(
              await api.getOrder(order.data?.order_no ?? '', order.data?.customer.email ?? ''),
              (now) => (isUnderWay(now?.shipment, data.invoice_no) ? undefined : null),
            ),
        ),
      success: OrderActions.orderStatusUpdateSuccess,
      failure: OrderActions.orderStatusUpdateFailure,
    }),
    write(OrderActions.orderRecreateRequest, {
      ask: (api, { data }, { cart }) =>
        changeOwnCart(api, cart.data, ['repeat', data.reserved_order_no], (minicart_id) =>
          api.repeatOrder({ ...data, minicart_id }),
        ),
      success: () => OrderActions.orderRecreateSuccess(),
      failure: OrderActions.orderRecreateFailure,
    }),
  ]),
];
