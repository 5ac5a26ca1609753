import { percentOf } from '@/shop/prices';
import type { Amount, CartItem } from '@/types/cart';

const amount = (value?: Amount) => Number(value) || 0;
export const normalOf = ({ prices }: CartItem) => amount(prices?.normal_price);
export const sellingOf = ({ prices }: CartItem) => amount(prices?.selling_price);

/**
 * How the selling price differs from the normal one, as analytics events report it: if it is
 * higher, `amount` is not the difference, but the selling price itself.
 */
export function checkPrice(normalPrice: number, sellingPrice: number) {
  const isChanged = normalPrice !== sellingPrice;
  return {
    bool: isChanged,
    amount: !isChanged ? 0 : normalPrice > sellingPrice ? normalPrice - sellingPrice : sellingPrice,
    percentage: percentOf(normalPrice - sellingPrice, normalPrice),
  };
}

/** The values that several records have for one property. */
export const listOf = <Row extends object, Key extends keyof Row>(rows: Row[], key: Key) =>
  rows.map((row) => row[key]);

export const listsOf = <Row extends object, Key extends keyof Row>(rows: Row[], keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, listOf(rows, key)]));
