import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { Provider } from 'react-redux';
import CartActions from '@/store/cart';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createTestStore } from '../../../../scripts/test/appStore';
import StoreSessionBanner from './StoreSessionBanner';

const { store, ask } = createTestStore();

test('the question whether to leave a store ends with the visit; whoever leaves, leaves the cart there', async () => {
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
  const leave = () => fireEvent.press(screen.getByRole('button', { name: 'Keluar dari toko' }));
  leave();
  await screen.findByRole('button', { name: 'Iya' });
  const { data } = store.getState().storeNewRetail;
  for (const visit of [null, data])
    act(() => void store.dispatch(StoreNewRetailActions.setStoreNewRetail(visit)));
  await waitForElementToBeRemoved(() => screen.queryByRole('button', { name: 'Iya' }));

  leave();
  fireEvent.press(await screen.findByRole('button', { name: 'Iya' }));
  await waitFor(() => expect(screen.queryByText(/^Selamat datang/)).toBeNull());

  const cart = await ask(CartActions.cartRequest(), ({ cart }) => !cart.fetching && cart);
  expect(cart.data?.items ?? []).toEqual([]);
});
