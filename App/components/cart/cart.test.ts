import {
  billOf,
  changeOf,
  isBuyable,
  isUnavailable,
  piecePriceOf,
  sortLines,
  totalOf,
  wholeAmount,
} from '@/shop/cartLines';
import type { Cart, CartItem, CartLine } from '@/types/cart';
import { cartChanges as changes, type ShownChange, shownLinesOf } from './cartChanges';
import { viewRecordsOf } from './reports/viewReports';

const line = (sku: string, fields: Partial<CartItem> = {}): CartItem => ({
  id: Number(sku),
  sku,
  name: `Kursi ${sku}`,
  qty_ordered: 1,
  is_checked: true,
  status: true,
  max_qty: 5,
  prices: { normal_price: 400, selling_price: 300 },
  ...fields,
});
const cartOf = (...items: CartItem[]): Cart => ({ minicart_id: 'mc-1', items, subtotal: 0 });
const skus = (lines: CartItem[]) => lines.map(({ sku }) => sku).join();

test('ticked lines come first, the newest on top; a line neither ticked nor unticked is hidden', () => {
  const lines = [
    line('1', { created_at: '2026-01-05 10:00:00' }),
    line('2', { created_at: '2026-01-05 12:00:00', is_checked: false }),
    line('3', { created_at: '2026-01-05 11:00:00' }),
    line('4', { is_checked: false }),
    line('5', { is_checked: undefined }),
  ];
  expect(skus(sortLines(lines))).toBe('3,1,2,4');
});

test.each([
  ['in stock', {}, [true, false]],
  ['out of stock', { max_qty: 0 }, [false, true]],
  ['no longer sold', { status: false }, [false, true]],
  ['with an error', { is_error: true }, [false, false]],
])('a line %s', (_title, fields, expected) => {
  const item = line('1', fields);
  expect([isBuyable(item), isUnavailable(item)]).toEqual(expected);
});

test.each([
  ['reduced', { normal_price: 400, selling_price: 300 }, 300, 400, 25],
  ['the same', { normal_price: '300', selling_price: 300 }, 300, null, 0],
  ['risen', { normal_price: 200, selling_price: 300 }, 300, null, 0],
  ['reduced by 29 percent', { normal_price: 100_000, selling_price: 71_000 }, 71_000, 100_000, 29],
  ['alone', { selling_price: '300' }, 300, null, 0],
  ['free', { normal_price: 400, selling_price: 0 }, 0, 400, 100],
  ['missing', {}, null, null, 0],
])('a price that is %s', (_title, prices, selling, former, discount) => {
  expect(piecePriceOf({ prices: prices as CartItem['prices'] })).toEqual({
    selling,
    former,
    discount,
  });
});

test.each([
  ['15000', 15000],
  [0, 0],
  ['', null],
  [null, null],
  ['tidak ada', null],
])('the amount %p is read as %p', (amount, expected) => {
  expect(wholeAmount(amount)).toBe(expected);
});

test('the total is that of the ticked lines that can be bought, with their service fees', () => {
  const fee = (handling_fee_adjust: number) => ({
    selling_price: 300,
    handling_fee_adjust,
  });
  const lines = [
    line('1', { qty_ordered: 2, prices: fee(50) }),
    // The last piece can be bought, too.
    line('2', { prices: fee(25), max_qty: 1 }),
    line('3', { is_checked: false }),
    line('4', { max_qty: 0 }),
  ];
  expect(totalOf(lines)).toEqual({ count: 2, service: 75, total: 975, reason: null });
});

test('three for the price of two cost what the back end says, until the quantity changes', () => {
  const cart = cartOf(line('1', { qty_ordered: 3, row_total: 600 }));
  const totalWith = (change: Omit<CartLine, 'sku'>) =>
    totalOf(shownLinesOf(cart, [{ lines: [{ sku: '1', ...change }] }])).total;
  expect(totalWith({ qty_ordered: 3, is_checked: true })).toBe(600);
  expect(totalWith({ qty_ordered: 4, is_checked: true })).toBe(1200);
});

test.each([
  ['nothing is ticked', [line('1', { is_checked: false })], 'Pilih produk yang ingin Anda beli'],
  ['all is sold out', [line('1', { max_qty: 0 })], 'Belum ada produk yang dapat dibeli'],
  [
    'a price is unknown',
    [line('1', { prices: {} as CartItem['prices'] })],
    'Harga Kursi 1 belum tersedia',
  ],
  ['there are fewer pieces', [line('1', { qty_ordered: 6 })], 'Stok Kursi 1 tinggal 5'],
])('nothing can be paid while %s', (_title, lines, reason) => {
  expect(totalOf(lines).reason).toBe(reason);
});

