import type { ReorderInvoice } from '@/types/reorder';

const PAYMENT_AWAITED = 10;

/** The cart for the delivery of a moved order, as long as it is not paid. */
export const unpaidCart = ({ reorder_status, customer_confirmation, cart_id }: ReorderInvoice) =>
  reorder_status === 'customer_confirmation' && customer_confirmation === PAYMENT_AWAITED
    ? cart_id
    : undefined;
