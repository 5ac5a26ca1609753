import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import * as NavigationService from '@/navigation/NavigationService';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createTestStore } from '../../../scripts/test/appStore';
import ProductCard from './ProductCard';

jest.mock('@/navigation/NavigationService', () => ({ Push: jest.fn() }));

test('a product that was scanned in the store still counts as scanned when a list opens it', () => {
  const { store } = createTestStore();
  store.dispatch(StoreNewRetailActions.setStoreNewRetail({ store_code: 'H101', store_name: '' }));
  const variants = [{ sku: 'S1', prices: [], is_product_scanned: 10 }];
  render(
    <Provider store={store}>
      <ProductCard noWishlist itemData={{ name: 'Sofa', url_key: 'sofa.html', variants }} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('link'), {});
  expect(jest.mocked(NavigationService.Push).mock.lastCall?.[1]).toMatchObject({ isScanned: true });
});
