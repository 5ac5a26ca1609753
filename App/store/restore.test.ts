import { PersistConfig } from './kept';

const { key, reducerVersion } = PersistConfig;

const cart = { data: { minicart_id: 'C1', items: [], subtotal: 0 }, fetching: true };
const order = { data: ['of the last launch'] };
const rina = { customer_id: 7, email: '', first_name: 'Rina', is_paid_member: false };

const rowOf = (name: string) => localStorage.getItem(`${key}:${name}`);

const until = async (isFound: () => unknown) => {
  while (!isFound()) await new Promise((resolve) => setTimeout(resolve, 5));
};

const keep = (records: Record<string, unknown>, version = reducerVersion) => {
  for (const [name, record] of Object.entries(records))
    localStorage.setItem(`${key}:${name}`, JSON.stringify(record));
  localStorage.setItem('reducerVersion', version);
  localStorage.setItem('minicart_id', 'C1');
  localStorage.setItem('access_token', 'secret');
};

let endLast = () => {};

/** Starts the app's store as a new launch does; the store before it sends and writes no more. */
async function launch() {
  endLast();
  jest.resetModules();
  const { otherTabs } = await import('@/platform/otherTabs');
  const { store, sagasManager } = await import('@/main/runningStore');
  endLast = () => {
    otherTabs.isOver = () => true;
    sagasManager.cancel();
  };
  const { restored } = await import('./restore');
  await restored;
  return store;
}

beforeEach(() => {
  localStorage.clear();
});
afterAll(() => endLast());

test('the kept records come back whole, without the requests that were running', async () => {
  const forgetPass = { email: 'rina@example.test' };
  keep({ auth: { user: rina, forgetPass }, cart, order });
  const store = await launch();
  const state = store.getState();
  expect(state.cart).toMatchObject({ ...cart, fetching: false });
  expect(state.order).not.toEqual(order);
  expect(state.user).toHaveProperty('fetching', false);
  expect(localStorage.getItem('minicart_id')).toBe('C1');
  expect(localStorage.getItem('access_token')).toBe('secret');
  // A field that only older versions have kept is removed.
  store.dispatch({ type: 'ANY' });
  await until(() => !rowOf('auth')?.includes('forgetPass'));
  expect(rowOf('auth')).toContain('customer_id');
});

test('a restored record matches its type, whatever the phone has stored', async () => {
  const banner = { _id: 'B1', img_src: '7' };
  keep({
    category: { payload: 'x' },
    home: { banner: [null, { ...banner, img_src: 7 }] },
    user: 'x',
  });
  const { category, home, user } = (await launch()).getState();
  expect(category.payload).toBeNull();
  expect(home.banner).toEqual([banner]);
  expect(user.wishlist).toBeNull();
});

test('the kept balance and vouchers stay in sight while they are loaded again', async () => {
  const user = {
    member: { point: 120, point_amount: 12_000 },
    voucher: { arrvoucher: [], totamount: 7 },
    onlineVoucher: { voucher_list: [] },
  };
  keep({ auth: { user: { customer_id: 7 } }, user });
  localStorage.removeItem('minicart_id');
  const store = await launch();
  const requestedPaths: string[] = [];
  globalThis.fetch = jest.fn(async (address) => {
    requestedPaths.push(new URL(String(address)).pathname);
    throw new TypeError('Failed to fetch');
  });
  const { firstScreen } = await import('@/kit/loading/firstScreen');
  const { followServices } = await import('@/main/services');
  firstScreen.markShown();
  const end = followServices();
  await until(() => store.getState().user.errOnlineVoucher);
  end();
  const wallet = requestedPaths.filter((path) => /card$|vouchers$/.test(path));
  expect([wallet.length, new Set(wallet).size]).toEqual([3, 3]);
  expect(store.getState().user).toMatchObject(user);
});

test('records that an older version has kept in one row are moved over, of wishes only the SKUs', async () => {
  const auth = { user: { customer_id: 7 } };
  const items = ['S1', 'S2'].map((sku) => ({ name: 'Sofa', variants: [{ sku }, { sku: 'S3' }] }));
  const texts = Object.entries({ auth, user: { wishlist: { items } }, cart, order }).map(
    ([name, record]) => [name, JSON.stringify(record)],
  );
  // Newer than the rest: the last move was not finished.
  keep({ prevSearch: { data: ['sofa'] } });
  localStorage.setItem(
    key,
    JSON.stringify({
      ...Object.fromEntries(texts),
      prevSearch: '{"data":["meja"]}',
      _persist: '{}',
    }),
  );
  for (const isMoved of [false, true]) {
    expect(localStorage.getItem(key) === null).toBe(isMoved);
    const state = (await launch()).getState();
    expect(state).toMatchObject({
      auth,
      user: { wishlist: { skus: ['S1', 'S2'] } },
      cart: { data: cart.data },
      prevSearch: { data: ['sofa'] },
    });
    await until(() => !localStorage.getItem(key));
  }
  expect(rowOf('user')).not.toContain('Sofa');
  expect(rowOf('order')).toBeNull();
});

