import * as NavigationService from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import { eventCollector } from '@/platform/eventCollector';
import { resetItmOrigin } from '@/shop/analytics';
import { findProduct, toListItem } from '../../../backend/catalogue';
import { type BorderedProductCardProps, borderedCardRules } from './borderedCardRules';
import { type ProductCardProps, productCardRules } from './productCardRules';
import { tapProduct } from './tapProduct';

jest.mock('@/navigation/NavigationService', () => ({ Push: jest.fn(), Replace: jest.fn() }));

const product = findProduct('10000001');
if (!product) throw new Error('The sample products have changed');
const itemData = toListItem(product);
const SKU = '10000001';

const Push = jest.mocked(NavigationService.Push<'ProductDetailPage'>);
const Replace = jest.mocked(NavigationService.Replace);

/** The events since the tap, with those that the list sends later. */
function eventsOf(tap: () => void) {
  const before = new Set(eventCollector.events());
  tap();
  jest.runAllTimers();
  return eventCollector.events().filter((event) => !before.has(event));
}

const openedOrigin = () => Push.mock.lastCall?.[1]?.itmParameter;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetItmOrigin();
});

const search = { itm_source: 'searching', itm_campaign: 'direct_search', keyword: 'sofa & meja' };

test.each<[list: string, itmData: TrackingOrigin, campaign: string, ...events: string[]]>([
  ['catalogue after a search', search, 'direct_search'],
  [
    'catalogue after a campaign',
    { ...search, campaign: 'catalog' },
    'direct_search&keyword=sofa%20&%20meja',
  ],
  [
    'home recommendation',
    { itm_source: 'product-recommendation-home', itm_campaign: 'homepage' },
    'homepage',
    'Rekomendasi Produk',
  ],
  ['daily deals', { itm_source: 'daily-deals-homepage', itm_campaign: 'homepage' }, 'homepage'],
  ['flash sale', { itm_source: 'flash-sale-1212', itm_campaign: '1212' }, '1212', 'Flashsale'],
  [
    'content page',
    { itm_source: 'promo-product-1212', itm_campaign: '1212' },
    '1212',
    'Product Container Microsite',
  ],
  ['shop by style', { itm_source: 'Shop-By-Style', itm_campaign: 'a' }, 'a', 'Shop By Style'],
  ['wishlist in the cart', { itm_source: 'wishlist-cart', itm_campaign: 'cart' }, 'cart'],
])('a card of the %s list', (_, itmData, itm_campaign, ...listEvents) => {
  const card: ProductCardProps = {
    itemData,
    itmData: Object.freeze(itmData),
    mixpanelProperties: { Tab: 'Kursi' },
    mixpanelData: Object.freeze({ Event: '12.12' }),
  };
  const events = eventsOf(() => tapProduct(card, productCardRules));
  expect(openedOrigin()).toEqual({
    itm_source: itmData.itm_source,
    itm_campaign,
    itm_term: SKU,
    keyword: itmData.keyword ?? '',
    query: itmData.keyword ?? '',
    itm_device: '',
  });
  expect(events.map(({ name }) => name)).toEqual(['select_item', ...listEvents]);
});

test.each<[list: string, card: BorderedProductCardProps, source: string, ...events: string[]]>([
  [
    'product page’s last seen',
    { itmData: { itm_source: 'product-last-seen-pdp-domvela', itm_campaign: 'a' } },
    `product-last-seen-pdp-domvela-${SKU}`,
    'Rekomendasi Produk',
  ],
  [
    'content page’s wishlist',
    { itmData: { itm_source: 'product-wishlist-microsite-promo' } },
    `product-wishlist-microsite-promo-${SKU}`,
    'Rekomendasi Produk',
  ],
  [
    'home page’s wishlist',
    { itmData: { itm_source: 'product-wishlist-homepage' } },
    'product-wishlist-homepage',
  ],
  ['major promotion', { itmData: { itm_source: 'promo-major-1' } }, 'promo-major-1', 'Promo Major'],
  [
    'official store',
    { itmData: { itm_source: 'promo-brand-kayura' }, target_url: 'official_store' },
    'promo-brand-kayura',
    'Belanja Mudah Di Toko Official',
  ],
])('a bordered card of the %s', (_, card, itm_source, ...listEvents) => {
  Object.freeze(card.itmData);
  const events = eventsOf(() => tapProduct({ itemData, ...card }, borderedCardRules));
  expect(openedOrigin()).toMatchObject({ itm_source, itm_term: SKU });
  expect(events.map(({ name }) => name)).toEqual(['select_item', ...listEvents]);
});

test('the product page gets a campaign link’s origin unchanged, and none from a card without one', () => {
  const itmData = { utm_source: 'mail', itm_source: 'last-seen' };
  for (const rules of [productCardRules, borderedCardRules]) {
    tapProduct({ itemData, itmData }, rules);
    expect(openedOrigin()).toBe(itmData);
    tapProduct({ itemData }, rules);
    expect(openedOrigin()).toEqual({});
  }
});

test('a wish and a search result open the variant that they show; other cards choose none', () => {
  const chosenSkus = [{ isWish: true }, { algoliaTrackHit: { sku: SKU } }, {}].map((card) => {
    tapProduct({ itemData, ...card }, productCardRules);
    return Push.mock.lastCall?.[1]?.chosenSku;
  });
  expect(chosenSkus).toEqual([SKU, SKU, undefined]);
});

test('each product has a page of its own, so that one stays open below another', () => {
  const other = { ...itemData, variants: [{ sku: '2', prices: [] }] };
  for (const opened of [itemData, other]) tapProduct({ itemData: opened }, productCardRules);
  const [page, nextPage] = Push.mock.calls.map(([, , key]) => key);
  expect(nextPage).not.toBe(page);
});

test('a recommended product reports who recommended it, and may replace the screen', () => {
  const card: ProductCardProps = {
    itemData,
    itmData: { itm_source: 'product-recommendation-pdp', itm_campaign: 'pdp' },
    replaceNavigation: true,
    vueRecommendation: true,
    vueAiItem: { strategy_id: 's1' },
    recommendationIndex: 2,
    variantRecommendationData: { variation: 'Vue', from: 'pcp', moduleId: 'm1', referrerPage: 'a' },
    storeNewRetail: { data: { store_code: 'J1', store_name: 'Kembangan' } },
  };
  const events = eventsOf(() => tapProduct(card, productCardRules, 8));
  expect(Push).not.toHaveBeenCalled();
  expect(Replace).toHaveBeenCalledWith(
    'ProductDetailPage',
    expect.objectContaining({
      fromPage: 'pcp',
      storeName: 'J1',
      isScanned: false,
      variantRecommendationData: expect.objectContaining({ strategyId: 's1', referrerPage: 'pcp' }),
    }),
  );
  expect(events.map(({ name, data }) => [name, data])).toEqual([
    ['select_item', expect.anything()],
    [
      'View Pdp Recommendation',
      expect.objectContaining({ 'Item Price Discount%': 25, 'ITM Term': SKU }),
    ],
    [
      'recommended_product_view',
      expect.objectContaining({
        userId: 8,
        pageType: 'pcp',
        posOfReco: 3,
        productList: [{ product_id: SKU, price: '2619000' }],
        fromPage: 'a',
      }),
    ],
  ]);
});
