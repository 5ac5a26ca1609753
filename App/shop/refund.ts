import { isSameId } from '@/types/readers';
import type { RefundEstimate, ReturnOrder, ReturnOrderItem, ReturnStatus } from '@/types/returns';

export type Refund = Pick<RefundEstimate, 'refund_product' | 'refund_shipping' | 'refund_voucher'>;

/** The whole amount that the customer gets back. */
export const sumOf = ({ refund_product, refund_shipping, refund_voucher }: Refund) =>
  refund_product + refund_shipping + refund_voucher;

/** The expected refund of a return request, including all kinds of vouchers. */
export const expectedRefund = (request: ReturnStatus): Refund => ({
  refund_product: request.subtotal,
  refund_shipping: request.refund_shipping_default,
  refund_voucher:
    request.registration_voucher_amount +
    request.redeem_voucher_amount +
    request.refund_voucher_amount +
    request.refund_voucher_bc_amount +
    request.paypoint_voucher_amount,
});

/** Whether no more pieces have gone back than when the shopper has chosen the products. */
export const isAsChosen = (products: ReturnOrderItem[], { invoices }: ReturnOrder): boolean => {
  const items = invoices.flatMap((invoice) => invoice.items);
  return products.every(({ sales_order_item_id, qty_refunded }) =>
    items.some(
      (item) =>
        isSameId(item.sales_order_item_id, sales_order_item_id) &&
        item.qty_refunded === qty_refunded,
    ),
  );
};

export const RETURNED_MEANWHILE =
  'Pengembalian produk ini sudah berubah sejak Anda memilihnya. Pilih kembali produk yang ingin Anda kembalikan.';

/** All that anybody knows of a voucher that was paid out elsewhere, or without an answer. */
export const PAID_OUT =
  'Voucher ini sudah dicairkan. Rekening tujuannya tercantum dalam email konfirmasi kami.';
