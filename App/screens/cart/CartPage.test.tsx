import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, StyleSheet } from 'react-native';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import CartPage from './CartPage';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 28, right: 0, bottom: 48, left: 0 }),
}));

const { store, signIn } = createCustomerStore();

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
