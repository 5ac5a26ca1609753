import { featureFlags } from '@/platform/featureFlags';
import AuthActions from '@/store/auth';
import type { SignedInCustomer } from '@/types/account';
import { store } from './runningStore';
import { followServices } from './services';

const cart = { minicart_id: 'C1', items: [], subtotal: 0, total_qty: 3 };

test("the start loads the phone's cart and the feature flags, and retries after growing pauses until they have loaded", async () => {
  jest.useFakeTimers();
  const loadFlags = jest.spyOn(featureFlags, 'load').mockResolvedValueOnce(false);
  localStorage.setItem('minicart_id', 'C1');
  let answer: unknown = null;
  const requestTimes: number[] = [];
  globalThis.fetch = jest.fn(async (address) => {
    if (!String(address).includes('/minicart/')) return new Response('{"data":null}');
    requestTimes.push(Date.now());
    if (!answer) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify({ data: answer }));
  });
  followServices();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(requestTimes.length).toBeGreaterThan(4);
  expect(requestTimes.length).toBeLessThan(10);
  expect(loadFlags).toHaveBeenCalledTimes(2);
  answer = { total_qty: 3 };
  await jest.advanceTimersByTimeAsync(400_000);
  expect(store.getState().cart.data).toBeNull();
  answer = cart;
  await jest.advanceTimersByTimeAsync(400_000);
  expect(store.getState().cart.data?.total_qty).toBe(3);
  jest.useRealTimers();
});

test('soon after its start, the app learns what its customer has become and wished for', async () => {
  jest.useFakeTimers();
  const profile = { customer_id: 7, first_name: 'Rina', email: 'rina@example.test' };
  const answers = { '/customer/profile': profile, '/wishlist': { items: [] } };
  globalThis.fetch = jest.fn(async (address) => {
    const answer = Object.entries(answers).find(([path]) => String(address).endsWith(path));
    return new Response(JSON.stringify({ data: answer?.[1] ?? null }));
  });
  store.dispatch(AuthActions.authSuccess(profile as SignedInCustomer));
  // The sign-in itself loads both.
  await jest.advanceTimersByTimeAsync(5000);
  Object.assign(answers, {
    '/customer/profile': { ...profile, is_paid_member: true },
    '/wishlist': { items: [{ variants: [{ sku: 'S1' }] }] },
  });
  followServices();
  await jest.advanceTimersByTimeAsync(5000);
  const { user, wishlist } = store.getState().user;
  expect(user?.is_paid_member).toBe(true);
  expect(wishlist?.skus).toEqual(['S1']);
});
