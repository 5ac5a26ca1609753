import { followServices } from './services';
import { store } from './store';
import CartActions from './store/cart';

const stale = { minicart_id: 'C1', items: [], subtotal: 0, total_qty: 39 };

test('a cart that may have changed unseen is loaded until it is there', async () => {
  jest.useFakeTimers();
  localStorage.setItem('minicart_id', 'C1');
  let isLost = false;
  let isNothing = true;
  globalThis.fetch = jest.fn(async (address) => {
    // Longer than the time after which the cart is asked for again.
    await new Promise((resolve) => setTimeout(resolve, 12_000));
    if (isLost) throw new TypeError('Failed to fetch');
    const isCart = String(address).includes('/minicart/') && !isNothing;
    const data = isCart ? { ...stale, total_qty: 0 } : null;
    return new Response(JSON.stringify({ data }));
  });
  followServices();
  const count = () => store.getState().cart.data?.total_qty;
  await jest.advanceTimersByTimeAsync(30_000);
  expect(count()).toBeUndefined();
  isNothing = false;
  await jest.advanceTimersByTimeAsync(30_000);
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
