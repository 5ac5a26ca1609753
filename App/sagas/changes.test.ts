import { succeeded, successWith } from '@/http/outcome';
import { createPages } from '@/http/pagination';
import { appFocus } from '@/http/screenFocus';
import { send } from '@/http/send';
import { invalidateAfter, invalidateTags, onInvalidated } from '@/http/tags';
import { paymentCart } from '@/shop/paymentCart';
import { requests } from '@/shop/requests';
import AuthActions from '@/store/auth';
import CartActions from '@/store/cart';
import UserActions from '@/store/user';
import VoucherActions from '@/store/voucher';
import { createCustomerStore, password, profileForm } from '../../scripts/test/customerStore';

const { backend, store, signIn, signOut, until } = createCustomerStore();

const pause = (ms = 50) => new Promise((resolve) => setTimeout(resolve, ms));

test('the store’s records are loaded again after a change, answered or not, and after a refusal', async () => {
  await signIn('rina@example.test');
  await send(requests.updateProfile, profileForm('Rina Baru'));
  await until(({ user }) => user.user?.last_name === 'Baru');

  await backend.lose('/api/domvela/customer/profile');
  expect(succeeded(await send(requests.updateProfile, profileForm('Rina Lama')))).toBe(false);
  await until(({ user }) => user.user?.last_name === 'Lama');

  store.dispatch(UserActions.userMemberRequest());
  await until(({ user }) => user.member.point);
  const customerId = store.getState().auth.user?.customer_id ?? '';
  await backend.patch({ customers: { [customerId]: { points: [] } } });
  const order = { voucherCode: 'none', nominal: 1 };
  expect(succeeded(await send(requests.sendOtpFor, 'redeemVoucher', order))).toBe(false);
  await until(({ user }) => user.member.point === 0);

  const phone = '081399990001';
  await backend.patch({ customers: { [customerId]: { profile: { phone } } } });
  expect(succeeded(await send(requests.sendRefundOtp, { phone: '081200000001' }))).toBe(false);
  await until(({ user }) => user.user?.phone === phone);
});

test('who signs in gets their own deals, also in a list that was open before', async () => {
  const deals = createPages(
    {
      ask: (page) => send(requests.getVoucherDeals, page + 1),
      entriesOf: (answer) => answer?.deals_data,
    },
    () => {},
  );
  const stop = deals.follow(appFocus);
  await deals.more();
  await signIn('rina@example.test');
  await pause(200);
  stop();
  const dealRequests = (await backend.requests()).filter(({ path }) =>
    path.endsWith('/voucher/deals'),
  );
  expect(dealRequests.map(({ headers }) => Boolean(headers.authorization))).toEqual([false, true]);
});

test('a change that throws on the phone is reported, and holds up no later one', async () => {
  const listener = jest.fn();
  const stop = onInvalidated(listener);
  await invalidateAfter(['deals'], Promise.reject(new Error('No room'))).catch(() => {});
  await invalidateAfter(['deals'], Promise.resolve(successWith(null)));
  await pause();
  expect(listener).toHaveBeenCalledWith(['deals']);
  stop();
});

test('data that a lost connection has kept out of date is loaded once when the connection is back', async () => {
  await signIn('rina@example.test');
  await until(({ user }) => !user.fetchingVoucher && !user.fetchingOnlineVoucher);
  const vouchers = { path: '/api/domvela/membership/vouchers', drop: true };
  await backend.rule(vouchers);
  invalidateTags(['vouchers']);
  await pause();
  const before = (await backend.requests()).at(-1)?.n;
  const requestedPaths = async () => (await backend.requests(before)).map(({ path }) => path);
  // Other services answer all the time.
  for (let n = 0; n < 5; n += 1) await send(requests.getProvince);
  expect(await requestedPaths()).not.toContain(vouchers.path);
  await backend.clearRules();
  dispatchEvent(new Event('online'));
  await pause();
  dispatchEvent(new Event('online'));
  await pause();
  expect((await requestedPaths()).filter((path) => path === vouchers.path)).toHaveLength(1);
});

test('a change ends with its customer: the next one gets nothing of it', async () => {
  await signIn('rina@example.test');
  await until(({ user }) => !user.fetchingVoucher);
  const readRule = { method: 'GET', path: '/api/domvela/membership/vouchers' };
  await backend.rule({ ...readRule, delayMs: 300, times: 1, isServed: true });
  store.dispatch(VoucherActions.claimDealsRequest(801, 'offline'));
  await pause();
  await signOut();
  await signIn('dewi@example.test');
  await pause(400);
  const { wallets } = await backend.data();
  const deals = Object.values(wallets).flatMap(({ store }) => store.map((each) => each.deals_data));
  expect(deals.filter((deal) => deal?.voucher_deals_id === 801)).toEqual([]);
});

test("nobody's change waits for the same one of the customer before", async () => {
  await signIn('rina@example.test');
  await backend.delay('/api/domvela/voucher/deals/claim', 3000);
  store.dispatch(VoucherActions.claimDealsRequest(801, 'offline'));
  await pause();
  await signOut();
  await signIn('dewi@example.test');
  const begunAt = Date.now();
  const failure = await new Promise((resolve) => {
    store.dispatch(VoucherActions.claimDealsRequest(801, 'offline', resolve));
  });
  expect(failure).toBeNull();
  expect(Date.now() - begunAt).toBeLessThan(2000);
});

test("a change that waits for another one isn't sent for the next customer", async () => {
  await signIn('rina@example.test');
  const path = '/api/domvela/customer/profile';
  await backend.rule({ method: 'POST', path, delayMs: 300 });
  for (const name of ['Rina Baru', 'Rina Lama'])
    store.dispatch(UserActions.userUpdate(profileForm(name)));
  await pause();
  await signOut();
  await signIn('dewi@example.test');
  await pause(400);
  const profileRequests = (await backend.requests()).filter((each) => each.path === path);
  expect(profileRequests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('a hand-over that ends after its customer has left is reported to nobody, and not kept', async () => {
  await signIn('rina@example.test');
  const items = [{ sku: '10000001', qty_ordered: 1, is_checked: true }];
  store.dispatch(CartActions.cartUpdateRequest({ items }));
  await until(({ cart }) => cart.data?.items.length);
  await backend.delay('/api/domvela/cart/process', 200);
  const callback = jest.fn();
  const request = { selected_count: 1, payment_cart_id: null };
  store.dispatch(CartActions.cartProcessRequest(request, '', callback));
  await pause();
  await signOut();
  await until(({ cart }) => !cart.fetching);
  expect(await paymentCart.id()).toBeNull();
  expect(callback).not.toHaveBeenCalled();
});

test('after a lost answer, the shopper hears that the password may have been changed', async () => {
  await signIn('rina@example.test');
  const [oldPassword, newPassword] = [password, 'rumahbaru456'];
  const data = { oldPassword, newPassword, confirmPassword: newPassword };
  await backend.lose('/api/domvela/customer/password');
  const failure = await new Promise((resolve) => {
    store.dispatch(AuthActions.authChangePasswordRequest(data, resolve));
  });
  expect(failure).toMatch('mungkin sudah diganti');
});
