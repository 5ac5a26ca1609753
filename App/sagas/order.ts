import { monotonicNow, pause } from '@/basics/clock';
import { SETTLING_MS } from '@/http/lostAnswers';
import { isRefused } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import { serverTime } from '@/http/serverTime';
import { areSettled } from '@/http/tags';
import OrderActions from '@/store/order';
import type { OrderShipment } from '@/types/order';
import { addToCart } from './inCart';
import { baseListen, serveChange } from './workers';

const isUnderWay = (shipments: OrderShipment[] | undefined, invoice: string) =>
  shipments?.some(
    ({ invoice_no, shipment_status }) => invoice_no === invoice && shipment_status === 'picked',
  );

export const orderWatchers = [
  baseListen(
    [OrderActions.orderRequest, OrderActions.orderServer],
    {
      ask: async (api, request) => {
        const { orderId, email } = request;
        const pageFrom = 'pageFrom' in request ? request.pageFrom : undefined;
        const askedAt = monotonicNow();
        const response = await api.getOrder(orderId, email, pageFrom);
        if (!isRefused(response) || areSettled(['orders'], askedAt)) return response;
        // The back end may not know yet of an order that was just paid.
        await pause(SETTLING_MS);
        return api.getOrder(orderId, email, pageFrom);
      },
      success: (order, _, { headers }) => OrderActions.orderSuccess(order, serverTime(headers)),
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
  serveChange(OrderActions.orderStatusUpdateRequest, {
    ask: (api, { data }, { order }) =>
      sendOnce({
        names: [`received ${data.invoice_no}`],
        choice: data,
        send: () => api.confirmShipment(data),
        read: () => api.getOrder(order.data?.order_no ?? '', order.data?.customer.email ?? ''),
        isMade: (now) => now && !isUnderWay(now.shipment, data.invoice_no),
        shownIn: 'status pesanan Anda',
      }),
    success: OrderActions.orderStatusUpdateSuccess,
    failure: OrderActions.orderStatusUpdateFailure,
  }),
  serveChange(OrderActions.orderRecreateRequest, {
    ask: (api, { data }, { order }) =>
      addToCart(
        api,
        (order.data?.shipment ?? [])
          .flatMap(({ details }) => details)
          .filter(({ is_free_item }) => is_free_item === '0'),
        ({ id }) => api.repeatOrder({ ...data, minicart_id: id }),
        { choice: data.reserved_order_no },
      ),
    success: () => OrderActions.orderRecreateSuccess(),
    failure: OrderActions.orderRecreateFailure,
  }),
];