test.each<[string, Partial<CartItem>]>([
  ['another price', { prices: { normal_price: 400, selling_price: 310 } }],
  ['a service fee', { prices: { normal_price: 400, selling_price: 300, handling_fee_adjust: 25 } }],
  ['another quantity', { qty_ordered: 2, row_total: 300 }],
  ['something free', { free_items: [{ sku: '9', name: 'Bantal', qty_ordered: 1 }] }],
  ['another product', { sku: '2' }],
])('%s makes another bill, to which nobody has agreed yet', (_title, fields) => {
  expect(billOf([line('1', fields)])).not.toBe(billOf([line('1')]));
});

test('lines that come in another order make the same bill', () => {
  expect(billOf([line('2'), line('1')])).toBe(billOf([line('1'), line('2')]));
});

test('a product has two lines if stamps pay for some pieces; a change affects only one of them', () => {
  const digital_stamp = { is_digital_stamp: true, stamp_used: 10 };
  const cart = cartOf(line('1', { digital_stamp }), line('1', { qty_ordered: 2 }));
  const countsAfter = (change: ShownChange) =>
    shownLinesOf(cart, [change]).map(({ qty_ordered, isLeaving }) => (isLeaving ? 0 : qty_ordered));
  const stampChange = changeOf(line('1', { digital_stamp }), { qty_ordered: 4 });
  expect(countsAfter({ lines: [{ sku: '1', qty_ordered: 3 }] })).toEqual([1, 3]);
  expect(countsAfter({ lines: [stampChange] })).toEqual([4, 2]);
  expect(countsAfter({ lines: [{ sku: '1' }], isRemoval: true })).toEqual([1, 0]);
  expect(countsAfter({ lines: [{ sku: '1', digital_stamp }], isRemoval: true })).toEqual([0, 2]);
});

test('changes show at once, and a refused one is undone without affecting the others', () => {
  const before = cartOf(line('1'), line('2'));
  const shownLines = (cart: Cart) =>
    shownLinesOf(cart, changes.get()).map(
      ({ sku, qty_ordered, isLeaving }) => `${sku}:${qty_ordered}${isLeaving ? ' leaves' : ''}`,
    );
  const setQuantity = (qty_ordered: number) =>
    changes.begin({ lines: [{ sku: '1', qty_ordered }] }, before);

  const endSecond = setQuantity(2);
  const endThird = setQuantity(3);
  const endRemoval = changes.begin({ lines: [{ sku: '2' }], isRemoval: true }, before);
  expect(shownLines(before)).toEqual(['1:3', '2:1 leaves']);
  endSecond({ cart: before });
  endThird();
  expect(shownLines(before)).toEqual(['1:2', '2:1 leaves']);
  expect(changes.isWaiting()).toBe(true);
  endRemoval({ cart: before });
  expect(shownLines(before)).toEqual(['1:2']);
  // A product that is still being added doesn't count as waiting.
  changes.begin({ lines: [] }, before);
  expect(changes.isWaiting()).toBe(false);
  // The next cart from the back end replaces all accepted changes.
  expect(shownLines(cartOf(line('1', { qty_ordered: 4 }), line('2')))).toEqual(['1:4', '2:1']);
});

test('the analytics events of a visit to the cart include origin, promotion and delivery', () => {
  const fullLine = line('1', {
    qty_ordered: 3,
    utm_parameter: 'itm_source=search&itm_campaign=big%20sale&',
    marketing: { cart_rules: '%5B%7B%22name%22%3A%22Hemat%20%u2013%22%7D%5D' },
    courier_list: [{ courier_code: 'regular' }, { courier_code: 'instant' }],
    can_pickup: false,
    label: { NWK: 'Free Gift|||x' },
  });
  const brokenLine = line('2', {
    is_checked: false,
    utm_parameter: 'itm_source=search',
    marketing: { cart_rules: '%5Bbroken' },
    prices: { normal_price: 200, selling_price: 300 },
  });
  const { rows, bundle } = viewRecordsOf([fullLine, brokenLine]);
  expect(rows[0]).toMatchObject({
    'ITM Source': 'search',
    'ITM Campaign': 'big%2520sale',
    'Label Promo Marketing': 'Hemat –',
    'Promo Label': 'Free Gift',
    'Instant Delivery?': true,
    'Ownfleet?': false,
    'Pickup?': false,
    'Regular Delivery?': true,
    Subtotal: 900,
  });
  expect(rows[1]).toMatchObject({
    'ITM Source': 'cart',
    'ITM Campaign': 'hanging-cart',
    'Label Promo Marketing': '',
    'Discount Amount': 300,
    'Item Price Discount%': -50,
  });
  expect(bundle).toMatchObject({
    'Cart Amount': 200,
    'Item Total': 2,
    'Item ID': ['1', '2'],
  });
});
