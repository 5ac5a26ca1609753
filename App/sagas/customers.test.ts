import { readToken } from '@/library/http/token';
import { paymentCart } from '@/library/paymentCart';
import { storage } from '@/platform/storage';
import AddressActions from '@/store/address';
import AuthActions from '@/store/auth';
import CreditCardActions from '@/store/creditCard';
import DigitalStampActions from '@/store/digistamp';
import MembershipActions from '@/store/membership';
import OtpActions from '@/store/otp';
import PointHistoryActions from '@/store/pointHistory';
import UserActions, { INITIAL_STATE as noCustomer } from '@/store/user';
import type { PointHistoryPage } from '@/types/membership';
import { createTestStore } from '../../scripts/test/appStore';

const { backend, store, ask, until } = createTestStore();
const password = 'rumahku123';
const otp = '123456';

const signOut = () => ask(AuthActions.authLogout(), ({ auth }) => !auth.fetching && !auth.user);

const signIn = async (email: string) => {
  await ask(AuthActions.authRequest({ email, password }), ({ auth }) => auth.user);
  return until(({ user }) => !user.fetching && !user.fetchingWishlist && user.user);
};

const profile = () => ask(UserActions.userRequest(), ({ user }) => !user.fetching && user.user);

beforeEach(async () => {
  await signOut();
  store.dispatch(AuthActions.authInit());
  await backend.reset();
});

test.each([
  ['an e-mail address', 'Rina@Example.test', password, 1001],
  ['a phone number', '+62 812-0000-0001', password, 1001],
  ['a wrong password', 'rina@example.test', 'rumahku', 'Email, nomor HP, atau kata sandi salah'],
  ['an unknown address', 'x@example.test', password, 'Email, nomor HP, atau kata sandi salah'],
])('signing in with %s', async (_, email, typed, outcome) => {
  const { user, err } = await ask(
    AuthActions.authRequest({ email, password: typed }),
    ({ auth }) => !auth.fetching && auth,
  );
  expect(user?.customer_id ?? err).toBe(outcome);
  expect(Boolean(await readToken())).toBe(outcome === 1001);
});

test.each([
  ['with a connection', {}],
  ['without one', { drop: true }],
  ['while nothing answers', { delayMs: 1000 }],
])('nothing of a customer is left after a sign-out %s', async (_, rule) => {
  await signIn('rina@example.test');
  await until(({ user }) => !user.fetchingMember && !user.fetchingVoucher && user.member.point);
  await storage.setItem('@qrSession', 'now');
  await paymentCart.keep('PAY1');
  // An answer that is still on its way belongs to nobody.
  await backend.rule({ path: '/api/domvela/customer/profile', delayMs: 30 });
  store.dispatch(UserActions.userRequest());
  await backend.rule({ path: '/', ...rule });
  const token = await readToken();
  await signOut();
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect(store.getState().user).toEqual(noCustomer);
  expect(await readToken()).toBeNull();
  expect(await storage.getItem('@qrSession')).toBeNull();
  expect(await paymentCart.id()).toBeNull();
  const told = (await backend.requests()).findLast(({ path }) => path.endsWith('/logout'));
  expect(told?.headers.authorization).toBe(`Bearer ${token}`);
  if ('delayMs' in rule) expect(told?.status).toBeNull();
});

test('a new shopper confirms a phone number and is signed in with it', async () => {
  const account = {
    first_name: 'Wati',
    email: 'wati@example.test',
    phone: '081300000009',
    password: 'rahasia123',
  };
  const contact = { ...account, action: 'register' };
  await ask(
    OtpActions.otpChoicesRequest(
      { action: 'register', verification_input: account.phone },
      contact,
    ),
    ({ otp: flow }) => flow.successChoices,
  );
  await ask(
    OtpActions.otpGenerateRequest({
      ...contact,
      channel: 'message',
      is_resend: 0,
      customer_id: '0',
    }),
    ({ otp: flow }) => flow.successGenerate,
  );
  const refusals = [];
  for (const code of ['111111', '000000'])
    refusals.push(
      await ask(
        OtpActions.otpPayWithPointRequest({ otp: code }),
        ({ otp: flow }) => flow.errValidate,
      ),
    );
  expect(refusals).toEqual(['Kode OTP salah', 'Kode OTP sudah kedaluwarsa. Minta kode baru.']);
  await ask(OtpActions.otpPayWithPointRequest({ otp }), ({ auth }) => auth.user);
  expect(await profile()).toMatchObject({ email: account.email, is_phone_valid: true });
});

