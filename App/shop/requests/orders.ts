import { get, post } from '@/http/define';
import {
  OnlineOrder,
  OnlineOrderSummary,
  type OrderCancellation,
  type RepeatedOrder,
  type ShipmentReceipt,
} from '@/types/order';
import { type Id, list, nothing, number, orEmpty, record } from '@/types/readers';
import { guestsToo, signedIn } from './options';

export const orders = {
  getOrder: get(() => OnlineOrder)<[orderNo: string, email: string, pageFrom?: string]>(
    '/order/detail/:order_no?email&page_from',
    { ...guestsToo, providesTags: ['orders', 'returns'] },
  ),
  getOrders: get(() => list(OnlineOrderSummary))<[pageFrom?: string]>('/order/list?page_from', {
    ...signedIn,
    providesTags: ['orders'],
  }),
  searchOrders: get(() => list(OnlineOrderSummary))<[text: string]>('/order/search?keyword', {
    ...signedIn,
    providesTags: ['orders'],
  }),
  confirmShipment: post(() => nothing)<[receipt: ShipmentReceipt]>('/order/shipment-status', {
    ...guestsToo,
    invalidatesTags: ['orders', 'reviews'],
  }),
  repeatOrder: post(() => nothing)<[order: RepeatedOrder]>('/order/repeat', {
    ...guestsToo,
    invalidatesTags: ['cart'],
    invalidatesIfRefused: ['cart', 'orders'],
  }),
  cancelOrder: post(() => nothing)<[order: OrderCancellation]>('/order/cancel', {
    ...guestsToo,
    invalidatesTags: ['orders'],
  }),

  // Offered to code added by a build: the app itself uses none of these.
  getOrderPage: get(() => orEmpty(record({ rows: list(OnlineOrderSummary), count: number })))<
    [page: number, customerId: Id]
  >('/order/pages?page&customer_id', { ...signedIn, providesTags: ['orders'] }),
};
