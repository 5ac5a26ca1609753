import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../scripts/test/appStore';
import ItemCart from './ItemCart';

const { backend, store, ask } = createTestStore();

test('a failed addition is not shown as a failure of the cart itself', async () => {
  await ask(CartActions.cartCreateRequest(), ({ cart }) => cart.success);
  render(<ItemCart />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const EMPTY = 'Keranjang Anda masih kosong';
  await screen.findByText(EMPTY);

  await backend.rule({ path: '/api/domvela/cart', status: 503 });
  const items = [{ sku: '10000001', qty_ordered: 1, is_checked: true, shipping: {} }];
  await act(() => ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => cart.err));
  expect(screen.getByText(EMPTY)).toBeTruthy();

  await act(() => ask(CartActions.cartRequest(), ({ cart }) => cart.err));
  expect(screen.queryByText(EMPTY)).toBeNull();
  expect(screen.getByText('Coba Lagi')).toBeTruthy();
});
