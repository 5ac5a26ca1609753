import type { ProductStock } from '@/types/product';
import { checkOwnFleet } from './ownFleet';

const stockOf = (codes: string): ProductStock => ({
  global_stock_qty: 1,
  location: codes.split(' ').map((store_code) => ({
    pickup_code: '',
    qty: 1,
    store: { name: '', store_code },
  })),
});
const sides = (packaging_length: number, packaging_uom: string) => ({
  packaging_length,
  packaging_uom,
});

test.each([
  ['one metre long', { ...sides(1, 'M') }, 'H1 A1', 'ZBT'],
  ['99 cm long and below 27 kg', { ...sides(990, 'MM'), weight: 26.9 }, 'A1', ''],
  ['27 kg', { weight: 27 }, 'A1 J1', 'NWK'],
  ['heavy, in a store of another company', { weight: 40 }, 'M1', ''],
])('a product that is %s', (_name, product, codes, company) => {
  expect(checkOwnFleet(product, stockOf(codes), null)).toBe(company);
});

test('the back end can choose the own fleet for any product; without the stock, no company is known', () => {
  const canDelivery = { can_delivery: true, can_delivery_ownfleet: true };
  expect(checkOwnFleet({ weight: 1 }, stockOf('H1'), canDelivery)).toBe('NWK');
  expect(checkOwnFleet({ weight: 40 }, null, canDelivery)).toBe('');
});
