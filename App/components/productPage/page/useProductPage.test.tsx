import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { send } from '@/http/send';
import ProductDetailPage from '@/screens/product/ProductDetailPage';
import { requests } from '@/shop/requests';
import LocationActions from '@/store/location';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createTestStore } from '../../../../scripts/test/appStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import { offerOf } from '../buying/barOffer';
import type { ProductDetailContext } from './ProductDetailContext';
import { useProductPage } from './useProductPage';

const { backend, store } = createTestStore();
const originalFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = originalFetch;
});

const screen = {
  navigation: {},
  route: { name: 'ProductDetailPageStore', params: { isScanned: true } },
} as ProductDetailContext;

async function openPage(onRender = (_: ProductDetailContext) => {}) {
  const readPage = () => {
    const { page } = useProductPage('nayaka-alva-kabinet-tv', screen);
    onRender(page);
    return page;
  };
  const { result } = renderHook(readPage, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  await waitFor(() => expect(offerOf(result.current).canBuy).toBe(true));
  return result;
}

test('a page loads the stock and delivery of its product, whichever parts it shows', async () => {
  let requestedPaths: string[] = [];
  globalThis.fetch = (address, request) => {
    const { pathname, searchParams } = new URL(String(address));
    const values = ['district', 'qty'].map((name) => searchParams.get(name)).filter(Boolean);
    requestedPaths.push([pathname.replace('/api/domvela/', ''), ...values].join(' '));
    return originalFetch(address, request);
  };
  const result = await openPage();
  const requestedAfter = async (change: () => void) => {
    requestedPaths = [];
    act(change);
    await waitFor(() => expect(offerOf(result.current).canBuy).toBe(true));
    return requestedPaths;
  };

  expect(requestedPaths).toEqual([
    'product-detail/nayaka-alva-kabinet-tv',
    'stock/10002401',
    'stock/max/10002401 CGK10104KEMBANGAN',
    'delivery/10002401 7004 1',
  ]);

  const { payload, setParentState } = result.current;
  expect(await requestedAfter(() => setParentState({ quantity: 2 }))).toEqual([
    'delivery/10002401 7004 2',
  ]);
  const [, activeVariant] = payload?.variants ?? [];
  expect(await requestedAfter(() => setParentState({ activeVariant }))).toEqual([
    'stock/10002402',
    'stock/max/10002402 CGK10104KEMBANGAN',
    'delivery/10002402 7004 2',
  ]);
  const bekasi = { kecamatan_id: '7100', kecamatan_code: '7100', kecamatan_name: 'BEKASI BARAT' };
  expect(
    await requestedAfter(() => store.dispatch(LocationActions.setKecamatanRequest(bekasi))),
  ).toEqual(['stock/max/10002402 7100', 'delivery/10002402 7100 2']);
});

test('when a sale begins, the price changes, but not what the shopper has chosen', async () => {
  let canBuy: boolean[] = [];
  const result = await openPage((page) => canBuy.push(offerOf(page).canBuy));
  const priceNow = () => result.current.activeVariant?.prices?.[0]?.special_price;
  const [, activeVariant] = result.current.payload?.variants ?? [];
  act(() => result.current.setParentState({ activeVariant, quantity: 2 }));
  await waitFor(() => expect(offerOf(result.current).canBuy).toBe(true));

  globalThis.fetch = async (address, request) => {
    const answer = await originalFetch(address, request);
    if (!String(address).includes('product-detail')) return answer;
    const text = await answer.text();
    return new Response(text.replace(/"special_price":\d+/g, '"special_price":1000'));
  };
  canBuy = [];
  await act(async () => result.current.refetch());
  await waitFor(() => expect(priceNow()).toBe(1000));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(result.current).toMatchObject({ activeVariant: { sku: activeVariant?.sku }, quantity: 2 });
  expect(canBuy).not.toContain(false);
});

test('after a refused addition or a check-in to a store, the page loads product, stock and delivery again', async () => {
  const result = await openPage();
  const sku = result.current.activeVariant?.sku ?? '';
  const requestedUrls: string[] = [];
  globalThis.fetch = (address, request) => {
    requestedUrls.push(String(address));
    return originalFetch(address, request);
  };
  const items = [{ sku, qty_ordered: 999, is_checked: true }];
  await act(() => send(requests.updateCart, { items, minicart_id: 'none' }));
  await waitFor(() => expect(requestedUrls.join()).toMatch(/product-detail.*stock.*delivery/));

  const visitedStore = { store_code: 'H101', store_name: 'Domvela' };
  act(() => void store.dispatch(StoreNewRetailActions.setStoreNewRetail(visitedStore)));
  await waitFor(() =>
    expect(requestedUrls.join()).toMatch(/product-detail.*=H101.*stock.*=H101.*delivery.*=H101/),
  );
});

test('a product of the wishlist shows its own variant, also on a page that is open already', async () => {
  const result = await openPage();
  const [first, second] = result.current.payload?.variants ?? [];
  act(() => result.current.setParentState({ activeVariant: second }));
  screen.route = { ...screen.route, params: { chosenSku: first?.sku } };
  act(() => result.current.setParentState({ quantity: 2 }));
  expect(result.current).toMatchObject({ activeVariant: { sku: first?.sku }, quantity: 2 });
});

test('while the products are being maintained, their pages say so, and not that the connection failed', async () => {
  const message = 'Katalog sedang dalam pemeliharaan';
  await backend.rule({ path: '/api/domvela/product-detail', status: 503, body: { message } });
  const itemData = { url_key: 'nayaka-alva-kabinet-tv' };
  const { findByText } = renderScreen(store, ProductDetailPage, { itemData });
  await findByText(message);
});
