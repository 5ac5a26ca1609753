import { post } from '@/http/define';
import { needed, orNull, record, text } from '@/types/readers';
import {
  type ReorderChoice,
  ReorderConfirmation,
  ReorderInvoice,
  type ReorderQuery,
} from '@/types/reorder';

export const reorder = {
  getReorderInvoice: post(() => ReorderInvoice)<[invoice: ReorderQuery]>('/order/moved/invoice', {
    shows: ['orders'],
  }),
  confirmReorder: post(() => orNull(ReorderConfirmation))<[choice: ReorderChoice]>(
    '/order/moved/choice',
    { changes: ['orders'] },
  ),
  createReorderCart: post(() => record({ cart_id: needed(text) }))<[invoice: ReorderQuery]>(
    '/order/moved/cart',
    {
      changes: ['orders'],
    },
  ),
};
