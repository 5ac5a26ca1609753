import { retryNow } from '@/http/nextTry';
import { invalidateTags } from '@/http/tags';
import { keepToken } from '@/http/token';
import { storage } from '@/platform/storage';
import { MEMBERSHIP, UPGRADE } from '@/shop/memberships';
import { paymentCart } from '@/shop/paymentCart';
import CartActions, { isCartPending } from '@/store/cart';
import OrderActions from '@/store/order';
import OtpActions from '@/store/otp';
import type { LineChange } from '@/types/cart';
import { createTestStore } from '../../scripts/test/appStore';
import { hurry } from '../../scripts/test/hurry';

hurry();

const { backend, store, ask, until } = createTestStore();

const SOFA = '10000001';
const line = (qty_ordered: number, sku = SOFA) => ({ sku, qty_ordered, is_checked: true });
const change = (quantity: number, sku?: string) =>
  CartActions.cartUpdateRequest({ items: [line(quantity, sku)] });
const waitForCart = () =>
  until(({ cart }) => !cart.fetching && !cart.createCartSuccess && cart.data);

beforeEach(async () => {
  await backend.reset();
  await storage.removeItem('minicart_id');
  await ask(change(1), ({ cart }) => cart.createCartSuccess);
  await waitForCart();
});

test('quick changes give way to the last one, and the cart is loaded once after it', async () => {
  const before = (await backend.requests()).length;
  await backend.rule({ method: 'POST', path: '/api/domvela/cart', times: 1, delayMs: 30 });
  for (const quantity of [2, 3, 4]) store.dispatch(change(quantity));
  const { items, subtotal } = await until(({ cart: { data } }) =>
    data?.items[0]?.qty_ordered === 4 ? data : null,
  );
  expect(subtotal).toBe(4 * Number(items[0]?.prices?.selling_price));
  const sentMethods = (await backend.requests()).slice(before).map(({ method }) => method);
  expect(sentMethods.join(' ')).toMatch(/^(GET POST ){1,2}GET$/);
});

test('a change from before the sign-in doesn’t undo a later one', async () => {
  await backend.rule({ method: 'POST', path: '/api/domvela/cart', times: 1, drop: true });
  const firstChange = outcomeOf(change(2));
  while ((await backend.requests()).at(-1)?.method !== 'POST')
    await new Promise((resolve) => setTimeout(resolve, 1));
  await keepToken('token');
  expect(await outcomeOf(change(3))).toBeNull();
  expect(await firstChange).toBeNull();
  const [cart] = Object.values((await backend.data()).carts);
  expect(cart?.items).toMatchObject([{ qty_ordered: 3 }]);
});

test('a cart that was requested before a change never hides the change', async () => {
  await backend.rule({ method: 'GET', path: '/api/domvela/cart', times: 1, delayMs: 40 });
  const outcome = new Promise((resolve) => {
    store.dispatch(CartActions.cartRequest(undefined, (failure) => resolve(failure)));
  });
  store.dispatch(change(2));
  const cart = await until(({ cart: { data } }) => data?.items[0]?.qty_ordered === 2 && data);
  expect(await outcome).toBeNull();
  expect(store.getState().cart.data).toBe(cart);
});

test.each([
  ['full', ['setItem']],
  ['out of order', ['setItem', 'getItem', 'removeItem']],
] as const)('a phone whose storage is %s has one cart all the same', async (_, refusedCalls) => {
  await ask(CartActions.cartDeleteRequest(), ({ cart }) => !cart.fetching && !cart.data);
  const before = Object.keys((await backend.data()).carts);
  const spies = refusedCalls.map((name) =>
    jest.spyOn(storage, name).mockRejectedValue(new Error('database or disk is full')),
  );
  await ask(change(2), ({ cart }) => cart.createCartSuccess);
  await ask(change(1, '10000002'), ({ cart }) => cart.data?.items.length === 2);
  const { carts } = await backend.data();
  expect(Object.keys(carts).filter((id) => !before.includes(id))).toHaveLength(1);
  for (const spy of spies) spy.mockRestore();
});

