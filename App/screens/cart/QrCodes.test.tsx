import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { isStamp } from '@/shop/cartLines';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../scripts/test/appStore';
import QrCodes from './QrCodes';

const { store, ask } = createTestStore();

test('"Reset" removes only the ticked line, though another line has the same product', async () => {
  const line = { sku: '10000001', qty_ordered: 1, is_checked: false };
  const digital_stamp = { is_digital_stamp: true, stamp_used: 10 };
  const items = [line, { ...line, is_checked: true, digital_stamp, shipping: {} }];
  await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => cart.data?.items.length === 2);
  render(<QrCodes />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  fireEvent.press(await waitFor(() => screen.getByRole('button', { name: 'Reset' })));
  const stampFlags = () => store.getState().cart.data?.items.map(isStamp);
  await waitFor(() => expect(stampFlags()).toEqual([false]));
});
