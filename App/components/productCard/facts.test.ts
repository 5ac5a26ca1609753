import type { ProductListItem, ProductVariant } from '@/types/product';
import type { TrackedHit } from '@/types/search';
import { deliveryBadge, discountOf, looksAvailable, stockText } from './facts';

const item = (variant: Partial<ProductVariant>, is_in_stock?: number): ProductListItem => ({
  name: 'Sofa',
  url_key: 'sofa.html',
  is_in_stock,
  variants: [{ sku: '1', prices: [], ...variant }],
});

const couriers = (...ids: number[]) => ids.map((carrier_id) => ({ carrier_id }));
const options = (...methods: string[]) => methods.map((delivery_method) => ({ delivery_method }));
const deliveredBy = (...express_courier_provider: string[]) => ({ express_courier_provider });

test.each<[badge: string, variant: Partial<ProductVariant>, hit?: TrackedHit]>([
  ['Instant Delivery', { express_courier: couriers(23) }],
  ['Sameday & Instant', { express_courier: couriers(23, 8) }],
  ['Sameday Delivery', { express_courier: couriers(8), can_gosend: options('same_day') }],
  ['Sameday & Instant', { express_courier: couriers(8, 23), can_gosend: options('same_day') }],
  ['', { express_courier: couriers(8), can_gosend: options('instant_delivery') }],
  [
    'Instant Delivery',
    { express_courier: couriers(1, 7), can_gosend: options('instant_delivery') },
  ],
  ['', { express_courier: couriers(7) }],
  ['', {}],
  ['Sameday & Instant', { can_gosend: ['Sameday Delivery'] }, deliveredBy('bluebird', 'gosend')],
  ['Sameday Delivery', { can_gosend: ['Sameday Delivery'] }, deliveredBy('gosend')],
  ['Instant Delivery', { can_gosend: [] }, deliveredBy('bluebird', 'gosend')],
  ['', { express_courier: couriers(23) }, {}],
])('fast delivery reads "%s"', (badge, variant, ...hit) => {
  const words = { instant: 'Instant Delivery', sameDay: 'Sameday Delivery' };
  expect(deliveryBadge(item(variant), words, ...hit)).toBe(badge);
});

test('a new product looks available even while it is out of stock', () => {
  const products = [item({}, 0), item({ label: 'New Arrivals' }, 0), item({}, 1), item({})];
  expect(products.map(looksAvailable)).toEqual([false, true, true, true]);
  expect(products.map(stockText)).toEqual(['Stok Habis', 'Coming Soon', '', '']);
});

test.each([
  [1_000_000, 899_000, 10],
  [1_500_000, 1_000_000, 33],
  [100, 71, 29],
  [1_000_000, 0, 0],
  [0, 5000, 0],
])('Rp %d at Rp %d is %d%% off', (price, special_price, discount) => {
  expect(discountOf({ price, special_price })).toBe(discount);
});
