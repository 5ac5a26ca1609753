import type { Action } from 'redux';
import AddressActions from '@/store/address';
import AuthActions from '@/store/auth';
import CreditCardActions from '@/store/creditCard';
import DigitalStampActions from '@/store/digistamp';
import PointHistoryActions from '@/store/external/pointHistory';
import MembershipActions from '@/store/membership';
import OtpActions from '@/store/otp';
import RegisterActions from '@/store/register';
import ReviewHandlerActions from '@/store/reviewHandler';
import UserActions from '@/store/user';
import type { PointHistoryPage } from '@/types/membership';
import {
  addressForm,
  createCustomerStore,
  otp,
  profileForm,
} from '../../scripts/test/customerStore';
import { hurry } from '../../scripts/test/hurry';

hurry();

const { backend, store, ask, until, signIn, signOut, profile } = createCustomerStore();

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test('hearts follow each change without loading the whole wishlist again, whatever part of it is loaded', async () => {
  await signIn('budi@example.test');
  const [firstSku, secondSku] = Object.values((await backend.data()).orders)
    .flatMap(({ shipment }) => shipment)
    .flatMap(({ details }) => details)
    .map(({ sku }) => sku);
  const toggle = (method: 'add' | 'delete', sku = '') =>
    new Promise((resolve) => {
      store.dispatch(
        UserActions.userToggleWishlistRequest({ method, sku }, (...told) => resolve(told)),
      );
    });
  const waitForWishes = (count: number) =>
    until(({ user }) => user.wishlist?.skus.length === count);

  const loads = async () =>
    (await backend.requests()).filter(
      ({ method, path }) => method === 'GET' && path.endsWith('/wishlist'),
    ).length;

  const before = await loads();
  expect(await toggle('add', firstSku)).toEqual([null, '']);
  await waitForWishes(1);
  // A refetch would begin a moment after the answer.
  await sleep(50);
  expect(await loads()).toBe(before);
  // A wish whose answer is lost was made all the same.
  await backend.lose('/api/domvela/wishlist');
  expect(await toggle('add', secondSku)).toEqual([null, '']);
  await waitForWishes(2);
  await ask(
    UserActions.userGetWishlistRequest({ wishlistFrom: 0, wishlistSize: 1 }),
    ({ user }) => user.wishlistPagination?.items?.length === 1,
  );
  await waitForWishes(2);
  expect(await toggle('add', 'nothing')).toEqual(['Produk tidak ditemukan', null]);
  await toggle('delete', firstSku);
  await waitForWishes(1);

  // Two hearts are tapped one after the other, and the first request never arrives.
  await backend.rule({ method: 'POST', path: '/api/domvela/wishlist', times: 1, drop: true });
  await Promise.all([toggle('add', firstSku), toggle('delete', secondSku)]);
  expect((await backend.data()).customers[1002]?.wishlist).toEqual([firstSku]);
});

test.each([
  ['profile', '/customer/profile', UserActions.userRequest(), 'err'],
  ['points', '/membership/card', UserActions.userMemberRequest(), 'err'],
  ['store vouchers', '/membership/vouchers', UserActions.userVoucherRequest(), 'errVoucher'],
  ['vouchers', '/customer/vouchers', UserActions.userOnlineVoucherRequest(), 'errOnlineVoucher'],
] as const)(
  'a customer’s %s are out of date only until the back end answers again',
  async (_, path, request, failure) => {
    await signIn('rina@example.test');
    await backend.rule({ path: `/api/domvela${path}`, times: 1, status: 503 });
    await ask(request, ({ user }) => user[failure]);
    await until(({ user }) => user[failure] === null);
  },
);

test('a heart that is tapped while the wishlist is loaded again stays on', async () => {
  await signIn('budi@example.test');
  const path = '/api/domvela/wishlist';
  await backend.rule({ method: 'GET', path, isServed: true, delayMs: 100 });
  store.dispatch(UserActions.userGetAllWishlistRequest());
  await sleep(50);
  store.dispatch(UserActions.userToggleWishlistRequest({ method: 'add', sku: '10000001' }));
  await sleep(200);
  expect(store.getState().user.wishlist?.skus).toEqual(['10000001']);
});

