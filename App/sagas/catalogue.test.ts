import { storage } from '@/platform/storage';
import CartActions from '@/store/cart';
import HomeActions from '@/store/home';
import MiscActions from '@/store/misc';
import ProductActions from '@/store/product';
import ProductLastSeenActions from '@/store/productLastSeen';
import StoreNewRetailActions from '@/store/storeNewRetail';
import type { ProductPage } from '@/types/catalogue';
import type { Product } from '@/types/product';
import { findProduct } from '../../backend/catalogue';
import { createTestStore } from '../../scripts/test/appStore';

const { backend, store, ask, tell } = createTestStore();

const SOFA = 'kayura-alva-sofa-3-dudukan.html';
const SKU = '10000001';

const requestCount = async () => (await backend.requests()).length;

beforeEach(() => backend.reset());

test('a lost connection is told, and not taken for an unknown product', async () => {
  const scan = () =>
    tell<ProductPage>((callback) => ProductActions.productScanRequest({ sku: '1' }, callback));
  expect(await scan()).toEqual(['Maaf, produk yang Anda cari tidak ditemukan', null]);
  await backend.rule({ path: '/api/domvela/product/scan', drop: true, times: 1 });
  expect(await scan()).toEqual(['NETWORK_ERROR', null]);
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
  const empty = await ask(
    ProductLastSeenActions.productLastSeenRequest(),
    ({ productLastSeen }) => !productLastSeen.fetching && productLastSeen,
  );
  expect(empty).toMatchObject({ data: [], err: null });
});

test('instalments are asked for once a week; an old list is better than none', async () => {
  const load = () => {
    const before = store.getState().misc.bankInstallment;
    return ask(
      MiscActions.miscBankInstallmentServer(),
      ({ misc }) => misc.bankInstallment !== before && misc.bankInstallment,
    );
  };
  const banks = await load();
  expect(banks.every(({ tenor }) => tenor)).toBe(true);

  const before = await requestCount();
  expect(await load()).toEqual(banks);
  expect(await requestCount()).toBe(before);

  await storage.setItem('expBankInstalment', JSON.stringify(new Date(0)));
  await backend.rule({ path: '/api/domvela/misc/bank-installment', status: 500 });
  expect(await load()).toEqual(banks);
  expect(await requestCount()).toBe(before + 1);
});

test('a store that the shopper has checked in to holds until it is left', async () => {
  await ask(
    StoreNewRetailActions.retrieveStoreNewRetail('H123'),
    ({ storeNewRetail }) => storeNewRetail.data,
  );
  store.dispatch(CartActions.cartTypeRequest());
  expect(store.getState().storeNewRetail.data).toBeNull();
});

test('banners stay when the next load fails', async () => {
  const banners = await ask(HomeActions.homeRequest(), ({ home }) => home.banner);
  await backend.rule({ path: '/api/domvela/home', status: 503 });
  const home = await ask(
    HomeActions.homeRequest(),
    (state) => state.home.bannerError && state.home,
  );
  expect(home).toMatchObject({ fetching: false, banner: banners });
});
