import { post } from '@/http/define';
import { needed, orNull, record, text } from '@/types/readers';
import {
  type ReorderChoice,
  ReorderChoiceAnswer,
  ReorderInvoice,
  type ReorderQuery,
} from '@/types/reorder';
import { guestsToo } from './options';

export const reorder = {
  getReorderInvoice: post(() => ReorderInvoice)<[invoice: ReorderQuery]>('/order/moved/invoice', {
    ...guestsToo,
    providesTags: ['orders'],
  }),
  confirmReorder: post(() => orNull(ReorderChoiceAnswer))<[choice: ReorderChoice]>(
    '/order/moved/choice',
    { ...guestsToo, invalidatesTags: ['orders'], invalidatesIfRefused: ['addresses', 'orders'] },
  ),
  createReorderCart: post(() => record({ cart_id: needed(text) }))<[invoice: ReorderQuery]>(
    '/order/moved/cart',
    { ...guestsToo, invalidatesTags: ['orders'] },
  ),
};
