import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import WishlistPage from './WishlistPage';

const { backend, store, signIn } = createCustomerStore();
const path = '/api/domvela/wishlist';

test('a wishlist that could not be loaded can be retried; a wish whose removal fails comes back', async () => {
  await signIn('rina@example.test');
  await backend.rule({ path, times: 1, status: 500 });
  renderScreen(store, WishlistPage);
  fireEvent.press(await screen.findByRole('button', { name: 'Coba Lagi' }));

  const name = 'Hapus dari wishlist: Lintang Dara Selimut';
  fireEvent.press(await screen.findByRole('button', { name }));
  await backend.rule({ path, method: 'POST', times: 1, status: 400 });
  // The dialog takes no taps until it has opened.
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: 'Ya' }));
    expect(screen.queryByRole('button', { name })).toBeNull();
  });
  await screen.findByRole('button', { name });
});
