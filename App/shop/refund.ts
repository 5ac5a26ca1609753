import type { RefundEstimate, ReturnStatus } from '@/types/returns';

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

/** For a voucher that is paid out, though the app doesn't know to which account. */
export const PAID_OUT =
  'Voucher ini sudah dicairkan. Rekening tujuannya tercantum dalam email konfirmasi kami.';