test('the wish that led to a sign-in shows on its heart, though the back end is slow to know of it', async () => {
  const rule = { method: 'GET', path: '/api/domvela/wishlist', times: 2, delayMs: 100 };
  await backend.rule({ ...rule, body: { data: { items: [] } } });
  const isSignedIn = until(({ auth }) => auth.user);
  const isLoaded = signIn('budi@example.test');
  await isSignedIn;
  store.dispatch(UserActions.userToggleWishlistRequest({ method: 'add', sku: '10000001' }));
  await isLoaded;
  await until(({ user }) => user.wishlist?.skus.includes('10000001'));
});

test('a heart whose change got no answer shows what was saved, once that can be loaded', async () => {
  await signIn('budi@example.test');
  const path = '/api/domvela/wishlist';
  await backend.rule({ method: 'POST', path, drop: true, isServed: true });
  await backend.rule({ method: 'GET', path, times: 2, status: 503 });
  const change = { method: 'add', sku: '10000001' } as const;
  const outcome = new Promise((resolve) => {
    store.dispatch(UserActions.userToggleWishlistRequest(change, resolve));
  });
  expect(await outcome).toMatch('periksa apakah perubahan Anda tersimpan');
  await until(({ user }) => user.wishlist?.skus.includes(change.sku));

  // Of a customer who signs out meanwhile, nothing is loaded any more.
  store.dispatch(UserActions.userToggleWishlistRequest(change));
  await sleep(50);
  await signOut();
  const before = (await backend.requests()).at(-1)?.n;
  await sleep(300);
  const laterMethods = (await backend.requests(before)).map(({ method }) => method);
  expect(laterMethods).not.toContain('GET');
});

test.each([
  ['never answers', { drop: true, isServed: true }],
  ['is busy after a lost answer', { status: 503 }],
])('a saved profile is not called a failure, though the back end %s', async (_, laterFault) => {
  await signIn('budi@example.test');
  const path = '/api/domvela/customer/profile';
  await backend.rule({ method: 'POST', path, times: 1, drop: true, isServed: true });
  await backend.rule({ method: 'POST', path, ...laterFault });
  const outcome = new Promise((resolve) => {
    store.dispatch(UserActions.userUpdate(profileForm('Budi Baru'), resolve));
  });
  expect(await outcome).toMatch('periksa apakah perubahan Anda tersimpan');
  expect(await profile()).toMatchObject({ first_name: 'Budi', last_name: 'Baru' });
  await backend.clearRules();
});

test('the first address is the primary one until another takes its place; no answer is needed for it', async () => {
  await signIn('budi@example.test');
  const saveAddress = async (address_name: string) => {
    store.dispatch(AddressActions.addressResetSuccess());
    await ask(
      AddressActions.addressCreateRequest(addressForm(1002, address_name)),
      ({ address }) => address.success,
    );
  };
  const makeChange = (request: Action) =>
    ask(request, ({ address }) => !address.fetching && address.err === null);
  const waitForPrimary = (name: string, count: number) =>
    until(({ address: { data } }) => {
      const [firstAddress] = data ?? [];
      return (
        data?.length === count &&
        firstAddress?.is_default === '1' &&
        firstAddress.address_name === name
      );
    });
  await backend.lose('/api/domvela/customer/address');
  await saveAddress('Rumah');
  await saveAddress('Kantor');
  store.dispatch(AddressActions.addressRequest());
  await waitForPrimary('Rumah', 2);
  const { address_id = 0 } = store.getState().address.data?.[1] ?? {};
  const savedAddresses = (await backend.data()).customers[1002]?.addresses ?? [];
  // Both are changed at once, and the first request never arrives.
  const path = '/api/domvela/customer/address';
  await backend.rule({ method: 'POST', path, times: 1, drop: true });
  const changes = ['Jl. Mawar 8', 'Jl. Mawar 9'].map((full_address, index) => ({
    ...savedAddresses[index],
    full_address,
  }));
  const failures = changes.map(
    (change) =>
      new Promise((resolve) => {
        const form = { ...addressForm(1002, change.address_name ?? ''), ...change };
        store.dispatch(AddressActions.addressCreateRequest(form, resolve));
      }),
  );
  expect(await Promise.all(failures)).toEqual([null, null]);
  expect((await backend.data()).customers[1002]?.addresses).toMatchObject(changes);
  await backend.lose('/api/domvela/customer/address/primary');
  await makeChange(AddressActions.addressPrimaryRequest({ address_id }));
  await waitForPrimary('Kantor', 2);
  await backend.lose('/api/domvela/customer/address/delete');
  await makeChange(AddressActions.addressDeleteRequest({ address_id }));
  await waitForPrimary('Rumah', 1);
});