test('a phone with a slow storage puts nothing into the cart that it has left', async () => {
  await ask(CartActions.cartDeleteRequest(), ({ cart }) => !cart.fetching && !cart.data);
  const path = '/api/domvela/cart/minicart';
  await backend.rule({ method: 'POST', path, times: 1, delayMs: 40 });
  const { getItem, setItem } = storage;
  const pause = () => new Promise((resolve) => setTimeout(resolve, 50));
  const spies = [
    jest.spyOn(storage, 'getItem').mockImplementation((key) => getItem(key).finally(pause)),
    jest
      .spyOn(storage, 'setItem')
      .mockImplementation((key, value) => setItem(key, value).finally(pause)),
  ];
  const outcome = outcomeOf(addition(2));
  while ((await backend.requests()).at(-1)?.path !== path)
    await new Promise((resolve) => setTimeout(resolve, 1));
  store.dispatch(CartActions.cartRequest());
  expect(await outcome).toBeNull();
  for (const spy of spies) spy.mockRestore();
  const id = String(await storage.getItem('minicart_id'));
  expect((await backend.data()).carts[id]?.items).toMatchObject([{ qty_ordered: 2 }]);
});

test('a late deletion spares a cart that the back end has given the phone again', async () => {
  const path = '/api/domvela/cart/minicart';
  const id = String(await storage.getItem('minicart_id'));
  await backend.rule({ path: `${path}/delete`, times: 1, drop: true });
  await ask(CartActions.cartDeleteRequest(), ({ cart }) => !cart.fetching && !cart.data);
  while ((await backend.requests()).at(-1)?.path !== `${path}/delete`)
    await new Promise((resolve) => setTimeout(resolve, 1));
  await backend.rule({ path, times: 1, body: { data: { minicart_id: id } } });
  await ask(change(2), ({ cart }) => cart.createCartSuccess);
  retryNow();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect((await backend.data()).carts[id]?.items).toMatchObject([{ qty_ordered: 2 }]);
});

test('the cart follows its changes while a code for something else is checked', async () => {
  await backend.rule({ path: '/api/domvela/otp', delayMs: 600 });
  store.dispatch(OtpActions.otpVerifyChangePhoneRequest({ new_phone: '081300000001', otp: '1' }));
  await ask(change(2), ({ cart }) => cart.data?.items[0]?.qty_ordered === 2);
  expect(store.getState().otp.fetchingValidate).toBe(true);
});

async function patchItems(change: { max_qty: number }) {
  const [cart] = Object.values((await backend.data()).carts);
  const items = cart?.items.map((item) => ({ ...item, ...change }));
  await backend.patch({ carts: { [String(cart?.minicart_id)]: { items } } });
}
/** Every product of the cart is sold out from now on. */
const sellOut = () => patchItems({ max_qty: 0 });

test('a line that can no longer be bought is unticked', async () => {
  await sellOut();
  await ask(CartActions.cartRequest(), ({ cart }) => cart.data?.items[0]?.is_checked === false);
});

test('a tick of a line that another device has removed shows the cart without it', async () => {
  const { minicart_id = '' } = store.getState().cart.data ?? {};
  await backend.patch({ carts: { [minicart_id]: { items: [] } } });
  store.dispatch(CartActions.cartUpdateRequest({ items: [{ sku: SOFA, is_checked: false }] }));
  await until(({ cart }) => cart.data?.items.length === 0 && !isCartPending(cart));
});

test('a new quantity for a line that has gone from the cart is refused, with the reason', async () => {
  const { minicart_id = '' } = store.getState().cart.data ?? {};
  const increase = CartActions.cartUpdateRequest({ items: [{ sku: SOFA, qty_ordered: 3 }] });
  await backend.patch({ carts: { [minicart_id]: null } });
  expect(await outcomeOf(increase)).toMatch('tidak ada di keranjang');
  await until(({ cart }) => cart.data?.items.length === 0 && !isCartPending(cart));
});

test('one request ticks all lines, though another device has removed one of them', async () => {
  const otherSkus = ['10000002', '10001801'];
  for (const sku of otherSkus)
    await outcomeOf(CartActions.cartUpdateRequest({ items: [line(1, sku)] }));
  const { minicart_id = '', items } = await until(({ cart: { data } }) => data?.items[2] && data);
  await backend.patch({ carts: { [minicart_id]: { items: items.slice(1) } } });
  const before = (await backend.requests()).length;
  const ticks = items.map(({ sku }) => ({ sku, is_checked: true }));
  expect(await outcomeOf(CartActions.cartUpdateRequest({ items: ticks }))).toBeNull();
  await until(({ cart }) => cart.data?.items.length === 2 && !isCartPending(cart));
  const sentMethods = (await backend.requests()).slice(before).map(({ method }) => method);
  expect(sentMethods).toEqual(['GET', 'POST', 'GET']);
});