test('a social account without a phone number is asked for one, then signed in', async () => {
  const phone = '081300000010';
  const contact = { action: 'social-login', email: 'tia@example.test', password: 'sample', phone };
  await ask(
    OtpActions.otpCheckRequest(
      { ...contact, customer_id: '0', checkUpdatePhone: true },
      { ...contact, customer_id: '0' },
    ),
    ({ otp: flow }) => flow.successChoices,
  );
  await ask(
    OtpActions.otpGenerateRequest({ ...contact, channel: 'chat', is_resend: 0, customer_id: '0' }),
    ({ otp: flow }) => flow.successGenerate,
  );
  await ask(OtpActions.otpPayWithPointRequest({ otp }), ({ auth }) => auth.user);
  expect(await profile()).toMatchObject({ email: contact.email, phone, is_phone_valid: true });
});

test('a forgotten password is replaced by code, and the old one opens nothing', async () => {
  const email = 'budi@example.test';
  await ask(AuthActions.authForgotPasswordRequest({ email }), ({ auth }) => auth.forgetPass);
  const newPassword = 'rumahbaru9';
  await ask(
    AuthActions.authResetPasswordRequest({ email, otp, newPassword, confirmPassword: newPassword }),
    ({ auth }) => auth.passwordChanged,
  );
  await ask(AuthActions.authRequest({ email, password }), ({ auth }) => auth.err);
  const user = await ask(
    AuthActions.authResetRequest({ email, password: newPassword }),
    ({ auth }) => auth.user,
  );
  expect(user.customer_id).toBe(1002);
});

test.each([
  [
    'phone',
    OtpActions.otpChangePhoneRequest({ new_phone: '0813 0000 0001' }),
    OtpActions.otpVerifyChangePhoneRequest({ new_phone: '0813 0000 0001', otp }),
    { phone: '081300000001', member_detail: { member_phone: '081300000001' } },
  ],
  [
    'e-mail address',
    OtpActions.otpChangeEmailRequest({ new_email: 'rina.w@example.test' }),
    OtpActions.otpVerifyChangeEmailRequest({ new_email: 'rina.w@example.test', otp }),
    { email: 'rina.w@example.test', member_detail: { member_email: 'rina.w@example.test' } },
  ],
])("a member's %s changes with the code, not before", async (_, request, confirmation, changed) => {
  const before = await signIn('rina@example.test');
  await ask(request, ({ otp: flow }) => flow.dataChoices);
  expect(await profile()).toEqual(before);
  await ask(confirmation, ({ otp: flow }) => flow.successValidate);
  expect(await profile()).toMatchObject(changed);
});

test('points buy a voucher once its code is confirmed', async () => {
  await signIn('rina@example.test');
  const balance = async () =>
    (await ask(UserActions.userMemberRequest(), ({ user }) => !user.fetchingMember && user.member))
      .point;
  const before = Number(await balance());
  await ask(
    OtpActions.otpVoucherRequest({ voucherCode: 'V50', nominal: 50_000 }),
    ({ otp: flow }) => flow.successVoucher,
  );
  store.dispatch(OtpActions.otpResetStatus());
  // Sent again, the code still belongs to a voucher with an amount.
  await ask(
    OtpActions.otpVoucherRequest({ voucherCode: 'V50' }),
    ({ otp: flow }) => flow.successVoucher,
  );
  expect(store.getState().otp.dataTemp).toEqual({ voucherCode: 'V50', nominal: 50_000 });
  await ask(
    OtpActions.otpVerifyVoucherRequest({ voucher_code: 'V50', otp }),
    ({ otp: flow }) => flow.successValidate,
  );
  expect(await balance()).toBe(before - 500);
  const { arrvoucher } = await ask(
    UserActions.userVoucherRequest(),
    ({ user }) => 'arrvoucher' in user.voucher && user.voucher,
  );
  expect(arrvoucher[0]).toMatchObject({ amount: 50_000, voucher_category: 'voucher' });
});

