import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import CartActions from '@/store/cart';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createTestStore } from '../../../../scripts/test/appStore';
import StoreSessionBanner from './StoreSessionBanner';

const { store, ask } = createTestStore();

test('whoever leaves a store leaves its cart there, too', async () => {
  const items = [{ sku: '10002301', qty_ordered: 1, is_checked: true }];
  await ask(
    StoreNewRetailActions.retrieveStoreNewRetail('H101'),
    ({ storeNewRetail }) => storeNewRetail.data,
  );
  await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => cart.data?.items.length);
  render(
    <Provider store={store}>
      <StoreSessionBanner />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Keluar dari toko' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Iya' }));
  await waitFor(() => expect(screen.queryByText(/^Selamat datang/)).toBeNull());

  const cart = await ask(CartActions.cartRequest(), ({ cart }) => !cart.fetching && cart);
  expect(cart.data?.items ?? []).toEqual([]);
});
