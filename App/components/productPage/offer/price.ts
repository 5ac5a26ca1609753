import { sellingPrice } from '@/components/productCard/facts';
import { reduction } from '@/shop/prices';
import type { ProductVariant } from '@/types/product';

interface PriceView {
  /** The price for members, if there is one, else the price for everybody. */
  now: number;
  /** What it cost before, struck through. */
  before?: number;
  /** What everybody pays, next to a price for some members. */
  others?: number;
  /** In whole percent, where everybody pays less than before. */
  discount?: number;
}

/** The amounts to show; nothing while the price isn't known. */
export function priceView(
  variant: Partial<ProductVariant> | null,
  memberPrice?: number,
): PriceView | null {
  const price = variant?.prices?.[0];
  if (!(price && price.price > 0)) return null;
  const publicPrice = sellingPrice(price);
  const now = memberPrice || publicPrice;
  const { former, discount } = reduction(price.price, publicPrice);
  return {
    now,
    before: reduction(price.price, now).former ?? undefined,
    others: memberPrice && former ? publicPrice : undefined,
    discount: former === null ? undefined : discount,
  };
}