test('points pay at the till by its code alone, or by a code on a channel of choice', async () => {
  const { email, phone, customer_id } = await signIn('rina@example.test');
  const pay = () =>
    ask(OtpActions.otpPayWithPointRequest({ otp }), ({ otp: flow }) =>
      flow.successValidatePayWithPoint ? flow.data : null,
    );
  expect(await pay()).toEqual({ status: 'valid' });
  const contact = { action: 'check-point', email, phone };
  await ask(
    OtpActions.otpChoicesRequest({ action: 'check-point', verification_input: phone }, contact),
    ({ otp: flow }) => flow.successChoices,
  );
  await ask(
    OtpActions.otpGenerateRequest({
      ...contact,
      channel: 'email',
      is_resend: 0,
      customer_id: String(customer_id),
    }),
    ({ otp: flow }) => flow.successGenerate,
  );
  expect(await pay()).toEqual({ status: 'valid' });
});

test('a code that cannot be sent starts no flow', async () => {
  await signIn('dewi@example.test');
  const err = await ask(
    OtpActions.otpVoucherRequest({ voucherCode: 'V25' }),
    ({ otp: flow }) => flow.err,
  );
  expect(err).toContain('gagal dikirim');
  expect(store.getState().otp).toMatchObject({ dataChoices: null, fetchingVoucher: false });
});

test('hearts follow the whole wishlist, whatever part of it a strip loads', async () => {
  await signIn('budi@example.test');
  const [first, second] = Object.values((await backend.data()).orders)
    .flatMap(({ shipment }) => shipment)
    .flatMap(({ details }) => details)
    .map(({ sku }) => sku);
  const toggle = (method: 'add' | 'delete', sku = '') =>
    new Promise((resolve) => {
      store.dispatch(
        UserActions.userToggleWishlistRequest({ method, sku }, (...told) => resolve(told)),
      );
    });
  const wished = () => until(({ user }) => !user.fetchingWishlist && user.wishlist?.items);

  expect(await toggle('add', first)).toEqual([null, '']);
  await toggle('add', second);
  expect(await wished()).toHaveLength(2);
  await ask(
    UserActions.userGetWishlistRequest({ wishlistFrom: 0, wishlistSize: 1 }),
    ({ user }) => user.wishlistPagination?.items?.length === 1,
  );
  expect(await wished()).toHaveLength(2);
  expect(await toggle('add', 'nothing')).toEqual(['Produk tidak ditemukan', null]);
  await toggle('delete', first);
  expect(await wished()).toHaveLength(1);
});

test('the first address is the primary one until another takes its place', async () => {
  await signIn('budi@example.test');
  const saved = async (address_name: string) => {
    store.dispatch(AddressActions.addressResetSuccess());
    await ask(
      AddressActions.addressCreateRequest({
        address_name,
        first_name: 'Budi',
        phone: '081200000002',
        full_address: 'Jl. Melati 4',
        post_code: '10110',
        province: { province_id: '490' },
        city: { city_id: '573' },
        kecamatan: { kecamatan_id: '7004' },
        geolocation: '',
        geolocation_address: '',
        customer_id: 1002,
        token: '',
      }),
      ({ address }) => address.success,
    );
  };
  const list = (request: Parameters<typeof store.dispatch>[0]) =>
    ask(request, ({ address }) => !address.fetching && address.data);
  await saved('Rumah');
  await saved('Kantor');
  const [home, office] = await list(AddressActions.addressRequest());
  expect([home?.is_default, office?.is_default]).toEqual(['1', '0']);
  const { address_id = 0 } = office ?? {};
  const changed = await list(AddressActions.addressPrimaryRequest({ address_id }));
  expect(changed.map((each) => each.address_name)).toEqual(['Kantor', 'Rumah']);
  const [left] = await list(AddressActions.addressDeleteRequest({ address_id }));
  expect(left).toMatchObject({
    address_name: 'Rumah',
    is_default: '1',
    kecamatan: { kecamatan_name: 'KEMBANGAN' },
  });
});

