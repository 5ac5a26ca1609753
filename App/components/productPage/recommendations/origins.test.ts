import { cartAddition } from '@/components/cart/adding/cartAddition';
import { getLabelUrlKey } from '../facts/categoryLinks';
import { blockOrigin } from './recommendationOrigin';

jest.mock('@/navigation/NavigationService', () => ({ Push: jest.fn() }));

test('an addition to the cart names its tracking origin and its delivery', () => {
  const itmData = { itm_source: 'pcp', itm_campaign: 'sofa', itm_term: '10001' };
  const delivery = cartAddition({ sku: '10001', quantity: '2', customerId: 7, itmData });
  expect(delivery).toMatchObject({
    store_code_new_retail: '',
    customer: { customer_id: 7 },
    items: [
      {
        qty_ordered: 2,
        is_product_scanned: 0,
        utm_parameter: 'itm_source=pcp&itm_campaign=sofa&',
        shipping: { delivery_method: 'delivery' },
      },
    ],
  });

  const selection = {
    sku: '10001',
    quantity: 1,
    deliveryMethod: 'pickup' as const,
    storeName: '',
    storeCode: 'H101',
    pickupCode: 'pickup_h101',
  };
  const pickup = cartAddition({ sku: '10001', quantity: 1, selection, utmParameter: 'https://…' });
  expect(pickup.items[0]).toMatchObject({
    utm_parameter: 'https://…',
    shipping: {
      pickup: { pickup_code: 'pickup_h101' },
      delivery_method: 'pickup',
      store_code: 'H101',
    },
  });
});

test.each([
  ['https://shop.test/domvela/promo-x.html?itm=1', 'promo-x.html'],
  ['https://shop.test/domvelastore/promo-y.html', 'promo-y.html'],
  ['https://other.test/promo-z.html', ''],
  [undefined, ''],
])('the label’s link %s leads to "%s"', (link, key) => {
  expect(getLabelUrlKey(link)).toBe(key);
});

test.each([
  [{ from: 'pdp' }, 'product-recommendation-related-pdp-domvela'],
  [{ from: 'pcp', types: 'category' }, 'product-recommendation-pcp-domvela'],
  [{ from: 'result', types: 'search' }, 'product-recommendation-search-result-domvela'],
  [{ from: 'pdp', types: 'last_seen_item' }, 'product-recommendation-last-seen_item-pdp-domvela'],
])('products of the block %j have the origin %s', (place, source) => {
  expect(blockOrigin(place).itm_source).toBe(source);
});
