import { isBuyOneGetOne } from '@/components/productCard/facts';
import type { MaxStock } from '@/types/availability';
import type { ProductVariant } from '@/types/product';

export interface Wish {
  qty: number;
  /** The shopper wanted more than the stock, so `qty` is the stock. */
  errorQty: boolean;
}

/** The largest quantity that can be chosen. It is infinite while the stock isn't known. */
export function capOf(maxStock?: number | MaxStock | null): number {
  const cap = typeof maxStock === 'object' ? maxStock?.max_stock : maxStock;
  return cap ?? Number.POSITIVE_INFINITY;
}

const bounded = (wished: number, cap: number): Wish => {
  const qty = Math.max(1, Math.min(wished, cap));
  return { qty, errorQty: wished > cap };
};

/** With "Buy 1 Get 1" only half of the stock can be ordered: the other half is free. */
export function plusOne(
  quantity: number,
  cap: number,
  variant?: Partial<ProductVariant> | null,
): Wish {
  return bounded(quantity + 1, isBuyOneGetOne(variant) ? Math.ceil(cap / 2) : cap);
}

/** What was typed; nothing when it is no whole number. */
export function typedQuantity(text: string, cap: number): Wish | null {
  if (text === '') return { qty: 1, errorQty: false };
  return /^\d+$/.test(text) ? bounded(Number(text), cap) : null;
}
