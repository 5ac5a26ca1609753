import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { skuOf } from '@/components/productCard/facts';
import { useWishes } from '@/components/productCard/wishlist/useWishes';
import { products } from '../../../backend/catalogue';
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

test('a long wishlist has every wish, though it is loaded page by page', async () => {
  const { customer_id } = await signIn('rina@example.test');
  const wishlist = products.slice(0, 60).map(skuOf);
  await backend.patch({ customers: { [customer_id]: { wishlist } } });
  const { result } = renderHook(useWishes);
  await waitFor(async () => {
    await act(() => result.current.more());
    expect(result.current.isComplete).toBe(true);
  });
  expect(result.current.entries.map(skuOf).sort()).toEqual(wishlist.sort());
});
