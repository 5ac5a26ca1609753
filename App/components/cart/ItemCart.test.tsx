import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../scripts/test/appStore';
import ItemCart from './ItemCart';

const { backend, store, ask, until } = createTestStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('a failed addition is not shown as a failure of the cart itself', async () => {
  await ask(CartActions.cartCreateRequest(), ({ cart }) => cart.success);
  render(<ItemCart />, { wrapper });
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

test('a line and its single service fee stay while the cart is loaded again, even in vain', async () => {
  await backend.clearRules();
  const bed = { sku: '10003001', qty_ordered: 2, is_checked: true };
  await ask(CartActions.cartUpdateRequest({ items: [bed] }), ({ cart }) => cart.data?.items.length);
  render(<ItemCart route={{ params: { AddToCartButton: true } }} />, { wrapper });
  const fee = () => screen.getByText(/Biaya layanan/);
  await backend.rule({ path: '/api/domvela/cart', status: 503 });
  act(() => void store.dispatch(CartActions.cartRequest()));
  expect(fee()).toHaveTextContent('Biaya layanan: Rp 25.000');
  await act(() => until(({ cart }) => cart.errLoad));
  expect(fee()).toBeTruthy();
});

test('a digit that is deleted and typed again changes nothing, though a slow phone reports both at once', () => {
  render(<ItemCart />, { wrapper });
  const field = screen.getByLabelText(/^Jumlah barang/);
  act(() => {
    for (const text of ['', '2']) fireEvent.changeText(field, text);
  });
  fireEvent(field, 'blur');
  expect(field).toHaveProp('value', '2');
});

test('a product that the list leaves out because of an error is named with the reason', async () => {
  await backend.clearRules();
  const { minicart_id = '', items = [] } = store.getState().cart.data ?? {};
  const [line] = items;
  const complaint = { sku: line?.sku, message: 'Maksimal 1 buah per pelanggan' };
  const errors = { message: '', data: { type: 'items', items: [complaint] } };
  await backend.patch({
    carts: { [minicart_id]: { items: [{ ...line, is_error: true }], errors } },
  });
  render(<ItemCart />, { wrapper });
  await act(() => until(({ cart }) => cart.data?.errors));
  screen.getByText(`${line?.name}: ${complaint.message}`);
});