test('unticking doesn’t bring back a line that is being removed', async () => {
  await sellOut();
  await backend.rule({ path: '/api/domvela/cart/minicart/items/delete', delayMs: 40 });
  store.dispatch(CartActions.cartDeleteItemRequest({ items: [{ sku: SOFA }] }));
  await ask(CartActions.cartRequest(), ({ cart }) => cart.data?.items[0]?.max_qty === 0);
  await until(({ cart }) => cart.data?.items.length === 0);
  const { carts } = await backend.data();
  expect(Object.values(carts)[0]?.items).toEqual([]);
});

test('a refused change says why, and the cart shows what has made it impossible', async () => {
  await patchItems({ max_qty: 3 });
  expect(await ask(change(4), (state) => state.cart.err)).toMatch('Maksimal pembelian');
  await until(({ cart }) => cart.data?.items[0]?.max_qty === 3);
});

test('a removal whose answer was lost succeeds, though the second try is refused', async () => {
  const path = '/api/domvela/cart/minicart/items/delete';
  await backend.rule({ path, times: 1, drop: true, isServed: true });
  await backend.rule({ path, status: 400 });
  const removal = CartActions.cartDeleteItemRequest({ items: [{ sku: SOFA }] });
  const failure = await new Promise((resolve) => {
    store.dispatch({ ...removal, callback: resolve });
  });
  expect(failure).toBeNull();
});

test('a refused removal says why, whatever else its answer says', async () => {
  const body = { message: 'Bad Request', errors: { message: 'Barang ini sedang dibayar' } };
  const path = '/api/domvela/cart/minicart/items/delete';
  await backend.rule({ path, times: 1, status: 400, body });
  const removal = CartActions.cartDeleteItemRequest({ items: [{ sku: SOFA }] });
  expect(await ask(removal, ({ cart }) => cart.err)).toBe('Barang ini sedang dibayar');
});

test('one line that is refused keeps no other from being ticked', async () => {
  const untick = { ...line(1, '10000002'), is_checked: false };
  await ask(CartActions.cartUpdateRequest({ items: [untick] }), ({ cart }) => cart.data?.items[1]);
  await waitForCart();
  const before = (await backend.requests()).length;
  const items = [line(999), { sku: untick.sku, is_checked: true }];
  store.dispatch(CartActions.cartUpdateRequest({ items }));
  const cart = await until(({ cart: { data } }) => data?.items[1]?.is_checked && data);
  expect(cart.items[0]?.qty_ordered).toBe(1);
  const sentMethods = (await backend.requests()).slice(before).map(({ method }) => method);
  expect(sentMethods).toEqual(['GET', 'POST', 'POST', 'POST', 'GET']);
});

test('a change may have happened though its answer is lost: the cart is loaded again', async () => {
  const { minicart_id = '', items = [] } = store.getState().cart.data ?? {};
  await backend.patch({ carts: { [minicart_id]: { items: [{ ...items[0], qty_ordered: 5 }] } } });
  await backend.rule({ method: 'POST', path: '/api/domvela/cart', times: 1, drop: true });
  store.dispatch(change(5));
  await until(({ cart }) => cart.data?.items[0]?.qty_ordered === 5 && cart.success);
});

const outcomeOf = (request: ReturnType<typeof change>) =>
  new Promise((resolve) => {
    store.dispatch({ ...request, callback: resolve });
  });
const addition = (qty_ordered: number, sku?: string) =>
  CartActions.cartUpdateRequest({
    items: [{ ...line(qty_ordered, sku), shipping: { delivery_method: 'delivery' } }],
  });

test('a product that is removed and then added again stays in the cart, whichever answer is lost', async () => {
  const removal = '/api/domvela/cart/minicart/items/delete';
  for (const loss of [{ isServed: true }, {}]) {
    await backend.rule({ path: removal, times: 1, drop: true, ...loss });
    const removalOutcome = new Promise((resolve) => {
      store.dispatch(CartActions.cartDeleteItemRequest({ items: [{ sku: SOFA }] }, resolve));
    });
    expect(await Promise.all([removalOutcome, outcomeOf(addition(2))])).toEqual([null, null]);
    await until(({ cart }) => cart.data?.items[0]?.qty_ordered === 2 && !isCartPending(cart));
  }
});

