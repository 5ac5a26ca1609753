import { isBuyOneGetOne } from '@/components/productCard/facts';
import type { MaxStock } from '@/types/availability';
import type { ProductVariant } from '@/types/product';

export interface CappedQuantity {
  qty: number;
  /** The shopper wanted more than the stock, so `qty` is the stock. */
  errorQty: boolean;
}

/** The largest quantity that can be chosen. It is infinite while the stock isn't known. */
export function largestQuantityOf(maxStock?: number | MaxStock | null): number {
  const cap = typeof maxStock === 'object' ? maxStock?.max_stock : maxStock;
  return cap ?? Number.POSITIVE_INFINITY;
}

const capQuantity = (wantedQty: number, cap: number): CappedQuantity => {
  const qty = Math.max(1, Math.min(wantedQty, cap));
  return { qty, errorQty: wantedQty > cap };
};

/** With "Buy 1 Get 1" only half of the stock can be ordered: the other half is free. */
export function plusOne(
  quantity: number,
  cap: number,
  variant?: Partial<ProductVariant> | null,
): CappedQuantity {
  return capQuantity(quantity + 1, isBuyOneGetOne(variant) ? Math.ceil(cap / 2) : cap);
}

/** The typed quantity, 1 for an empty text; null when the text isn't a whole number. */
export function typedQuantity(text: string, cap: number): CappedQuantity | null {
  if (text === '') return { qty: 1, errorQty: false };
  return /^\d+$/.test(text) ? capQuantity(Number(text), cap) : null;
}
