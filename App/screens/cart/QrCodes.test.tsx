import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { isStamp } from '@/shop/cartLines';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../scripts/test/appStore';
import QrCodes from './QrCodes';

const { store, ask } = createTestStore();

test('codes stay while the cart is loaded again; "Reset" removes only the ticked one of two equal products', async () => {
  const line = { sku: '10000001', qty_ordered: 1, is_checked: false };
  const digital_stamp = { is_digital_stamp: true, stamp_used: 10 };
  const items = [line, { ...line, is_checked: true, digital_stamp, shipping: {} }];
  await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => cart.data?.items.length === 2);
  render(<QrCodes />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const reset = await waitFor(() => screen.getByRole('button', { name: 'Reset' }));
  // The cart is loaded again: once as on a pull, once as after an addition.
  for (const beginning of [CartActions.cartRequest(), CartActions.cartUpdateSuccess()]) {
    act(() => void store.dispatch(beginning));
    screen.getByLabelText(/^Kode QR/);
    screen.getByLabelText('Memuat');
  }
  fireEvent.press(reset);
  const stampFlags = () => store.getState().cart.data?.items.map(isStamp);
  await waitFor(() => expect(stampFlags()).toEqual([false]));
});
