import { retryIdempotent } from '@/http/retryIdempotent';
import { sendOnce } from '@/http/sendOnce';
import { unpaidCart } from '@/shop/unpaidCart';
import ReorderActions from '@/store/reorder';
import type { OrderShipment } from '@/types/order';
import type { ReorderChoice, ReorderChoiceAnswer } from '@/types/reorder';
import { baseListen, serveChange } from './workers';

/** The answer that the choice would have had; undefined when the order shows no such choice. */
function confirmationOf(
  shipments: OrderShipment[] | undefined,
  { invoice_no, action }: ReorderChoice,
): ReorderChoiceAnswer | undefined {
  const move = shipments?.find((shipment) => shipment.invoice_no === invoice_no)?.reorder;
  const isCollected = move?.action === 'reorder';
  return move?.status === 'completed' && isCollected === (action === 'pickup')
    ? { new_order_no: move.new_order_no }
    : undefined;
}

export const reorderWatchers = [
  baseListen(
    ReorderActions.reorderInvoiceRequest,
    {
      ask: (api, { data }) => api.getReorderInvoice(data),
      success: ReorderActions.reorderInvoiceSuccess,
      failure: ReorderActions.reorderInvoiceFailure,
    },
    [ReorderActions.reorderInit],
  ),
  serveChange(ReorderActions.confirmationRequest, {
    ask: (api, { data }, { reorder }) => {
      const choose = () => api.confirmReorder(data);
      // Choosing "delivery" only names the address and asks what the delivery costs.
      if (data.action === 'delivery') return retryIdempotent(`moved ${data.invoice_no}`, choose);
      return sendOnce({
        names: [`moved ${data.invoice_no}`],
        choice: data,
        send: choose,
        read: () => api.getOrder(reorder.data?.order_no ?? data.invoice_no, data.email),
        find: (order) => confirmationOf(order?.shipment, data),
        isGrave: true,
        shownIn: 'status pesanan Anda',
      });
    },
    success: (answer, { data }) => ReorderActions.confirmationSuccess(answer, data.invoice_no),
    failure: (text, { data }) => ReorderActions.confirmationFailure(text, data.invoice_no),
  }),
  serveChange(ReorderActions.confirmationDeliveryRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: [`moved ${data.invoice_no}`],
        choice: data,
        send: () => api.createReorderCart(data),
        read: () => api.getReorderInvoice(data),
        find: (invoice) => {
          const cart_id = invoice && unpaidCart(invoice);
          return cart_id ? { cart_id } : undefined;
        },
        shownIn: 'status pesanan Anda',
      }),
    success: (answer, { data }) =>
      ReorderActions.confirmationDeliverySuccess(answer, data.invoice_no),
    failure: (text, { data }) => ReorderActions.confirmationDeliveryFailure(text, data.invoice_no),
  }),
];
