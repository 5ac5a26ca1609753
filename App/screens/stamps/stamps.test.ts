import { connect } from '../../../backend/connect';
import { exchangeOrder } from './exchangeOrder';
import { isPageFull, stampPages } from './stampPages';
import { stampPrice } from './stampPrice';

const mockToken = jest.fn();
jest.mock('@/platform/notifications', () => ({ notifications: { token: () => mockToken() } }));

test.each([
  [0, 5, ['.....', '....-'].join('')],
  [10, 5, ['ooooo', 'oooo!'].join('')],
  [11, 0, ['ooooo', 'oooo!', 'o....', '....-'].join('')],
])('%i stamps fill their card', (currentStamp, maxColumnStampPerPage, card) => {
  const marks = { collected: 'o', empty: '.', reward: '!', rewardAhead: '-' };
  const balance = { currentStamp, maxColumnStampPerPage, maxStampPerPage: 10 };
  const { pages, columns } = stampPages(balance);
  expect(columns).toBe(5);
  expect(pages.flatMap((places) => places.map((place) => marks[place])).join('')).toBe(card);
  expect(isPageFull(balance)).toBe(card.includes(marks.reward));
});

test('a card with absurd numbers can still be rendered', () => {
  for (const absurdNumber of [1e9, Number.POSITIVE_INFINITY, -7]) {
    const { pages, columns } = stampPages({
      currentStamp: absurdNumber,
      maxStampPerPage: absurdNumber,
      maxColumnStampPerPage: absurdNumber,
    });
    expect(pages.flat().length).toBeLessThanOrEqual(1000);
    expect(columns).toBeGreaterThan(0);
  }
  const { pages } = stampPages({
    currentStamp: 1e9 + 1,
    maxStampPerPage: 10,
    maxColumnStampPerPage: 5,
  });
  expect(pages.at(-1)?.slice(0, 2)).toEqual(['collected', 'empty']);
});

const product = {
  sku: 'S1',
  product_name: 'Kursi',
  product_images: [],
  price: 100_000,
  discount: 25_000,
  stamps_to_exchange: 10,
  product_digital_stamps_id: 3,
};

test('stamps pay for a part of the price, at most for all of it', () => {
  expect(stampPrice(product)).toEqual({ now: 75_000, former: 100_000, discount: 25 });
  expect(stampPrice({ ...product, price: 20_000 })).toMatchObject({ now: 0, discount: 100 });
});

test('stamps can be exchanged though the phone has no push token', async () => {
  connect();
  mockToken.mockRejectedValue(new Error('no push service'));
  const { cart } = await exchangeOrder({ program: 7, amount: 10, product, cartId: null });
  expect(cart).toMatchObject({
    sku: 'S1',
    stamp_used: 10,
    stamp_discount: 25_000,
    minicart_id: null,
    device_token: null,
    payment_cart_id: null,
    analytics: { appsflyer: { appsflyer_id: expect.any(String) } },
  });
});