test('a product is added once, and to the phone’s own cart, though the answer is lost', async () => {
  await storage.removeItem('minicart_id');
  await backend.rule({ method: 'GET', path: '/api/domvela/cart', delayMs: 30 });
  for (const [quantity, expectedQuantity] of [
    [2, 2],
    [1, 3],
  ] as const) {
    await backend.lose('/api/domvela/cart/minicart/items');
    expect(await outcomeOf(addition(quantity))).toBeNull();
    await until(
      ({ cart }) => cart.data?.items[0]?.qty_ordered === expectedQuantity && !isCartPending(cart),
    );
  }
  const id = String(await storage.getItem('minicart_id'));
  expect((await backend.data()).carts[id]?.items).toMatchObject([{ sku: SOFA, qty_ordered: 3 }]);

  // A change that never reached the back end can be sent again.
  await backend.rule({ path: '/api/domvela/cart/minicart/items', times: 1, drop: true });
  expect(await outcomeOf(addition(1))).toMatch('belum tersimpan');
  expect(await outcomeOf(addition(1))).toBeNull();
  await until(({ cart }) => cart.data?.items[0]?.qty_ordered === 4);
});

test('a membership that is added again is in the cart once, though the answer is lost', async () => {
  const addUpgrade = () => outcomeOf(addition(1, UPGRADE));
  expect(await Promise.all([addUpgrade(), addUpgrade()])).toEqual([null, null]);
  await backend.lose('/api/domvela/cart/minicart/items');
  expect(await addUpgrade()).toBeNull();
  const { items } = await until(({ cart }) => !isCartPending(cart) && cart.data);
  expect(items).toMatchObject([{ sku: SOFA }, { sku: UPGRADE, qty_ordered: 1 }]);

  // A membership that lies in the cart unticked isn't about to be paid.
  await outcomeOf(CartActions.cartUpdateRequest({ items: [{ sku: UPGRADE, is_checked: false }] }));
  await backend.rule({ path: '/api/domvela/cart/minicart/items', times: 1, drop: true });
  expect(await addUpgrade()).toMatch('belum tersimpan');
});

test('a membership in the cart doesn’t prove that one for another card, or another product, was added', async () => {
  const shipping = { delivery_method: 'delivery' };
  const upgrade = (utm_parameter: string) => ({ ...line(1, UPGRADE), utm_parameter, shipping });
  const put = (...items: LineChange[]) => outcomeOf(CartActions.cartUpdateRequest({ items }));
  expect(await put(upgrade('temp_member=TOM1'))).toBeNull();
  for (const lostItems of [
    [upgrade('temp_member=TOM2')],
    [upgrade('temp_member=TOM1'), { ...line(1), shipping }],
  ]) {
    await backend.rule({ path: '/api/domvela/cart/minicart/items', times: 1, drop: true });
    expect(await put(...lostItems)).toMatch('belum tersimpan');
  }
});

test('an addition that never arrived is not taken for the one before it', async () => {
  const path = '/api/domvela/cart/minicart/items';
  await backend.rule({ path, times: 1, delayMs: 60 });
  const firstAddition = outcomeOf(addition(1));
  await new Promise((resolve) => setTimeout(resolve, 20));
  await ask(CartActions.cartRequest(), ({ cart }) => cart.success);
  await backend.rule({ path, times: 1, drop: true });
  expect(await Promise.all([firstAddition, outcomeOf(addition(1))])).toEqual([
    null,
    expect.stringMatching('belum tersimpan'),
  ]);
});

test('unticking a line keeps the pieces that are being added to it', async () => {
  await backend.delay('/api/domvela/cart/minicart/items', 60);
  const firstAddition = outcomeOf(addition(1));
  await new Promise((resolve) => setTimeout(resolve, 20));
  const unticking = CartActions.cartUpdateRequest({ items: [{ sku: SOFA, is_checked: false }] });
  expect(await Promise.all([firstAddition, outcomeOf(unticking)])).toEqual([null, null]);
  const { items } = await until(({ cart }) => !isCartPending(cart) && cart.data);
  expect(items).toMatchObject([{ qty_ordered: 2, is_checked: false }]);
});

test('a product that is added while another line is unticked is in the cart, though the answer is lost', async () => {
  await backend.lose('/api/domvela/cart/minicart/items');
  const untickedLine = { ...line(1), is_checked: false };
  const items = [untickedLine, { ...line(1, '10000002'), shipping: {} }];
  expect(await outcomeOf(CartActions.cartUpdateRequest({ items }))).toBeNull();
  await until(({ cart }) => cart.data?.items.length === 2);
});