test('an address that is changed before its deletion is answered is deleted all the same', async () => {
  await signIn('rina@example.test');
  const [address] = await ask(AddressActions.addressRequest(), (state) => state.address.data);
  const { address_id = 0 } = address ?? {};
  await backend.rule({ path: '/api/domvela/customer/address/delete', times: 1, drop: true });
  const outcomes = [AddressActions.addressDeleteRequest, AddressActions.addressCreateRequest].map(
    (request) =>
      new Promise((resolve) => {
        store.dispatch(request({ ...addressForm(1001, 'Rumah'), address_id }, resolve));
      }),
  );
  expect(await Promise.all(outcomes)).toEqual([null, 'Alamat tidak ditemukan']);
  const { customers } = await backend.data();
  expect(customers[1001]?.addresses).not.toContainEqual(expect.objectContaining({ address_id }));
});

test('connecting the card of the customer’s e-mail address makes them a member, though the answer is lost', async () => {
  await signIn('budi@example.test');
  const { check_result } = await ask(
    MembershipActions.membershipStatusRequest(),
    ({ membership }) => membership.memberStatus,
  );
  expect(check_result).toEqual({ card_id: 'NDR0001002', status: 1 });
  await backend.lose('/api/domvela/membership/connect');
  await ask(
    MembershipActions.membershipConnectRequest(),
    ({ membership }) => membership.successConnect,
  );
  await until(({ user }) => user.member.point !== undefined);
  expect(await profile()).toMatchObject({ is_paid_member: true, group: { NWK: 'NDR0001002' } });
});

test('whoever has become a member meanwhile gets no temporary card in place of the paid one', async () => {
  await signIn('budi@example.test');
  await ask(
    OtpActions.otpOrvRequest({ phone: '081200000002', action: 'register' }),
    ({ otp: flow }) => !flow.fetching,
  );
  const group = { ZBT: 'ORE0001002' };
  await backend.patch({ customers: { 1002: { profile: { group } } } });
  const member = { phone: '081200000002', otp, email: '', full_name: '', birth_date: '1990-1-1' };
  const failure = await new Promise((resolve) => {
    store.dispatch(RegisterActions.registerOrvRequest(member, resolve));
  });
  expect(failure).toBe('Anda sudah menjadi member');
  // The passkey of the temporary card comes only after the upgrade was paid.
  const card = { company: 'ZBT' as const, passkey: '654321', customer_id: 1002 };
  await backend.patch({ memberCards: { TOM0001002: card } });
  const err = await ask(
    MembershipActions.retrieveMembership(
      { company_id: 'ZBT', member_id: 'TOM0001002', member_pass: '654321' },
      { group: { ZBT: 'TOM0001002' } },
    ),
    ({ membership }) => !membership.fetching && (membership.err ?? 'none'),
  );
  expect(err).toBe('Anda sudah menjadi member');
  expect(await profile()).toMatchObject({ group });
});

test("another customer's card cannot be linked, with its passkey either", async () => {
  const user = await signIn('budi@example.test');
  const group = { NWK: 'NDR0001001' };
  const err = await ask(
    MembershipActions.retrieveMembership(
      { company_id: 'NWK', member_id: 'NDR0001001', member_pass: '654321' },
      { ...user, group, oldGroup: {} },
    ),
    ({ membership }) => membership.err,
  );
  expect(err).toBe('Maaf, ID membership yang anda masukkan sudah digunakan user lain.');
  store.dispatch(UserActions.userUpdate({ user: { group, oldGroup: {} } }));
  await until(({ user: record }) => record.errUpdate);
  expect((await profile()).group?.NWK).toBe('');
});

