import { retryNow } from '@/http/nextTry';
import { storage } from '@/platform/storage';
import CartActions from '@/store/cart';
import CategoryActions from '@/store/category';
import CategoryDetailActions from '@/store/categoryDetail';
import ProductHandlerActions from '@/store/external/productHandler';
import HomeActions from '@/store/home';
import MiscActions from '@/store/misc';
import ProductActions from '@/store/product';
import ProductDetailActions from '@/store/productDetail';
import ProductLastSeenActions from '@/store/productLastSeen';
import StoreNewRetailActions from '@/store/storeNewRetail';
import ZimoActions from '@/store/zimo';
import type { Product } from '@/types/product';
import { findProduct } from '../../backend/catalogue';
import { createTestStore } from '../../scripts/test/appStore';

const { backend, store, ask, until } = createTestStore();

const SOFA = 'kayura-alva-sofa-3-dudukan.html';
const SKU = '10000001';

const requestCount = async () => (await backend.requests()).length;

beforeEach(() => backend.reset());

test('a category lists its products by the chosen order and filters', async () => {
  await ask(
    CategoryDetailActions.categoryDetailRequest('furniture/sofa'),
    ({ categoryDetail }) => categoryDetail.data,
  );
  store.dispatch(ProductHandlerActions.productHandlerSetSort('lowestPrice'));
  const sortedProducts = await ask(
    ProductActions.productRequest('NWK'),
    ({ product, productHandler }) => !productHandler.fetchSort && product.payload,
  );
  const prices = sortedProducts.map(({ variants }) => {
    const [{ price, special_price } = { price: 0, special_price: 0 }] = variants[0]?.prices ?? [];
    return special_price || price;
  });
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  expect(store.getState().product.total).toBe(sortedProducts.length);

  store.dispatch(ProductHandlerActions.productHandlerSetFilter([], '', '3000000', [], '', [], {}));
  const cheapProducts = await ask(
    ProductActions.productRequest(),
    ({ product }) => product.payload,
  );
  expect(cheapProducts).toHaveLength(prices.filter((price) => price <= 3_000_000).length);
});

test('a list request without a category ends, and a failure that may pass isn’t called "not found"', async () => {
  store.dispatch(CategoryDetailActions.categoryDetailInit());
  const recordAtEnd = ({ product }: ReturnType<typeof store.getState>) =>
    !product.fetching && product;
  expect(await ask(ProductActions.productByKeywordRequest(), recordAtEnd)).toMatchObject({
    payload: null,
    err: undefined,
  });

  for (const fault of [{ drop: true }, { status: 429 }]) {
    await backend.rule({ path: '/api/domvela/product/scan', times: 1, ...fault });
    const scanError = await ask(
      ProductActions.productScanRequest({ sku: SKU }),
      ({ product }) => product.productScanErr,
    );
    expect(scanError).toBe('NETWORK_ERROR');
  }
});

test('cities that arrive late never stand under another province', async () => {
  await backend.rule({ path: '/api/domvela/misc/city/490', delayMs: 40 });
  store.dispatch(MiscActions.miscCityRequest('490'));
  const cities = await ask(MiscActions.miscCityRequest('494'), ({ misc }) => misc.city);
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect(store.getState().misc.city).toBe(cities);
  expect(cities.map(({ city_name }) => city_name)).toEqual(['KOTA. DENPASAR']);
});

test('seen products come newest first, once each, with their prices of today', async () => {
  const see = (key: string) =>
    ask(
      ProductLastSeenActions.productLastSeenUpdateRequest(findProduct(key) as Product),
      ({ productLastSeen: { data } }) => data?.[0]?.url_key === findProduct(key)?.url_key && data,
    );
  await see(SOFA);
  await see('10000101');
  expect((await see(SOFA)).map(({ variants }) => variants[0]?.sku)).toEqual([SKU, '10000101']);

  await storage.setItem('last_seen_products', 'broken');
  const emptyRecord = await ask(
    ProductLastSeenActions.productLastSeenRequest(),
    ({ productLastSeen }) => !productLastSeen.fetching && productLastSeen,
  );
  expect(emptyRecord).toMatchObject({ data: [], err: null });
});