test('lines that the total leaves out are unticked before the payment, not paid', async () => {
  await keepToken('token');
  await backend.patch({ sessions: { token: 1001 } });
  await outcomeOf(addition(1));
  await ask(change(1, '10000002'), ({ cart }) => cart.createCartSuccess);
  const { minicart_id = '', items } = await until(({ cart: { data } }) => data?.items[1] && data);
  const faultyItems = items.map((item) => ({ ...item, is_error: item.sku === SOFA }));
  await backend.patch({ carts: { [minicart_id]: { items: faultyItems } } });
  await ask(CartActions.cartRequest(), ({ cart }) => cart.data?.items[0]?.is_error);
  const pay = () =>
    new Promise<string | undefined>((resolve) => {
      const request = { selected_count: 2, payment_cart_id: null };
      store.dispatch(
        CartActions.cartProcessRequest(request, '', (failure, answer) =>
          resolve(failure ?? answer?.payment_cart_id),
        ),
      );
    });
  const refusal = { error: true, message: 'Coba lagi nanti' };
  const path = '/api/domvela/cart/minicart/items';
  await backend.rule({ method: 'POST', path, times: 1, body: refusal });
  expect(await pay()).toBe(refusal.message);
  const paymentId = await pay();
  expect((await backend.requests()).at(-1)?.body).toMatchObject({ data: { selected_count: 1 } });
  const { handovers } = await backend.data();
  expect(handovers[String(paymentId)]?.items).toMatchObject([{ sku: '10000002' }]);
  await until(({ cart }) => cart.data?.items[0]?.is_checked === false);
});

test.each([
  [MEMBERSHIP, { is_paid_member: true }],
  [UPGRADE, { group: { ZBT: 'ORE0001006' } }],
])(
  'a membership (%s) that was paid on another device is not paid again; the others are, without it',
  async (sku, profile) => {
    await keepToken('token');
    await backend.patch({ sessions: { token: 1006 } });
    await ask(change(1, sku), ({ cart }) => cart.data?.items[1]);
    const handOver = () =>
      new Promise((resolve) => {
        const request = { selected_count: 2, payment_cart_id: null };
        store.dispatch(CartActions.cartProcessRequest(request, '', resolve));
      });
    expect(await handOver()).toBeNull();
    await backend.patch({ customers: { 1006: { profile } } });
    expect(await handOver()).toMatch(/^Anda sudah memiliki Membership/);
    const untick = CartActions.cartUpdateRequest({ items: [{ sku, is_checked: false }] });
    await ask(untick, ({ cart }) => cart.data?.items[1]?.is_checked === false);
    expect(await handOver()).toBeNull();
  },
);

test('an order that was just paid isn’t missing while a part of the back end doesn’t know of it', async () => {
  invalidateTags(['orders']);
  const path = '/api/domvela/order/detail';
  await backend.rule({ path, times: 1, delayMs: 100, status: 404 });
  store.dispatch(OrderActions.orderRequest('UVR260001', 'rina@example.test'));
  const { isMissing } = await until(({ order }) => !order.fetching && order);
  expect(isMissing).toBe(false);
});

const repeatOrder = () =>
  new Promise((resolve) => {
    const order = { reserved_order_no: 'UVR260011', minicart_id: '' };
    store.dispatch(OrderActions.orderRecreateRequest(order, resolve));
  });

test('an order that is repeated again before its products have arrived is in the cart once', async () => {
  await storage.removeItem('minicart_id');
  expect(await Promise.all([repeatOrder(), repeatOrder()])).toEqual([null, null]);
  const cart = (await backend.data()).carts[String(await storage.getItem('minicart_id'))];
  expect(cart?.items).toMatchObject([{ qty_ordered: 1 }]);
});

test('changes that need a new cart at the same time get the same one', async () => {
  const otherIds = Object.keys((await backend.data()).carts);
  await storage.removeItem('minicart_id');
  await backend.rule({ method: 'POST', path: '/api/domvela', delayMs: 30 });
  expect(await Promise.all([outcomeOf(addition(2)), repeatOrder()])).toEqual([null, null]);
  const newCarts = Object.values((await backend.data()).carts).filter(
    ({ minicart_id }) => !otherIds.includes(minicart_id),
  );
  expect(newCarts).toMatchObject([{ minicart_id: await storage.getItem('minicart_id') }]);
  expect(newCarts[0]?.items).toHaveLength(2);
  // A cart that was just made needs no look into it.
  const sentRequests = (await backend.requests())
    .map(({ method, path }) => `${method} ${path}`)
    .filter((request) => request.includes('/cart/'));
  const creationIndex = sentRequests.lastIndexOf('POST /api/domvela/cart/minicart');
  expect(sentRequests[creationIndex + 1]).toMatch(/^POST/);
});

