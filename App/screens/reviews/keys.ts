import type { ReviewableProduct, ReviewGroup } from '@/types/review';

export const purchaseKey = ({ invoice_no, sku, product_name }: ReviewableProduct) =>
  [invoice_no, sku, product_name].join();

/** A shipment is known by what was in it. */
export const groupKey = ({ store_name, review_products }: ReviewGroup) =>
  [store_name, ...review_products.map(purchaseKey)].join();
