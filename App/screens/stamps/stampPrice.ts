import { reduction } from '@/shop/prices';
import type { StampExchangeProduct } from '@/types/membership';

/** What a product costs before and after the stamps have paid for a part of it, or for all. */
export function stampPrice({ price, discount }: StampExchangeProduct) {
  const now = Math.max(0, price - discount);
  return { now, ...reduction(price, now) };
}