test('the card that waits for an e-mail address makes its owner a member', async () => {
  await signIn('budi@example.test');
  const { check_result } = await ask(
    MembershipActions.membershipStatusRequest(),
    ({ membership }) => membership.memberStatus,
  );
  expect(check_result).toEqual({ card_id: 'NDR0001002', status: 1 });
  await ask(
    MembershipActions.membershipConnectRequest(),
    ({ membership }) => membership.successConnect,
  );
  expect(await profile()).toMatchObject({ is_paid_member: true, group: { NWK: 'NDR0001002' } });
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

test('stamps grow by a voucher and pay for a product in the cart', async () => {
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
  const { sku = '', price = 0, discount = 0, product_digital_stamps_id = 0 } = items[0] ?? {};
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
  const cart = await ask(
    OtpActions.otpVerifyStampExchangeRequest({ ...exchange, stamp: { ...exchange.stamp, otp } }),
    (state) => state.cart.data,
  );
  expect(cart.items).toMatchObject([{ sku, row_total: price - discount }]);
  expect(cart.subtotal).toBe(price - discount);
  expect(await balance()).toBe(18);
});

test('a verified card is saved by its ends alone and can be deleted', async () => {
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
  const done = await fetch(redirect_url, { method: 'POST' });
  expect(done.headers.get('location')).toContain('result-completion');
  expect((await list())[1]?.cc_number).toBe('52111111-1117');
  expect(JSON.stringify(await backend.data())).not.toContain('5211111111111117');
  const left = await ask(
    CreditCardActions.creditCardDeleteRequest({ customer_id: 1001, masked_card: '521111-1117' }),
    ({ creditCard }) => !creditCard.fetching && creditCard.savedData,
  );
  expect(left.map(({ cc_brand }) => cc_brand)).toEqual(['VISA']);
});

test('a closed account signs nobody in, and its address stays taken', async () => {
  await signIn('budi@example.test');
  const closing = OtpActions.otpDeleteAccountRequest(
    { data: { channel: 'chat' } },
    { reasonId: 1 },
  );
  await ask(closing, ({ otp: flow }) => flow.successGenerateOtpDeleteAccount);
  await ask(
    OtpActions.otpVerifyDeleteAccountRequest({ data: { reasonId: 1, otp } }),
    ({ otp: flow }) => flow.successValidate,
  );
  const expired = await ask(UserActions.userRequest(), ({ user }) => user.err);
  expect(expired).toBe('Your session is expired. Please login to access this page.');
  await signOut();
  const social = { provider: 'google', email: 'budi@example.test', password: 'sample' } as const;
  expect(await ask(AuthActions.authSocialRequest(social), ({ auth }) => auth.err)).toContain(
    'sudah terdaftar',
  );
});

test('further pages of points go to the screen, also when they cannot be had', async () => {
  await signIn('rina@example.test');
  const page = (number: number) =>
    new Promise<PointHistoryPage | null>((resolve) => {
      store.dispatch(
        PointHistoryActions.pointHistoryListRequest(number, (_, data) => resolve(data)),
      );
    });
  const first = await ask(
    PointHistoryActions.pointHistoryListRequest(1),
    ({ pointHistory }) => pointHistory.pointHistoryList,
  );
  expect(await page(2)).toMatchObject({ is_last_page: true, current_page: 2 });
  expect(store.getState().pointHistory).toMatchObject({
    pointHistoryList: first,
    isLastPage: true,
  });
  await backend.rule({ path: '/', drop: true });
  expect(await page(3)).toBeNull();
});
