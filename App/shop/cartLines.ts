import { compareTexts } from '@/basics/lists';
import type { Amount, Cart, CartItem, CartLine, LineChange } from '@/types/cart';
import { asItCame } from '@/types/readers';
import { MEMBERSHIP, UPGRADE } from './memberships';
import { reduction } from './prices';

/** Products that aren't goods, such as a membership: their quantity is fixed. */
const DIGITAL = [UPGRADE, MEMBERSHIP];

export const isBuyable = ({ status, max_qty = 0, is_error }: CartItem): boolean =>
  status === true && max_qty > 0 && !is_error;

/**
 * Not the opposite of `isBuyable`: a line with an error, or without these fields, may be neither.
 */
export const isUnavailable = ({ status, max_qty }: CartItem): boolean =>
  status === false || max_qty === 0;

export const isDigital = ({ sku }: Pick<CartItem, 'sku'>): boolean => DIGITAL.includes(sku);

export const isStamp = ({ digital_stamp }: CartItem): boolean =>
  Boolean(digital_stamp?.is_digital_stamp);

export const tickedOf = <Line extends CartItem>(lines: readonly Line[]): Line[] =>
  lines.filter(({ is_checked }) => is_checked === true);

/** The ticked lines, the newest first. */
export const tickedNewestFirst = <Line extends CartItem>(lines: readonly Line[]): Line[] =>
  tickedOf(lines).sort((one, other) => compareTexts(other.created_at ?? '', one.created_at ?? ''));

/** The ticked lines, the newest first, then the others in the back end's order. */
export const sortLines = <Line extends CartItem>(lines: readonly Line[]): Line[] => [
  ...tickedNewestFirst(lines),
  ...lines.filter(({ is_checked }) => is_checked === false),
];

/** Whole rupiah; null when the back end has sent no amount. */
export function wholeAmount(amount?: Amount | null): number | null {
  const value = amount === '' || amount == null ? Number.NaN : Number(amount);
  return Number.isFinite(value) ? Math.round(value) : null;
}

/** The service fee of a line; 0 for none. */
export const serviceFee = ({ prices }: CartItem): number =>
  Math.max(0, wholeAmount(prices?.handling_fee_adjust) ?? 0);

/** What one piece costs now (`selling`), and before a reduction (`former`). */
export function piecePriceOf({ prices }: Pick<CartItem, 'prices'>) {
  const normalPrice = wholeAmount(prices?.normal_price);
  const sellingPrice = wholeAmount(prices?.selling_price) ?? normalPrice;
  return { selling: sellingPrice, ...reduction(normalPrice ?? 0, sellingPrice ?? 0) };
}

const sumOfPieces = (line: CartItem): number =>
  (piecePriceOf(line).selling ?? 0) * Number(line.qty_ordered);

/** What the line costs: with three for the price of two, less than its pieces by themselves. */
const lineAmount = (line: CartItem): number => wholeAmount(line.row_total) ?? sumOfPieces(line);

/**
 * The line after a change that the back end hasn't answered yet. With another quantity, the back
 * end's total of the line isn't valid any more.
 */
export function changedLine<Line extends CartItem>(line: Line, change: Partial<CartItem>): Line {
  const newLine = { ...line, ...change };
  const isAsMany = Number(newLine.qty_ordered) === Number(line.qty_ordered);
  return isAsMany ? newLine : { ...newLine, row_total: undefined };
}

/** What the shopper is about to pay: the ticked lines that can be bought. */
export function totalOf(lines: readonly CartItem[]) {
  const boughtLines = tickedOf(lines).filter(isBuyable);
  const service = boughtLines.reduce((sum, line) => sum + serviceFee(line), 0);
  const unpricedLine = boughtLines.find((line) => piecePriceOf(line).selling === null);
  const scarceLine = boughtLines.find(
    ({ qty_ordered, max_qty = 0 }) => Number(qty_ordered) > max_qty,
  );
  return {
    count: boughtLines.length,
    service,
    total: boughtLines.reduce((sum, line) => sum + lineAmount(line), service),
    /** Why it can't be paid, in words for the shopper. */
    reason:
      (!boughtLines.length &&
        (lines.some(isBuyable)
          ? 'Pilih produk yang ingin Anda beli'
          : 'Belum ada produk yang dapat dibeli')) ||
      (unpricedLine && `Harga ${unpricedLine.name} belum tersedia`) ||
      (scarceLine && `Stok ${scarceLine.name} tinggal ${scarceLine.max_qty}`) ||
      null,
  };
}

/**
 * What the shopper agrees to: each line that is bought, at what price, and what is free with it.
 * The back end may name them in another order each time.
 */
export const billOf = (lines: readonly CartItem[]): string =>
  tickedOf(lines)
    .filter(isBuyable)
    .map((line) =>
      JSON.stringify([
        line.sku,
        Number(line.qty_ordered),
        lineAmount(line),
        serviceFee(line),
        line.free_items?.map(({ sku, qty_ordered }) => `${sku} ${qty_ordered}`).sort() ?? [],
      ]),
    )
    .sort()
    .join();

/** The back end's complaints about the whole cart, or about the ticked lines. */
export function complaintsOf(cart: Cart | null): string[] {
  const { message, data } = cart?.errors ?? {};
  const tickedSkus = tickedOf(cart?.items ?? []).map(({ sku }) => sku);
  const ofLines = data?.items?.filter(({ sku }) => tickedSkus.includes(sku)) ?? [];
  return [
    (data?.type === 'global' && message) || '',
    ...ofLines.map((complaint) => complaint.message),
  ].filter(Boolean);
}

/** The fields that name a line in a request: its SKU, and the stamps if it is paid with stamps. */
export const lineNameOf = ({ sku, digital_stamp }: CartItem) => ({
  sku,
  ...(digital_stamp?.is_digital_stamp && { digital_stamp: asItCame(digital_stamp) }),
});

/** Names a line, and only what the shopper has changed of it. */
export const changeOf = (
  line: CartItem,
  changedFields: { qty_ordered?: number; is_checked?: boolean },
): LineChange => ({ ...lineNameOf(line), ...changedFields });

export type LineName = Pick<CartItem, 'sku' | 'digital_stamp'>;

/** What is paid with stamps is a line of its own, beside an ordinary line of the same product. */
export const lineKey = ({ sku, digital_stamp }: LineName): string =>
  digital_stamp?.is_digital_stamp ? `${sku} stamp` : sku;

export const lineFor = <Line extends LineName>(lines: readonly Line[], name: LineName) =>
  lines.find((line) => lineKey(line) === lineKey(name));

/**
 * The back end takes whole lines only: untouched fields come from the cart. A line that has left
 * the cart meanwhile isn't put back by a tick.
 */
export const wholeLines = (changes: LineChange[], cart: Cart | null): CartLine[] =>
  changes.flatMap((change) => {
    const cartLine = lineFor(cart?.items ?? [], change);
    const {
      qty_ordered = cartLine && Number(cartLine.qty_ordered),
      is_checked = cartLine && cartLine.is_checked === true,
    } = change;
    if (qty_ordered === undefined || is_checked === undefined) return [];
    const line = { ...change, qty_ordered, is_checked };
    // Nobody needs a membership twice: the quantity of one in the cart is set, not added to.
    return cartLine && isDigital(line) ? { ...line, shipping: undefined } : line;
  });