test('what was meant for a cart that was left never comes into the next one', async () => {
  const path = '/api/domvela/cart/minicart/items';
  await backend.rule({ path, times: 2, drop: true });
  const changeOutcome = new Promise((resolve) => {
    store.dispatch({ ...change(5), callback: resolve });
  });
  const additionOutcome = outcomeOf({
    ...addition(1),
    data: { items: [{ ...line(1, '10000002'), shipping: {} }] },
  });
  const lostRequests = async () =>
    (await backend.requests()).filter(({ status }) => status === null);
  while ((await lostRequests()).length < 2) await new Promise((resolve) => setTimeout(resolve, 10));
  store.dispatch(CartActions.cartDeleteRequest());
  expect(await outcomeOf(addition(2))).toBeNull();
  expect(await changeOutcome).toMatch('keranjang sebelumnya');
  expect(await additionOutcome).toMatch('keranjang Anda');
  const id = String(await storage.getItem('minicart_id'));
  expect((await backend.data()).carts[id]?.items).toMatchObject([{ sku: SOFA, qty_ordered: 2 }]);
});

test('what was paid never comes back into the cart, though an answer about it was lost', async () => {
  const path = '/api/domvela/cart/minicart/items';
  await backend.rule({ path, times: 1, delayMs: 60, drop: true });
  const firstChange = outcomeOf(change(2));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(await Promise.all([firstChange, outcomeOf(change(3))])).toEqual([null, null]);
  const id = String(await storage.getItem('minicart_id'));
  await backend.patch({ carts: { [id]: { items: [] } } });
  await paymentCart.forget();
  // Longer than the back end may still work on the lost request.
  await new Promise((resolve) => setTimeout(resolve, 20_000));
  expect((await backend.data()).carts[id]?.items).toEqual([]);
});

test.each([
  ['another tab has begun', 'storage', { key: 'minicart_id' }],
  ['was begun before the back button returned to the tab', 'pageshow', { persisted: true }],
])('a tab shows the cart that %s', async (_, event, facts) => {
  const [cart] = Object.values((await backend.data()).carts);
  await backend.patch({ carts: { [event]: { ...cart, minicart_id: event } } });
  await storage.setItem('minicart_id', event);
  dispatchEvent(Object.assign(new Event(event), facts));
  await until(({ cart: { data } }) => data?.minicart_id === event);
});

test('a cart that the back end has lost is replaced, whether it is changed or shown', async () => {
  const lose = async () => {
    const id = String(await storage.getItem('minicart_id'));
    await backend.patch({ carts: { [id]: null } });
  };
  await lose();
  expect(await outcomeOf(addition(2))).toBeNull();
  await until(({ cart }) => cart.data?.items[0]?.qty_ordered === 2);
  await lose();
  // Two requests find out at the same time: the second one counts.
  store.dispatch(CartActions.cartRequest());
  const failure = await new Promise((resolve) => {
    store.dispatch(CartActions.cartRequest(undefined, resolve));
  });
  expect([failure, store.getState().cart.data?.items]).toEqual([null, []]);
  expect(await outcomeOf(addition(3))).toBeNull();
  await until(({ cart }) => cart.data?.items[0]?.qty_ordered === 3);
  // If no new cart can be made at once, the lost one doesn't stay on the screen for good.
  await lose();
  await backend.lose('/api/domvela/cart/minicart');
  await ask(CartActions.cartRequest(), ({ cart }) => cart.err);
  dispatchEvent(new Event('online'));
  await until(({ cart }) => cart.data?.items.length === 0);
});

test('a cart that the back end no longer finds is replaced before anything is put into it', async () => {
  const id = await storage.getItem('minicart_id');
  await backend.rule({ path: `/api/domvela/cart/minicart/${id}`, status: 404 });
  await ask(CartActions.cartRequest(), ({ cart }) => !cart.fetching);
  expect(await storage.getItem('minicart_id')).not.toBe(id);
});

test.each([
  ['has lost its connection', { drop: true }],
  ['is overloaded', { status: 503 }],
  ['answers with something else', { body: { data: 'Selamat datang' } }],
  ['refuses every cart', { body: { error: true, message: 'Sedang dalam pemeliharaan' } }],
])('a cart is kept when the back end %s', async (_, fault) => {
  const id = await storage.getItem('minicart_id');
  await backend.rule({ method: 'GET', path: '/api/domvela/cart/minicart', ...fault });
  await ask(CartActions.cartRequest(), ({ cart }) => cart.err);
  expect(await storage.getItem('minicart_id')).toBe(id);
});

