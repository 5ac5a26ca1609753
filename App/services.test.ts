import { followServices } from './services';
import { store } from './store';
import CartActions from './store/cart';

const stale = { minicart_id: 'C1', items: [], subtotal: 0, total_qty: 39 };

test('a cart that may have changed unseen is loaded until it is there', async () => {
  jest.useFakeTimers();
  localStorage.setItem('minicart_id', 'C1');
  let isLost = false;
  globalThis.fetch = jest.fn(async (address) => {
    if (isLost) throw new TypeError('Failed to fetch');
    const data = String(address).includes('/minicart/') ? { ...stale, total_qty: 0 } : null;
    return new Response(JSON.stringify({ data }));
  });
  followServices();
  const count = () => store.getState().cart.data?.total_qty;
  // None is known at the start.
  await jest.advanceTimersByTimeAsync(5_000);
  expect(count()).toBe(0);

  isLost = true;
  store.dispatch(CartActions.cartSuccess(stale));
  store.dispatch(CartActions.cartUpdateFailure('Stok habis'));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(count()).toBe(39);
  isLost = false;
  await jest.advanceTimersByTimeAsync(30_000);
  expect(count()).toBe(0);
  jest.useRealTimers();
});
