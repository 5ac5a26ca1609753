import { post } from '@/http/define';
import { needed, orNull, record, text } from '@/types/readers';
import {
  type ReorderChoice,
  ReorderConfirmation,
  ReorderInvoice,
  type ReorderQuery,
} from '@/types/reorder';
import { guestsToo } from './options';

export const reorder = {
  getReorderInvoice: post(() => ReorderInvoice)<[invoice: ReorderQuery]>('/order/moved/invoice', {
    ...guestsToo,
    shows: ['orders'],
  }),
  confirmReorder: post(() => orNull(ReorderConfirmation))<[choice: ReorderChoice]>(
    '/order/moved/choice',
    { ...guestsToo, changes: ['orders'], changedIfRefused: ['addresses', 'orders'] },
  ),
  createReorderCart: post(() => record({ cart_id: needed(text) }))<[invoice: ReorderQuery]>(
    '/order/moved/cart',
    { ...guestsToo, changes: ['orders'] },
  ),
};