test.each([
  [
    'doesn’t find the new one at first',
    200,
    { body: { error: true, message: 'Keranjang tidak ditemukan' } },
  ],
  ['answers `null` for an empty one', 5000, { body: { error: null, data: null } }],
  ['answers 404 for an empty one', 5000, { status: 404 }],
])('a cart that has ended is replaced though the back end %s', async (_, ms, answer) => {
  const id = String(await storage.getItem('minicart_id'));
  await backend.patch({ carts: { [id]: null } });
  await backend.rule({ method: 'GET', path: '/api/domvela/cart/minicart', ...answer });
  const outcome = outcomeOf(addition(2));
  await Promise.race([outcome, new Promise((resolve) => setTimeout(resolve, ms))]);
  await backend.clearRules();
  expect(await outcome).toBeNull();
  const { carts } = await backend.data();
  const ownCart = carts[String(await storage.getItem('minicart_id'))];
  expect(ownCart?.items).toMatchObject([{ qty_ordered: 2 }]);
});

test('a product stays in a cart that was empty, though another one is refused at the same time', async () => {
  await outcomeOf(CartActions.cartDeleteItemRequest({ items: [{ sku: SOFA }] }) as never);
  const body = { error: null, data: null };
  await backend.rule({ method: 'GET', path: '/api/domvela/cart', times: 5, body });
  const outcomes = await Promise.all([
    outcomeOf(addition(1)),
    outcomeOf(addition(999, '10000002')),
  ]);
  expect(outcomes).toEqual([null, expect.stringMatching('Maksimal')]);
  const { carts } = await backend.data();
  const ownCart = carts[String(await storage.getItem('minicart_id'))];
  expect(ownCart?.items).toMatchObject([{ sku: SOFA }]);
});

test('when the back end answers a change with another cart, that is the phone’s from then on', async () => {
  const cart = { ...store.getState().cart.data, minicart_id: 'mc-own' };
  await backend.patch({ carts: { 'mc-own': cart } });
  const path = '/api/domvela/cart/minicart/items';
  await backend.rule({ path, times: 1, body: { error: null, data: cart } });
  expect(await outcomeOf(addition(1))).toBeNull();
  await until(({ cart: { data } }) => data?.minicart_id === 'mc-own');
});

test.each([
  ['is answered with `null`', 30, { delayMs: 60, body: { error: null, data: null } }],
  ['is refused', 100, { body: { error: true, message: 'Keranjang tidak ditemukan' } }],
])(
  'a change goes into the cart that has replaced the old one, though the old one %s',
  async (_, delayMs, oldCartRule) => {
    await outcomeOf(addition(1, '10000002'));
    const id = await storage.getItem('minicart_id');
    const cart = { ...(await until((state) => !isCartPending(state.cart) && state.cart.data)) };
    cart.minicart_id = 'mc-own';
    await backend.patch({ carts: { 'mc-own': cart } });
    const path = '/api/domvela/cart/minicart';
    const body = { error: null, data: cart };
    await backend.rule({ path: `${path}/items`, times: 1, delayMs, body });
    const firstChange = outcomeOf(change(2));
    while ((await backend.requests()).at(-1)?.method !== 'POST')
      await new Promise((resolve) => setTimeout(resolve, 1));
    await backend.rule({ path: `${path}/${id}`, ...oldCartRule });
    const untick = { sku: '10000002', is_checked: false };
    const secondChange = outcomeOf(CartActions.cartUpdateRequest({ items: [untick] }));
    expect(await Promise.all([firstChange, secondChange])).toEqual([null, null]);
    const { carts } = await backend.data();
    expect(carts['mc-own']?.items[1]).toMatchObject(untick);
  },
);

test('a cart that is shown as it was before a change doesn’t undo the change', async () => {
  const showOlder = async () => {
    const body = { error: null, data: store.getState().cart.data };
    await backend.rule({ method: 'GET', path: '/api/domvela/cart', times: 2, body });
  };
  await showOlder();
  // The first look comes before the change.
  expect(await outcomeOf(change(3))).toBeNull();
  const untick = CartActions.cartUpdateRequest({ items: [{ sku: SOFA, is_checked: false }] });
  expect(await outcomeOf(untick)).toBeNull();
  const { items } = await until(({ cart }) => !isCartPending(cart) && cart.data);
  expect(items).toMatchObject([{ qty_ordered: 3, is_checked: false }]);

  await outcomeOf(CartActions.cartDeleteItemRequest({ items: [{ sku: SOFA }] }) as never);
  await showOlder();
  expect(await outcomeOf(addition(1))).toBeNull();
  await until(({ cart }) => !isCartPending(cart) && cart.data?.items[0]?.is_checked);
});

