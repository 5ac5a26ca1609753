import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, StyleSheet } from 'react-native';
import CartActions, { isCartPending } from '@/store/cart';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import { turnApp } from '../../../scripts/test/turnApp';
import CartPage from './CartPage';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 28, right: 0, bottom: 48, left: 0 }),
}));

const { backend, store, ask, signIn } = createCustomerStore();

test('the phone’s own buttons don’t cover those of the last products below an empty cart', async () => {
  const end = () =>
    StyleSheet.flatten(screen.UNSAFE_getByType(FlatList).props.contentContainerStyle);
  renderScreen(store, CartPage);
  await screen.findByText(/^Rasakan kemudahan/);
  // The button to sign in is below the list.
  expect(end()).toBeFalsy();
  await act(() => signIn('budi@example.test'));
  await waitFor(() => expect(end()).toEqual({ paddingBottom: 48 }));
});

test('a double tap opens the codes for the till, and doesn’t close them again', async () => {
  renderScreen(store, CartPage);
  const link = await screen.findByRole('button', { name: 'Tampilkan QR Produk' });
  // A slow phone reports both taps at once.
  await act(async () => {
    fireEvent.press(link);
    fireEvent.press(link);
  });
  await screen.findByRole('button', { name: 'Reset' });
});

test('a cart that was opened after an addition is up to date when the shopper returns to the app', async () => {
  const items = [{ sku: '10000001', qty_ordered: 1, is_checked: true }];
  const { minicart_id, items: lines } = await ask(
    CartActions.cartUpdateRequest({ items }),
    ({ cart }) => !isCartPending(cart) && cart.data,
  );
  renderScreen(store, CartPage, { AddToCartButton: true });
  await screen.findByText('Total (1 produk)');
  await turnApp('background');
  const soldOutLines = lines.map((line) => ({ ...line, max_qty: 0 }));
  await backend.patch({ carts: { [minicart_id]: { items: soldOutLines } } });
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await turnApp('active');
  await screen.findByText('Produk tidak dapat diproses');
});

test('an open cart gets new recommendations after a sign-in, and in the next store', async () => {
  const visit = (store_code: string) =>
    store.dispatch(StoreNewRetailActions.setStoreNewRetail({ store_code, store_name: 'Domvela' }));
  visit('H101');
  renderScreen(store, CartPage);
  await act(() => signIn('budi@example.test'));
  await screen.findByText('Rekomendasi');

  act(() => void visit('J201'));
  const data = expect.objectContaining({ store: { store_code: 'J201', store_name: 'Domvela' } });
  const request = expect.objectContaining({ path: '/api/domvela/cart/related', body: { data } });
  await waitFor(async () => expect(await backend.requests()).toContainEqual(request));
});
