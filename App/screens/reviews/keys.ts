import type { ReviewableProduct, ReviewGroup } from '@/types/review';

export const purchaseKey = ({ invoice_no, sku, product_name }: ReviewableProduct) =>
  [invoice_no, sku, product_name].join();

/** A group may come without an id, so its store, its invoice and its products identify it. */
export const groupKey = ({ store_name, review_service, review_products }: ReviewGroup) =>
  [store_name, review_service?.invoice_no, ...review_products.map(purchaseKey)].join();