test('an unreadable row loses only its own record; a change writes only its own row', async () => {
  keep({ auth: { user: rina }, cart, user: {}, prevSearch: { data: ['sofa'] } });
  localStorage.setItem(`${key}:cart`, '{"data":');
  const getItem = localStorage.getItem;
  jest.spyOn(localStorage, 'getItem').mockImplementation((name) => {
    if (name === `${key}:user`) throw new Error('Row too big to fit into CursorWindow');
    return getItem(name);
  });
  const store = await launch();
  expect(store.getState()).toMatchObject({
    auth: { user: { customer_id: 7 } },
    cart: { data: null },
    prevSearch: { data: ['sofa'] },
  });

  const setItemSpy = jest.spyOn(localStorage, 'setItem');
  const { default: PrevSearchActions } = await import('./prevSearch');
  const { default: CartActions } = await import('./cart');
  store.dispatch(CartActions.cartRequest());
  store.dispatch(PrevSearchActions.prevSearchAdd('meja'));
  await until(() => rowOf('prevSearch')?.includes('meja'));
  expect(setItemSpy.mock.calls.map(([name]) => name)).toEqual([`${key}:prevSearch`]);
  jest.restoreAllMocks();
});

test('a full phone signs nobody out, and never shows one customer as another', async () => {
  keep({ auth: { user: { customer_id: 7 } }, user: { member: { point: 120 } } });
  const setItemSpy = jest.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  const store = await launch();
  const { default: AuthActions } = await import('./auth');
  store.dispatch(AuthActions.authSetDeviceTokenSuccess({ device_token: 'D1' }));
  await until(() => setItemSpy.mock.calls.length);
  expect((await launch()).getState().auth.user?.customer_id).toBe(7);

  const otherCustomer = { customer_id: 8, email: '', first_name: 'Budi', is_paid_member: false };
  store.dispatch(AuthActions.authSuccess(otherCustomer));
  await until(() => rowOf('auth') === null);
  expect(rowOf('user')).toBeNull();
  expect((await launch()).getState().auth.user).toBeNull();
  setItemSpy.mockRestore();
});

test('after two failures in a row only the sign-in is left, after three not even that', async () => {
  const auth = { user: { customer_id: 7, email: 'rina@example.test' } };
  keep({ auth, cart, prevSearch: { data: ['sofa'] } });
  localStorage.setItem('BANK_INSTALLMENT', '[{"bank_name":"BCA"}]');
  const fail = async () => {
    const store = await launch();
    const { countFailure } = await import('./failures');
    await countFailure(store);
    const { auth, cart, prevSearch } = (await launch()).getState();
    return [auth.user?.customer_id, cart.data?.minicart_id, prevSearch.data[0]];
  };
  // Counted by a clock that has been put back since.
  localStorage.setItem('failures', JSON.stringify({ at: Date.now() + 3_600_000, count: 2 }));
  expect(await fail()).toEqual([7, 'C1', 'sofa']);
  expect(localStorage.getItem('BANK_INSTALLMENT')).not.toBeNull();
  expect(await fail()).toEqual([7, undefined, undefined]);
  expect(localStorage.getItem('BANK_INSTALLMENT')).toBeNull();
  expect(localStorage.getItem('access_token')).toBe('secret');
  expect(await fail()).toEqual([undefined, undefined, undefined]);
  expect(localStorage.getItem('access_token')).toBeNull();
});

/** Makes the storage refuse these calls for some keys until the returned function is called. */
function refuse(names: ('getItem' | 'setItem' | 'removeItem')[], refusedKeys: RegExp) {
  const { getItem, setItem, removeItem } = localStorage;
  const originalCalls = { getItem, setItem, removeItem };
  for (const name of names)
    localStorage[name] = (key: string, value?: string) => {
      if (refusedKeys.test(key)) throw new Error('refused');
      return originalCalls[name](key, value ?? '') as never;
    };
  return () => {
    Object.assign(localStorage, originalCalls);
  };
}

