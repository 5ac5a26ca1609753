import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import LocationActions from '@/store/location';
import { createTestStore } from '../../../../scripts/test/appStore';
import { offerOf } from '../buying/barOffer';
import type { ProductDetailContext } from './ProductDetailContext';
import { useProductPage } from './useProductPage';

const { store } = createTestStore();

const screen = {
  navigation: {},
  route: { name: 'ProductDetailPageStore', params: { isScanned: true } },
} as ProductDetailContext;

test('a page learns what can be had of its product, whichever parts it shows', async () => {
  const shop = globalThis.fetch;
  let asked: string[] = [];
  globalThis.fetch = (address, request) => {
    const { pathname, searchParams } = new URL(String(address));
    const values = ['district', 'qty'].map((name) => searchParams.get(name)).filter(Boolean);
    asked.push([pathname.replace('/api/domvela/', ''), ...values].join(' '));
    return shop(address, request);
  };
  const { result } = renderHook(() => useProductPage('nayaka-alva-kabinet-tv', screen), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const askedAfter = async (change: () => void) => {
    asked = [];
    act(change);
    await waitFor(() => expect(offerOf(result.current.page).canBuy).toBe(true));
    return asked;
  };

  await waitFor(() => expect(offerOf(result.current.page).canBuy).toBe(true));
  expect(asked).toEqual([
    'product-detail/nayaka-alva-kabinet-tv',
    'stock/10002401',
    'stock/max/10002401 CGK10104KEMBANGAN',
    'delivery/10002401 7004 1',
  ]);

  const { payload, setParentState } = result.current.page;
  expect(await askedAfter(() => setParentState({ quantity: 2 }))).toEqual([
    'delivery/10002401 7004 2',
  ]);
  const [, activeVariant] = payload?.variants ?? [];
  expect(await askedAfter(() => setParentState({ activeVariant }))).toEqual([
    'stock/10002402',
    'stock/max/10002402 CGK10104KEMBANGAN',
    'delivery/10002402 7004 2',
  ]);
  const bekasi = { kecamatan_id: '7100', kecamatan_code: '7100', kecamatan_name: 'BEKASI BARAT' };
  expect(
    await askedAfter(() => store.dispatch(LocationActions.setKecamatanRequest(bekasi))),
  ).toEqual(['stock/max/10002402 7100', 'delivery/10002402 7100 2']);
});
