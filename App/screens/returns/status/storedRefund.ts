import { expectedRefund, type Refund } from '@/library/refund';
import type { EstimateLine, ReturnStatus, ReturnStatusItem } from '@/types/returns';

/** The part of a refund that its breakdown lists: of the vouchers, those of refunds and for points. */
export const listedRefund = (request: ReturnStatus): Refund => ({
  ...expectedRefund(request),
  refund_voucher: request.refund_voucher_amount + request.paypoint_voucher_amount,
});

/** The question for the estimate of a return that was sent: free items go back with what was bought. */
export const estimateLineOf = (item: ReturnStatusItem): EstimateLine => ({
  sales_order_item_id: item.sales_order_item_id,
  qty_refunded: item.qty_refunded,
  refund_reason_id: item.refund_reason_id,
  promo_items: item.promo_items.map(({ sales_order_item_id, qty_ordered }) => ({
    sales_order_item_id,
    qty_refunded: item.qty * qty_ordered,
  })),
});
