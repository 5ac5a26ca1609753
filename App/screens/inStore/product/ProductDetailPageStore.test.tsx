import { screen } from '@testing-library/react-native';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import ProductDetailPageStore from './ProductDetailPageStore';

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