test('instalments are requested once a week; an old list is better than none', async () => {
  const load = () =>
    ask(MiscActions.miscBankInstallmentRequest(), ({ misc }) => misc.bankInstallment);
  const banks = await load();
  expect(banks.every(({ tenor }) => tenor)).toBe(true);

  const before = await requestCount();
  expect(await load()).toEqual(banks);
  expect(await requestCount()).toBe(before);

  await storage.setItem('expBankInstalment', JSON.stringify(new Date(0)));
  await backend.rule({ path: '/api/domvela/misc/bank-installment', status: 500 });
  expect(await load()).toEqual(banks);
  expect(await requestCount()).toBe(before + 1);

  // No bank offers any at present.
  await storage.setItem('BANK_INSTALLMENT', '[]');
  await storage.setItem('expBankInstalment', JSON.stringify(new Date(Date.now() + 1000)));
  expect(await load()).toEqual([]);
  expect(await requestCount()).toBe(before + 1);
});

test('a category menu that could not be loaded comes by itself once the service is back', async () => {
  await backend.rule({ path: '/api/domvela/category/tree', status: 503, times: 1 });
  const menu = await ask(
    CategoryActions.categoryTreeRequest(),
    ({ category }) => !category.fetching && category.payload,
  );
  expect(menu).toEqual([]);
  retryNow();
  await until(({ category }) => category.payload?.length);
});

test('the fast services of a district come by themselves after a failure, but are not requested again after a refusal', async () => {
  const path = '/api/domvela/misc/express-delivery';
  const isOver = ({ misc }: ReturnType<typeof store.getState>) => !misc.fetchingExpressDelivery;
  await backend.rule({ path, body: { error: true, message: 'Tidak tersedia' }, times: 1 });
  await ask(MiscActions.miscExpressDeliveryRequest('7004'), isOver);
  const before = await requestCount();
  retryNow();
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect(await requestCount()).toBe(before);

  await backend.rule({ path, status: 503, times: 1 });
  await ask(MiscActions.miscExpressDeliveryRequest('7004'), isOver);
  retryNow();
  await until(({ misc }) => misc.expressDelivery?.same_day);
});

test('the products seen last come by themselves after a failure', async () => {
  await storage.setItem('last_seen_products', JSON.stringify([SOFA]));
  await backend.rule({ path: '/api/domvela/product/last-seen', status: 503, times: 1 });
  const failure = await ask(
    ProductLastSeenActions.productLastSeenRequest(),
    ({ productLastSeen }) => productLastSeen.err,
  );
  expect(failure).toBeTruthy();
  retryNow();
  await until(({ productLastSeen }) => productLastSeen.data?.[0]?.url_key === SOFA);
});

test('who turns away while a store is being looked up has not checked in', async () => {
  await new Promise((resolve) => {
    store.dispatch(StoreNewRetailActions.retrieveStoreNewRetail('H123', resolve));
    store.dispatch(StoreNewRetailActions.getStoreNewRetail());
  });
  expect(store.getState().storeNewRetail).toMatchObject({ data: null, fetching: false });
});

test('product data is requested for the store that the shopper is in, until they leave it', async () => {
  await ask(
    StoreNewRetailActions.retrieveStoreNewRetail('H123'),
    ({ storeNewRetail }) => storeNewRetail.data,
  );
  await ask(
    ProductDetailActions.productDetailStockRequest(SKU, true),
    ({ productDetail }) => productDetail.stock,
  );
  expect((await backend.requests()).at(-1)?.query).toEqual({
    store_code: 'H123',
    is_product_scanned: '10',
  });
  store.dispatch(CartActions.cartTypeRequest());
  expect(store.getState().storeNewRetail.data).toBeNull();

  store.dispatch(ProductDetailActions.productDetailStockRequest('1'));
  const refusedRecord = await until(
    ({ productDetail }) => !productDetail.fetchingStock && productDetail,
  );
  expect(refusedRecord).toMatchObject({ stock: null, err: 'Produk tidak ditemukan' });
});

test('trending categories stay when the next load fails, and go when there are none', async () => {
  const load = async () => {
    const { dataExploreByTrending } = await ask(
      ZimoActions.exploreByTrendingRequest(),
      ({ zimo }) => !zimo.fetchingExploreByTrending && zimo,
    );
    return dataExploreByTrending;
  };
  const block = await load();
  const path = '/api/domvela/misc/cms-block-detail';
  await backend.rule({ path, times: 1, status: 503 });
  expect(await load()).toBe(block);
  await backend.rule({ path, times: 1, body: { error: null, data: null } });
  expect(await load()).toEqual({});
});

test('banners stay when the next load fails, until the back end answers again', async () => {
  const banners = await ask(HomeActions.homeRequest(), ({ home }) => home.banner);
  await backend.rule({ path: '/api/domvela/home', status: 503, times: 1 });
  const home = await ask(
    HomeActions.homeRequest(),
    (state) => state.home.bannerError && state.home,
  );
  expect(home).toMatchObject({ fetching: false, banner: banners });
  retryNow();
  await until((state) => state.home.bannerError === null);
});
