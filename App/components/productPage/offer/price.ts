import { discountOf, isReduced, sellingPrice } from '@/components/productCard/facts';
import type { ProductVariant } from '@/types/product';

export interface PriceView {
  now: number;
  /** What it cost before, struck through. */
  before?: number;
  /** What everybody pays, next to a price for some members. */
  others?: number;
  /** In whole percent. */
  discount: number;
}

/** The amounts to show; nothing while the price isn't known. */
export function priceView(
  variant: Partial<ProductVariant> | null,
  memberPrice?: number,
): PriceView | null {
  const price = variant?.prices?.[0];
  if (!(price && price.price > 0)) return null;
  const selling = sellingPrice(price);
  const others = isReduced(price) ? selling : undefined;
  const before = memberPrice || isReduced(price) ? price.price : undefined;
  return {
    before,
    discount: discountOf(price),
    ...(memberPrice ? { now: memberPrice, others } : { now: selling }),
  };
}
