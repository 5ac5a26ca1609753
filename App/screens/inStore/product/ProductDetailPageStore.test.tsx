import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import Front from '@/kit/page/Front';
import { Replace } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import ProductDetailPageStore from './ProductDetailPageStore';

jest.mock('@/navigation/NavigationService', () => ({
  ...jest.requireActual('@/navigation/NavigationService'),
  Replace: jest.fn(),
}));

const { backend, store, signIn } = createCustomerStore();

test('a product that can’t be delivered can still be bought in the store', async () => {
  await signIn('rina@example.test');
  const visitedStore = { store_code: 'H101', store_name: 'Domvela' };
  store.dispatch(StoreNewRetailActions.setStoreNewRetail(visitedStore));
  const body = { error: true, message: 'Tidak ada pengiriman ke lokasi ini' };
  // The answers on the stock come first.
  await backend.rule({ path: '/api/domvela/delivery', delayMs: 100, body });
  renderScreen(store, ProductDetailPageStore, {
    itemData: { variants: [{ sku: '10002301', prices: [] }] },
    isScanned: true,
  });
  await screen.findByRole('button', { name: 'Tambah ke keranjang', busy: false });
});

test('a page that is ready late doesn’t replace the page that a guest has opened meanwhile', async () => {
  const props = { navigation: {}, route: {} } as ScreenProps<'ProductDetailPageStore'>;
  const pageFor = (isInFront: boolean) => (
    <Provider store={store}>
      <Front isInFront={isInFront}>
        <ProductDetailPageStore {...props} />
      </Front>
    </Provider>
  );
  render(pageFor(false));
  await screen.findByText('Coba Lagi', { includeHiddenElements: true });
  expect(Replace).not.toHaveBeenCalled();
  screen.rerender(pageFor(true));
  expect(Replace).toHaveBeenCalledWith('StoreNewRetailValidation', { isScanned: false });
});
