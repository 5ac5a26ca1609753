import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import PageContext from '@/kit/context/PageContext';
import { findProduct } from '../../../backend/catalogue';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { tap } from '../../../scripts/test/tap';
import ShareAndWishlist from './ShareAndWishlist';

const { backend, store, signIn } = createCustomerStore();

test('the wishlist gets the colour and size that the shopper has chosen', async () => {
  const { customer_id } = await signIn('budi@example.test');
  const payload = findProduct('nayaka-alva-kabinet-tv');
  const activeVariant = payload?.variants[2];
  const page = { payload, activeVariant, route: {}, callSnackbarWithAction: () => {} };
  render(
    <Provider store={store}>
      <PageContext value={page}>
        <ShareAndWishlist shareLink={() => {}} />
      </PageContext>
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Tambah ke wishlist' }));
  const heart = await screen.findByRole('button', { name: 'Hapus dari wishlist' });
  // The second half of a double tap, after a quick answer.
  tap(heart);
  expect(heart).not.toBeBusy();
  const { customers } = await backend.data();
  expect(customers[customer_id]?.wishlist).toEqual([activeVariant?.sku]);
});