test('after a change without a cart in its answer, a cart with an earlier quantity is accepted at once', async () => {
  await outcomeOf(change(2));
  const path = '/api/domvela/cart/minicart/items';
  await backend.rule({ path, times: 1, isServed: true, body: { error: null, data: null } });
  await outcomeOf(change(1));
  const before = (await backend.requests()).length;
  await ask(CartActions.cartRequest(), ({ cart: { success, data } }) =>
    Boolean(success && data?.items[0]?.qty_ordered === 1),
  );
  expect((await backend.requests()).length - before).toBeLessThan(4);
});

test('a cart that the back end seems to have lost for a moment is kept', async () => {
  const id = await storage.getItem('minicart_id');
  const body = { error: null, data: null };
  await backend.rule({ method: 'GET', path: '/api/domvela/cart', body });
  const increase = CartActions.cartUpdateRequest({ items: [{ sku: SOFA, qty_ordered: 3 }] });
  expect(await outcomeOf(increase)).toMatch('tidak ada di keranjang');
  expect(await storage.getItem('minicart_id')).toBe(id);
});

test('a cart without lines, or with nameless ones, is requested again', async () => {
  const readRule = { method: 'GET', path: '/api/domvela/cart', times: 1 };
  await backend.rule({ ...readRule, body: { error: null, data: { items: [line(1)] } } });
  await ask(CartActions.cartRequest(), ({ cart }) => cart.err);
  dispatchEvent(new Event('online'));
  await until(({ cart }) => cart.success && cart.data?.items.length === 1);
  for (const data of [{}, null]) {
    await backend.rule({ ...readRule, body: { error: null, data } });
    await ask(CartActions.cartRequest(), ({ cart }) => cart.success && cart.data?.items[0]);
  }
  const data = { minicart_id: 'mc', items: [{ sku: 'A', name: {}, qty_ordered: 2 }] };
  await backend.rule({ ...readRule, body: { data } });
  await ask(CartActions.cartRequest(), ({ cart }) => cart.data?.items[0]?.sku === 'A');
  dispatchEvent(new Event('online'));
  await until(({ cart }) => cart.data?.items[0]?.name);
});

test('a hand-over needs no id in its answer, and an older payment that is refused gives way to a new one', async () => {
  await keepToken('token');
  await backend.patch({ sessions: { token: 1001 } });
  const path = '/api/domvela/cart/process';
  const handOver = (payment_cart_id: string | null) =>
    new Promise((resolve) => {
      const request = { selected_count: 1, payment_cart_id };
      store.dispatch(
        CartActions.cartProcessRequest(request, '', (failure, answer) =>
          resolve(failure ?? answer?.payment_cart_id),
        ),
      );
    });
  for (const data of [null, {}, 'OK']) {
    await backend.rule({ path, times: 2, body: { error: null, data } });
    expect(await handOver('pay-open')).toBe('pay-open');
    expect(await handOver(null)).toBe(await storage.getItem('minicart_id'));
  }
  // It may have been paid, so nothing new is begun before the shopper knows.
  const refusal = { error: true, message: 'Pembayaran sudah berakhir.' };
  await backend.rule({ path, times: 2, body: refusal });
  expect(await handOver('pay-paid')).toMatch(
    /^Pembayaran sudah berakhir\. Periksa di halaman Order/,
  );
  expect(await handOver('pay-paid')).toMatch(/^pay-(?!paid)/);
});

test('a cart that was being loaded when a change was refused is loaded again', async () => {
  await backend.rule({ method: 'GET', path: '/api/domvela/cart', times: 1, delayMs: 40 });
  await ask(change(2), ({ cart }) => cart.createCartSuccess);
  await ask(change(1, 'nothing'), (state) => state.cart.err);
  await until(({ cart }) => cart.data?.items[0]?.qty_ordered === 2);
});

test.each([1, 2])(
  'a cart whose request is refused %d times is loaded all the same',
  async (times) => {
    const body = { error: true };
    await backend.rule({ method: 'GET', path: '/api/domvela/cart', times, body });
    await ask(CartActions.cartRequest(), ({ cart }) => cart.success && cart.data?.items.length);
  },
);

test('when a cart can’t be created, the store has the reason, and `showErr` for code 200', async () => {
  await storage.removeItem('minicart_id');
  const body = { errors: { message: 'Keranjang penuh', code: 200 } };
  await backend.rule({ method: 'POST', path: '/api/domvela/cart/minicart', times: 1, body });
  const cart = await ask(CartActions.cartCreateRequest(), (state) => state.cart.err && state.cart);
  expect(cart).toMatchObject({ err: 'Keranjang penuh', showErr: true, fetching: false });
});
