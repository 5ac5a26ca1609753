import { sellingPrice } from '@/components/productCard/facts';
import type { Product, ProductStock, ProductVariant } from '@/types/product';

/** The lowest price with free delivery around Jakarta, in rupiah. */
const FREE_FROM = 500_000;

/** Products in stock at these pickup points have free delivery in the area around Jakarta. */
const FREE_POINTS = ['', 'pickup_mall_a', 'pickup_mall_b', 'pickup_mall_c'];

/** The cities for each position in the configured list of categories. */
const CITIES = ['Surabaya', 'Bali', 'Medan', 'Makassar', 'Surabaya, Bandung'];

export const AROUND_JAKARTA = 'Jabodetabek';

interface Facts {
  activeVariant?: Partial<ProductVariant> | null;
  stock?: ProductStock | null;
  categories?: Product['categories'];
  /** The ids of the categories with free delivery to certain cities, separated by commas. */
  freeCategories: string;
}

/** The areas with free delivery for a product, as one text; empty when there are none. */
export function freeAreas({ activeVariant, stock, categories, freeCategories }: Facts) {
  if (!stock || stock.global_stock_qty === 0) return '';
  const freeIds = freeCategories.split(',');
  const matchingCategories = (categories ?? []).filter(
    ({ category_id }) => category_id && freeIds.includes(String(category_id)),
  );
  const cities = matchingCategories
    .map(({ category_id }) => CITIES[freeIds.indexOf(String(category_id))])
    .filter(Boolean)
    .join(', ');

  const [price] = activeVariant?.prices ?? [];
  const isNear = stock.location?.some(
    ({ pickup_code, qty }) => FREE_POINTS.includes(pickup_code) && Number(qty) > 0,
  );
  if (price && sellingPrice(price) >= FREE_FROM && isNear)
    return [AROUND_JAKARTA, cities].filter(Boolean).join(', ');
  return matchingCategories.some(({ is_in_stock }) => is_in_stock === 1) ? cities : '';
}

/** Whether this many pieces cost enough for free delivery. */
export function isWorthFreeDelivery(
  variant: Partial<ProductVariant> | null | undefined,
  quantity: number | string,
): boolean {
  const [price] = variant?.prices ?? [];
  return !!price && sellingPrice(price) * Number(quantity) >= FREE_FROM;
}
