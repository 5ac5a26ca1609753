import type { RefundEstimate, ReturnStatus } from '@/types/returns';

export type Refund = Pick<RefundEstimate, 'refund_product' | 'refund_shipping' | 'refund_voucher'>;

/** What the customer gets back in all. */
export const sumOf = ({ refund_product, refund_shipping, refund_voucher }: Refund) =>
  refund_product + refund_shipping + refund_voucher;

/** What comes back for a return that was sent, with every kind of voucher that was paid with. */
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
