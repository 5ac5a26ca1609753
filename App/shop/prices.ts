/** A share in whole percent, rounded down. Dividing first would make 28 of 29 percent. */
export const percentOf = (part: number, whole: number): number =>
  whole > 0 ? Math.floor((part * 100) / whole) : 0;

/**
 * The price before, and by how many percent it has fallen. `former` is null where the old price is
 * unknown, the same or lower: then nothing is struck through or called a discount.
 */
export function reduction(
  before: number,
  now: number,
): { former: number | null; discount: number } {
  const [normalPrice, sellingPrice] = [Math.round(before), Math.round(now)];
  return normalPrice > sellingPrice
    ? { former: normalPrice, discount: percentOf(normalPrice - sellingPrice, normalPrice) }
    : { former: null, discount: 0 };
}
