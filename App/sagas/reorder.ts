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
    write(ReorderActions.confirmationRequest, { ask: (api, { data }) => api.confirmReorder(data) }),
    write(ReorderActions.confirmationDeliveryRequest, {
      ask: (api, { data }) => api.createReorderCart(data),
    }),
  ]),
];