test.each([
  ['the customer’s token', { user: rina }, {}, /^$/, [7, 7]],
  [
    'no version, which a full phone has refused',
    { user: rina },
    { reducerVersion: '' },
    /^$/,
    [7, 7],
  ],
  ['no token', { user: rina }, { access_token: '' }, /^$/, []],
  ['a token that can’t be read yet', { user: rina }, {}, /access_token/, [undefined, 7]],
  ['a record that can’t be read yet', { user: rina }, {}, /:auth/, [undefined, 7]],
  ['a storage that can’t be read yet', { user: rina }, {}, /./, [undefined, 7]],
  ['a token alone', {}, {}, /^$/, []],
] as const)('a start with %s', async (_, auth, storedTexts, unreadableKeys, [firstId, laterId]) => {
  keep({ auth, user: { member: { point: 120, point_amount: 12_000 } } });
  for (const [name, value] of Object.entries(storedTexts)) localStorage.setItem(name, value);
  const allow = refuse(['getItem'], unreadableKeys);
  const store = await launch();
  const { readToken } = await import('@/http/token');
  const { default: PrevSearchActions } = await import('./prevSearch');
  const signedInId = async () => {
    const { auth, user } = store.getState();
    expect([Boolean(await readToken()), user.member.point]).toEqual(
      auth.user ? [true, 120] : [false, undefined],
    );
    return auth.user?.customer_id;
  };
  expect(await signedInId()).toBe(firstId);
  store.dispatch(PrevSearchActions.prevSearchAdd('sofa'));
  await new Promise((resolve) => setTimeout(resolve, 350));
  allow();
  store.dispatch(PrevSearchActions.prevSearchAdd('meja'));
  await until(() => rowOf('prevSearch')?.includes('meja'));
  expect(await signedInId()).toBe(laterId);
  expect(Boolean(rowOf('user')?.includes('120'))).toBe(laterId === 7);
  expect((await launch()).getState().auth.user?.customer_id).toBe(laterId);
});

test('a sign-in that an older version has kept waits until the token can be read', async () => {
  keep({});
  localStorage.setItem(key, JSON.stringify({ auth: JSON.stringify({ user: rina }) }));
  const allow = refuse(['getItem'], /access_token/);
  expect((await launch()).getState().auth.user).toBeNull();
  await new Promise((resolve) => setTimeout(resolve, 350));
  allow();
  expect((await launch()).getState().auth.user).toMatchObject(rina);
});

test('a token that can’t be read is tried again with each change of the store, not all the time', async () => {
  keep({ auth: { user: rina } });
  const allow = refuse(['getItem'], /access_token/);
  const store = await launch();
  const listener = jest.fn();
  store.subscribe(listener);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  allow();
  expect(listener).not.toHaveBeenCalled();
});

test.each([
  ['records', /^persist/],
  ['keychain', /access_token/],
])('a sign-out holds after a restart, though the %s can’t be written', async (_, refusedKeys) => {
  keep({ auth: { user: rina }, user: { member: { point: 120, point_amount: 12_000 } } });
  const store = await launch();
  const { forgetToken, readToken } = await import('@/http/token');
  const { default: AuthActions } = await import('./auth');
  const allow = refuse(['setItem', 'removeItem'], refusedKeys);
  await forgetToken();
  store.dispatch(AuthActions.authLogoutSuccess());
  await new Promise((resolve) => setTimeout(resolve, 350));
  expect(await readToken()).toBeNull();
  allow();
  const { auth, user } = (await launch()).getState();
  expect([auth.user, user.member.point]).toEqual([null, undefined]);
});

test('a guest’s tab writes nothing over the sign-in of another one', async () => {
  const store = await launch();
  const { default: AuthActions } = await import('./auth');
  const { default: PrevSearchActions } = await import('./prevSearch');
  keep({ auth: { user: rina } });
  store.dispatch(AuthActions.authSetDeviceTokenSuccess({ device_token: 'D1' }));
  store.dispatch(PrevSearchActions.prevSearchAdd('sofa'));
  await until(() => rowOf('prevSearch')?.includes('sofa'));
  expect((await launch()).getState().auth.user).toMatchObject(rina);
});

test('records of another version are deleted before they could come back', async () => {
  keep({ cart }, '1.2');
  const store = await launch();
  expect(store.getState().cart.data).toBeNull();
  expect(rowOf('cart')).toBeNull();
  expect(localStorage.getItem('minicart_id')).toBe('');
  expect(localStorage.getItem('access_token')).toBeNull();

  // From then on the phone keeps records again.
  const { default: PrevSearchActions } = await import('./prevSearch');
  store.dispatch(PrevSearchActions.prevSearchAdd('sofa'));
  await until(() => rowOf('prevSearch')?.includes('sofa'));
  expect((await launch()).getState().prevSearch.data).toEqual(['sofa']);
});

test('the app starts with a storage that refuses to be read, and deletes nothing of it', async () => {
  keep({ cart });
  localStorage.setItem(key, '{}');
  jest.spyOn(localStorage, 'getItem').mockImplementation(() => {
    throw new Error('denied');
  });
  const store = await launch();
  expect(store.getState().cart.data).toBeNull();
  jest.restoreAllMocks();
  expect(localStorage.getItem(key)).toBe('{}');
  expect((await launch()).getState().cart.data).toEqual(cart.data);
});
