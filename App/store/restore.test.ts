import PersistConfig from './PersistConfig';

const STORED = `persist:${PersistConfig.storeConfig.key}`;
const { reducerVersion } = PersistConfig;

const cart = { data: { minicart_id: 'C1', items: [], subtotal: 0 }, fetching: true, success: true };
const order = { data: ['of the last launch'] };

const keep = (records: Record<string, unknown>, version: string) => {
  const texts = Object.entries(records).map(([key, record]) => [key, JSON.stringify(record)]);
  localStorage.setItem(STORED, JSON.stringify(Object.fromEntries(texts)));
  localStorage.setItem('reducerVersion', version);
  localStorage.setItem('minicart_id', 'C1');
  localStorage.setItem('access_token', 'secret');
};

/** Starts the app's store as a new launch does. */
async function launch() {
  jest.resetModules();
  const { store } = await import('@/main/runningStore');
  const { restored } = await import('./restore');
  await restored;
  return store;
}

beforeEach(() => {
  localStorage.clear();
});

test('the kept records come back whole, without the requests that were running', async () => {
  keep({ cart, order }, reducerVersion);
  const state = (await launch()).getState();
  expect(state.cart).toMatchObject({ ...cart, fetching: false });
  expect(state.order).not.toEqual(order);
  expect(state.user).toHaveProperty('fetching', false);
  expect(localStorage.getItem('minicart_id')).toBe('C1');
  expect(localStorage.getItem('access_token')).toBe('secret');
});

test('a kept record is as its type says, whatever was kept', async () => {
  const banner = { _id: 'B1', img_src: '7' };
  keep(
    { category: { payload: 'x' }, home: { banner: [null, { ...banner, img_src: 7 }] }, user: 'x' },
    reducerVersion,
  );
  const { category, home, user } = (await launch()).getState();
  expect(category.payload).toBeNull();
  expect(home.banner).toEqual([banner]);
  expect(user.wishlist).toEqual([]);
});

test('the kept balance and vouchers stay in sight while they are loaded again', async () => {
  const user = {
    member: { point: 120, point_amount: 12_000 },
    voucher: { arrvoucher: [], totamount: 7 },
    onlineVoucher: { voucher_list: [] },
  };
  keep({ auth: { user: { customer_id: 7 } }, user }, reducerVersion);
  localStorage.removeItem('minicart_id');
  const store = await launch();
  const asked: string[] = [];
  globalThis.fetch = jest.fn(async (address) => {
    asked.push(new URL(String(address)).pathname);
    throw new TypeError('Failed to fetch');
  });
  const { firstScreen } = await import('@/kit/loading/firstScreen');
  const { followServices } = await import('@/main/services');
  firstScreen.markShown();
  const end = followServices();
  while (!store.getState().user.errOnlineVoucher)
    await new Promise((resolve) => setTimeout(resolve, 5));
  end();
  const wallet = asked.filter((path) => /card$|vouchers$/.test(path));
  expect([wallet.length, new Set(wallet).size]).toEqual([3, 3]);
  expect(store.getState().user).toMatchObject(user);
});

test('after two failures in a row only the sign-in is left, after three not even that', async () => {
  const auth = { user: { customer_id: 7, email: 'rina@example.test' } };
  keep({ auth, cart, prevSearch: { data: ['sofa'] } }, reducerVersion);
  const fail = async () => {
    const store = await launch();
    const { countFailure } = await import('./failures');
    await countFailure(store);
    const { auth, cart, prevSearch } = (await launch()).getState();
    return [auth.user?.customer_id, cart.data?.minicart_id, prevSearch.data[0]];
  };
  expect(await fail()).toEqual([7, 'C1', 'sofa']);
  expect(await fail()).toEqual([7, undefined, undefined]);
  expect(localStorage.getItem('access_token')).toBe('secret');
  expect(await fail()).toEqual([undefined, undefined, undefined]);
  expect(localStorage.getItem('access_token')).toBeNull();
});

test('a customer whose token is gone is signed out; one whose token nobody can read is not', async () => {
  keep({ auth: { user: { customer_id: 7 } } }, reducerVersion);
  const read = localStorage.getItem;
  const denied = jest.spyOn(localStorage, 'getItem').mockImplementation((key) => {
    if (key === 'access_token') throw new Error('denied');
    return read(key);
  });
  expect((await launch()).getState().auth.user).toMatchObject({ customer_id: 7 });
  denied.mockRestore();
  localStorage.removeItem('access_token');
  expect((await launch()).getState().auth.user).toBeUndefined();
});

test('records of another version are deleted before they could come back', async () => {
  keep({ cart }, '1.2');
  const store = await launch();
  expect(store.getState().cart.data).toBeNull();
  expect(localStorage.getItem(STORED)).toBeNull();
  expect(localStorage.getItem('minicart_id')).toBe('');
  expect(localStorage.getItem('access_token')).toBeNull();

  // From then on the phone keeps records again.
  const { default: CartActions } = await import('./cart');
  store.dispatch(CartActions.cartFailure('Gagal'));
  while (!localStorage.getItem(STORED)?.includes('Gagal'))
    await new Promise((resolve) => setTimeout(resolve, 5));
  expect((await launch()).getState().cart.err).toBe('Gagal');
});

test.each([
  ['stored records that nobody can read', () => localStorage.setItem(STORED, '{"cart":')],
  [
    'a storage that refuses to be read',
    () =>
      jest.spyOn(localStorage, 'getItem').mockImplementation(() => {
        throw new Error('denied');
      }),
  ],
])('the app starts with %s', async (_, damage) => {
  localStorage.setItem('reducerVersion', reducerVersion);
  damage();
  const store = await launch();
  jest.restoreAllMocks();
  expect(store.getState().cart.data).toBeNull();
});
