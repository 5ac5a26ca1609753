import { expectedRefund, type Refund } from '@/shop/refund';
import type { EstimateLine, ReturnStatus, ReturnStatusItem } from '@/types/returns';

/** The refund as the details list it: only vouchers from refunds and from points are counted. */
export const listedRefund = (request: ReturnStatus): Refund => ({
  ...expectedRefund(request),
  refund_voucher: request.refund_voucher_amount + request.paypoint_voucher_amount,
});

/** The line of a sent return for the estimate request. */
export const estimateLineOf = (item: ReturnStatusItem): EstimateLine => ({
  sales_order_item_id: item.sales_order_item_id,
  qty_refunded: item.qty_refunded,
  refund_reason_id: item.refund_reason_id,
  promo_items: item.promo_items.map(({ sales_order_item_id, qty_ordered }) => ({
    sales_order_item_id,
    qty_refunded: item.qty * qty_ordered,
  })),
});
