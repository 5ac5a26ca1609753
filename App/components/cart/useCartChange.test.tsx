import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../scripts/test/appStore';
import { useCartChange } from './useCartChange';

const { backend, store, ask } = createTestStore();

const line = { sku: '10000001', qty_ordered: 1, is_checked: true };

/** Puts one product into the cart. */
async function renderCartChange() {
  await backend.clearRules();
  const items = [line];
  await ask(
    CartActions.cartUpdateRequest({ items }),
    ({ cart }) => cart.data?.items[0]?.qty_ordered === 1,
  );
  const { result } = renderHook(useCartChange, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return result;
}

test('a cart that has just changed is paid as it is now, or not at all', async () => {
  const result = await renderCartChange();
  // The change triggers another refetch, for which the payment waits; its answer is lost.
  const cartRequest = { method: 'GET', path: '/api/domvela/cart/minicart/' };
  await backend.rule({ ...cartRequest, times: 2, delayMs: 100 });
  await backend.rule({ ...cartRequest, times: 1, drop: true });
  const onFailure = jest.fn();
  const settledCart = () => act(() => result.current.settled(onFailure));
  act(() => {
    result.current.update([{ sku: line.sku, is_checked: false }]);
  });
  expect(await settledCart()).toBeNull();
  expect(onFailure.mock.lastCall?.[0]).toBe('Terjadi kesalahan koneksi');
  expect(await settledCart()).toMatchObject({ cart: { items: [{ is_checked: false }] } });

  // The cart is loaded while a change is under way, and so without it.
  await backend.rule({ method: 'POST', path: '/api/domvela/cart', times: 1, delayMs: 300 });
  act(() => {
    result.current.update([{ sku: line.sku, qty_ordered: 2 }]);
  });
  await act(() => ask(CartActions.cartRequest(), ({ cart }) => cart.success));
  expect(await settledCart()).toMatchObject({ cart: { items: [{ qty_ordered: 2 }] } });
});

test('a change of the cart is no longer shown once it has failed', async () => {
  const result = await renderCartChange();
  await backend.rule({ path: '/api/domvela/cart', status: 503 });
  const failure = new Promise((resolve) => {
    act(() => result.current.update([{ sku: line.sku, qty_ordered: 2 }], resolve));
  });
  expect(result.current.linesNow()).toMatchObject([{ qty_ordered: 2 }]);
  expect(await act(() => failure)).not.toBeNull();
  expect(result.current.linesNow()).toMatchObject([{ qty_ordered: 1 }]);
});