test('stamps grow by a voucher and pay for a product in the cart, though the answer is lost', async () => {
  await signIn('rina@example.test');
  const balance = async () =>
    (await ask(DigitalStampActions.totalStampRequest(), ({ digistamp }) => digistamp.stamp))
      .currentStamp;
  await ask(
    DigitalStampActions.exchangeVoucherToStampRequest({ voucher_code: 'STP-10' }),
    ({ digistamp }) => digistamp.dataExchangeVoucherToStamp,
  );
  expect(await balance()).toBe(28);

  const { items, config_digital_stamps_id } = await ask(
    DigitalStampActions.detailRequest(),
    ({ digistamp }) => digistamp.detail,
  );
  const { sku = '', price = 0, discount = 0, product_digital_stamps_id = 0 } = items?.[0] ?? {};
  const exchange = {
    business_unit: 'domvela',
    stamp: { config_digital_stamps_id, product_digital_stamps_id },
    cart: {
      sku,
      stamp_used: 10,
      stamp_discount: discount,
      minicart_id: null,
      device: 'domvela-android',
      payment_cart_id: null,
    },
  };
  await ask(
    OtpActions.otpStampExchangeRequest(exchange),
    ({ otp: flow }) => flow.successStampExchange,
  );
  // The phone has no cart yet, and hears nothing of the exchange.
  await backend.lose('/api/domvela/otp/stampExchange/confirm');
  const cart = await ask(
    OtpActions.otpVerifyStampExchangeRequest({ ...exchange, stamp: { ...exchange.stamp, otp } }),
    (state) => state.cart.data,
  );
  expect(cart.items).toMatchObject([{ sku, row_total: price - discount }]);
  expect(cart.subtotal).toBe(price - discount);
  expect(await balance()).toBe(18);
});

test('only the first and last digits of a verified card are saved, and it can be deleted', async () => {
  await signIn('rina@example.test');
  const { redirect_url } = await ask(
    CreditCardActions.midtransRedirectUrlRequest({
      card_number: '5211111111111117',
      card_exp_month: '07',
      card_exp_year: '39',
      card_cvv: '123',
      cc_name: 'RINA',
      customer_id: 1001,
      masked_card: '52111111-1117',
    }),
    ({ creditCard }) => creditCard.midtrans,
  );
  const list = () =>
    ask(
      CreditCardActions.creditCardGetSavedRequest(1001),
      ({ creditCard }) => creditCard.savedData,
    );
  expect(await list()).toHaveLength(1);
  const verifyResponse = await fetch(redirect_url, { method: 'POST' });
  expect(verifyResponse.headers.get('location')).toContain('result-completion');
  expect((await list())[1]?.cc_number).toBe('52111111-1117');
  expect(JSON.stringify(await backend.data())).not.toContain('5211111111111117');
  const remainingCards = await ask(
    CreditCardActions.creditCardDeleteRequest({ customer_id: 1001, masked_card: '521111-1117' }),
    ({ creditCard }) => creditCard.savedData?.length === 1 && creditCard.savedData,
  );
  expect(remainingCards.map(({ cc_brand }) => cc_brand)).toEqual(['VISA']);
});

test('the screen gets further pages of points, and hears when one can’t be loaded', async () => {
  await signIn('rina@example.test');
  const page = (number: number) =>
    new Promise<PointHistoryPage | null>((resolve) => {
      store.dispatch(
        PointHistoryActions.pointHistoryListRequest(number, (_, data) => resolve(data)),
      );
    });
  const firstPage = await ask(
    PointHistoryActions.pointHistoryListRequest(1),
    ({ pointHistory }) => pointHistory.pointHistoryList,
  );
  expect(await page(2)).toMatchObject({ is_last_page: true, current_page: 2 });
  expect(store.getState().pointHistory).toMatchObject({
    pointHistoryList: firstPage,
    isLastPage: true,
  });
  await backend.rule({ path: '/', drop: true });
  expect(await page(3)).toBeNull();
});

test('a customer whose token belongs to somebody else is signed out', async () => {
  await signIn('budi@example.test');
  const { user } = store.getState().auth;
  if (user) store.dispatch(AuthActions.authSuccess({ ...user, customer_id: 1001 }));
  await ask(UserActions.userRequest(), ({ auth }) => !auth.user);
});

test('only one photo is deleted: the same one added twice and one uploaded meanwhile stay', async () => {
  await signIn('rina@example.test');
  store.dispatch(ReviewHandlerActions.reviewPreviousImages(['a.jpg', 'a.jpg']));
  await backend.rule({ method: 'POST', path: '/', times: 1, delayMs: 700 });
  store.dispatch(ReviewHandlerActions.deleteImageRequest(0));
  store.dispatch(ReviewHandlerActions.reviewUploadImageRequest({ image: 'iVBORw0KGgo=' }));
  await until(({ reviewHandler }) => reviewHandler.images.length === 3);
  const images = await until(
    ({ reviewHandler }) => !reviewHandler.deleteImage && reviewHandler.images,
  );
  expect(images).toEqual(['a.jpg', expect.any(String)]);
});
