import type { DeliveryWays } from '@/types/availability';
import type { StockLocation } from '@/types/product';
import { type Choice, pickupHere, waysOf } from './deliveryWays';
import { freeAreas, isWorthFreeDelivery } from './services/freeAreas';
import { fastServices, includesInstallation } from './services/services';

const store = (pickup_code: string, qty: number, otherFields = {}): StockLocation => ({
  pickup_code,
  qty,
  show_store: true,
  store: { name: `Toko ${pickup_code}`, store_code: `H${pickup_code}` },
  ...otherFields,
});

const stockOf = (...location: StockLocation[]) => ({ global_stock_qty: 9, location });
const price = (full: number, special_price = 0) => ({ prices: [{ price: full, special_price }] });

describe('the ways to get a product', () => {
  const bothWays: DeliveryWays = { can_delivery: true, can_pickup: true };
  const pickupOnly: DeliveryWays = { can_delivery: false, can_pickup: true };
  test.each<[string, Choice, { stores?: string[]; canSend: boolean; canPickUp: boolean }]>([
    [
      'two for one needs twice the stock, and only pickup points count as stores',
      {
        activeVariant: { label: 'Buy 1 Get 1' },
        quantity: '3',
        stock: stockOf(store('a', 5), store('b', 6), store('', 9), store('DC', 9)),
        canDelivery: bothWays,
      },
      { stores: ['b'], canSend: true, canPickUp: true },
    ],
    [
      'a location that only ships products offers no pickup, whatever the back end says',
      { stock: stockOf(store('M1', 3)), canDelivery: pickupOnly },
      { canSend: true, canPickUp: false },
    ],
    [
      'one courier is enough',
      {
        stock: stockOf(store('a', 1)),
        canDelivery: { can_delivery: false, can_delivery_bluebird: true },
      },
      { canSend: true, canPickUp: false },
    ],
    [
      'a stock that begins with the warehouse is not for pickup',
      { stock: stockOf(store('DC', 5), store('a', 5)), canDelivery: pickupOnly },
      { canSend: false, canPickUp: false },
    ],
    [
      'a stock that only hidden stores hold is not for pickup',
      { stock: stockOf(store('a', 5, { show_store: false })), canDelivery: pickupOnly },
      { canSend: false, canPickUp: false },
    ],
    ['nothing is known yet', {}, { stores: [], canSend: false, canPickUp: false }],
  ])('%s', (_, choice, { stores, ...ways }) => {
    const foundWays = waysOf(choice);
    expect(foundWays).toMatchObject(ways);
    if (stores) expect(foundWays.stores.map(({ pickup_code }) => pickup_code)).toEqual(stores);
  });

  test('only the store that the shopper is in is preselected', () => {
    const choice = { activeVariant: { sku: '7' }, stock: stockOf(store('a', 2), store('b', 2)) };
    expect(pickupHere(choice, 'Hb', true)).toMatchObject({
      sku: '7',
      pickupCode: 'b',
      storeCode: 'Hb',
      distance: '0',
    });
    expect([
      pickupHere(choice, 'Hc', true),
      pickupHere(choice, 'Hb', false),
      pickupHere(choice, undefined, true),
    ]).toEqual([null, null, null]);
  });
});

test.each([
  ['a special price of just enough', price(900_000, 500_000), 'pickup_mall_a', 'Jabodetabek'],
  ['a special price below it', price(900_000, 499_999), 'pickup_mall_a', ''],
  ['stock at other stores only', price(500_000), 'pickup_x', ''],
  ['no price', {}, 'pickup_mall_a', ''],
])('free delivery around Jakarta: %s', (_, activeVariant, code, areas) => {
  const stock = stockOf(store(code, 1));
  expect(freeAreas({ activeVariant, stock, freeCategories: '' })).toBe(areas);
});

test('free delivery to cities comes from the product’s categories', () => {
  const facts = {
    activeVariant: price(100_000),
    stock: stockOf(store('pickup_mall_a', 1)),
    categories: [
      { name: 'Meja', category_id: 12, is_in_stock: 1 },
      { name: 'Lain', category_id: 99, is_in_stock: 1 },
    ],
    freeCategories: '11,12',
  };
  expect(freeAreas(facts)).toBe('Bali');
  expect(freeAreas({ ...facts, freeCategories: ',,12' })).toBe('Medan');
  expect(freeAreas({ ...facts, activeVariant: price(600_000) })).toBe('Jabodetabek, Bali');
  expect(freeAreas({ ...facts, stock: { global_stock_qty: 0, location: [] } })).toBe('');
});

test('the worth of an order counts each piece at today’s price', () => {
  expect(isWorthFreeDelivery(price(250_000), '2')).toBe(true);
  expect(isWorthFreeDelivery(price(800_000, 499_999), 1)).toBe(false);
  expect(isWorthFreeDelivery(null, 1)).toBe(false);
});

test.each<[Partial<DeliveryWays> | null, number[], boolean, boolean]>([
  [{ can_delivery_gosend: true }, [7, 8], true, true],
  [{ can_delivery_bluebird: true }, [23], false, true],
  [{ can_delivery_bluebird: true }, [8], false, false],
  [{ can_delivery_gosend: true }, [], false, false],
  [null, [], false, false],
])(
  '%j with the couriers %j: same-day delivery %s, instant delivery %s',
  (answer, couriers, sameDay, instant) => {
    const courier_list = couriers.map((courier_id) => ({ courier_id }));
    expect(fastServices(answer && { can_delivery: true, courier_list, ...answer })).toEqual({
      sameDay,
      instant,
    });
  },
);

test.each([
  ['1|||x|||y', true],
  ['2|||x|||y', true],
  ['3|||x|||y', false],
  ['1|||x', false],
  ['0', false],
])('the attribute "%s" includes the installation: %s', (attribute_value, isIncluded) => {
  expect(includesInstallation([{ attribute_id: 396, attribute_value }])).toBe(isIncluded);
});
