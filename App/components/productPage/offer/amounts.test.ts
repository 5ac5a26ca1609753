import { largestQuantityOf, plusOne, typedQuantity } from '@/components/cart/quantity/quantity';
import type { TimedVoucher } from '@/types/availability';
import { priceView } from './price';
import { memberPriceOf, percentLeft } from './timedVoucher';
import { percentUsed, quotaColour } from './voucherQuota';

const variantAt = (price: number, special_price = 0) => ({ prices: [{ price, special_price }] });

test.each([
  ['reduced', variantAt(200, 150), undefined, { now: 150, before: 200, discount: 25 }],
  ['hardly reduced', variantAt(1000, 995), undefined, { now: 995, before: 1000, discount: 0 }],
  ['rounded down', variantAt(999, 500), undefined, { now: 500, before: 999, discount: 49 }],
  ['that isn’t reduced', variantAt(200), undefined, { now: 200 }],
  ['"reduced" to the same', variantAt(200, 200), undefined, { now: 200 }],
  ['"reduced" to more', variantAt(200, 250), undefined, { now: 250 }],
  ['for members', variantAt(200), 120, { now: 120, before: 200 }],
  [
    'reduced, less for members',
    variantAt(200, 150),
    120,
    { now: 120, before: 200, others: 150, discount: 25 },
  ],
  ['unknown', { prices: [] }, 120, null],
  ['missing', variantAt(0), undefined, null],
])('a price %s', (_name, variant, member, expected) => {
  expect(priceView(variant, member)).toEqual(expected);
});

const offer = (text: string, disc_price: number, uses?: string, limit = '100', shownUses = 50) =>
  ({
    voucherPDP: [{ text, disc_price, end_time: '', manipulate_value: shownUses, voucher: '' }],
    voucherDetail: { data: { times_used: uses, limit_used: limit } },
  }) as TimedVoucher;

test('only an offer for special members with a price changes the price', () => {
  expect(memberPriceOf(offer('Harga SpecialMember', 120))).toBe(120);
  expect(memberPriceOf(offer('special member', 120))).toBeUndefined();
  expect(memberPriceOf(offer('specialmember', 0))).toBeUndefined();
  expect(memberPriceOf(null)).toBeUndefined();
});

test.each([
  ['30', '100', 50, 50, false],
  [undefined, '100', 50, 50, false],
  ['100', '100', 50, 0, true],
  ['996', '1000', 50, 1, false],
  ['0', '40', 50, 1, false],
  ['5', '0', 50, 100, false],
])(
  'of a timed voucher used %s of %s times, shown as %s, %s%% are left',
  (uses, limit, shownUses, percent, isGone) => {
    expect(percentLeft(offer('', 1, uses, limit, shownUses))).toEqual({ percent, isGone });
  },
);

test.each([
  [100, 95, 30, '#049372'],
  [100, 50, 50, '#F3E21D'],
  [8, 4, 50, '#F3E21D'],
  [100, 20, 80, '#F3251D'],
  [200, 143, 29, '#049372'],
  [100, -5, 105, '#f0f2f7'],
])('a voucher for %s with %s left looks %s%% used', (limit_used, usesLeft, percent, colour) => {
  const voucher = { voucher_code: '', limit_used, manipulate_value: limit_used === 100 ? 30 : 0 };
  expect(percentUsed(voucher, usesLeft)).toBe(percent);
  expect(quotaColour(percent)).toBe(colour);
  expect(percentUsed(voucher)).toBeNull();
});

const twoForOne = { label: 'Buy 1 Get 1' };

test.each([
  [4, 5, undefined, 5, false],
  [5, 5, undefined, 5, true],
  [2, 5, twoForOne, 3, false],
  [3, 5, twoForOne, 3, true],
  [7, largestQuantityOf({ max_qty: false }), undefined, 8, false],
])('one more than %s of %s (%#)', (quantity, cap, variant, qty, errorQty) => {
  expect(plusOne(quantity, cap, variant)).toEqual({ qty, errorQty });
});

test.each([
  ['', { qty: 1, errorQty: false }],
  ['0', { qty: 1, errorQty: false }],
  ['7', { qty: 7, errorQty: false }],
  ['12', { qty: 10, errorQty: true }],
  ['-3', null],
  ['1.5', null],
  ['2a', null],
])('"%s", typed where there are ten, becomes %j', (text, expected) => {
  expect(typedQuantity(text, 10)).toEqual(expected);
});
