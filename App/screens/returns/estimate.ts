import type { RefundEstimate } from '@/types/returns';

export type Refund = Pick<RefundEstimate, 'refund_product' | 'refund_shipping' | 'refund_voucher'>;

/** What the customer gets back in all. */
export const sumOf = ({ refund_product, refund_shipping, refund_voucher }: Refund) =>
  refund_product + refund_shipping + refund_voucher;
