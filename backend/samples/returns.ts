import type { ReturnStatus } from '@/types/returns';
import type { StoredOrder } from '../stored';
import { daysAfter, timeText } from '../time';

const STATUSES: ReturnStatus['status'][] = [
  'new',
  'approved',
  'ship_from_customer',
  'waiting_finance',
  'refunded',
  'rejected',
];

/** A return request in each status, one for each item of the order. */
export function sampleReturns(now: Date, order?: StoredOrder): Record<string, ReturnStatus> {
  const items = order?.shipment.flatMap(({ details }) => details) ?? [];
  return Object.fromEntries(
    STATUSES.flatMap((status, index) => {
      const item = items[index];
      if (!order || !item) return [];
      const refund_no = `RF26${String(index + 1).padStart(4, '0')}`;
      const request: ReturnStatus = {
        refund_no,
        order_no: order.order_no,
        customer_id: order.customer_id ?? 0,
        customer_email: order.customer.email,
        status,
        criteria_id: status === 'rejected' ? 2 : 0,
        refund_type: 'return_refund',
        subtotal: Number(item.selling_price),
        refund_shipping_default: 15_000,
        registration_voucher_amount: 0,
        redeem_voucher_amount: 0,
        refund_voucher_amount: 0,
        refund_voucher_bc_amount: 0,
        paypoint_voucher_amount: 0,
        item: {
          refund_item_id: 801 + index,
          sales_order_item_id: item.sales_order_item_id,
          name: item.name,
          created_at: timeText(daysAfter(now, -1 - index * 2)),
          qty: 1,
          qty_refunded: 1,
          refund_reason_id: 1,
          discount_step: 0,
          promo_items: [],
          images: [1, 2, 3].map((priority) => ({
            priority,
            image_key: `return-${index}-${priority}`,
            image_url: item.primary_image_url,
          })),
        },
      };
      return [[refund_no, request]];
    }),
  );
}
