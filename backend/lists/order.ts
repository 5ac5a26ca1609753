import { reduction } from '@/shop/prices';
import type { Product } from '@/types/product';

/** What the shopper pays for the first variant. */
export function sellingPrice({ variants }: Product): number {
  const { price = 0, special_price = 0 } = variants[0]?.prices[0] ?? {};
  return special_price || price;
}

/** In percent. */
export function discountOf({ variants }: Product): number {
  const { price = 0, special_price = 0 } = variants[0]?.prices[0] ?? {};
  return reduction(price, special_price || price).discount;
}

const rating = ({ review }: Product) => review?.UVR?.rating ?? 0;
const reviews = ({ review }: Product) => review?.UVR?.total ?? 0;
const articleNumber = ({ variants }: Product) => Number(variants[0]?.sku);

const ascending = (measure: (product: Product) => number) => (one: Product, other: Product) =>
  measure(one) - measure(other);
const descending = (measure: (product: Product) => number) => (one: Product, other: Product) =>
  measure(other) - measure(one);

/** The sort orders of product lists. Any other key keeps the order of the list. */
export const sortOrders: Record<string, (one: Product, other: Product) => number> = {
  lowestPrice: ascending(sellingPrice),
  highestPrice: descending(sellingPrice),
  newArrival: descending(articleNumber),
  highestDiscount: descending(discountOf),
  lowestDiscount: ascending(discountOf),
  alfabetAsc: (one, other) => one.name.localeCompare(other.name, 'id'),
  alfabetDesc: (one, other) => other.name.localeCompare(one.name, 'id'),
  highestReview: descending(reviews),
  highestRating: descending(rating),
};

export const sortProducts = (products: Product[], order: string): Product[] =>
  sortOrders[order] ? [...products].sort(sortOrders[order]) : products;
