import ReorderActions from '@/store/reorder';
import { baseListen, baseListenInOrder, write } from './workers';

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
  baseListenInOrder([
    write(ReorderActions.confirmationRequest, {
      ask: (api, { data }) => api.confirmReorder(data),
      success: (answer, { data }) => ReorderActions.confirmationSuccess(answer, data.invoice_no),
      failure: (text, { data }) => ReorderActions.confirmationFailure(text, data.invoice_no),
    }),
    write(ReorderActions.confirmationDeliveryRequest, {
      ask: (api, { data }) => api.createReorderCart(data),
      success: (answer, { data }) =>
        ReorderActions.confirmationDeliverySuccess(answer, data.invoice_no),
      failure: (text, { data }) =>
        ReorderActions.confirmationDeliveryFailure(text, data.invoice_no),
    }),
  ]),
];
