import { retryNow } from '@/http/nextTry';
import { readToken } from '@/http/token';
import { eventCollector } from '@/platform/eventCollector';
import { notifications } from '@/platform/notifications';
import { storage } from '@/platform/storage';
import { paymentCart } from '@/shop/paymentCart';
import AuthActions from '@/store/auth';
import OtpActions from '@/store/otp';
import RegisterActions from '@/store/register';
import UserActions, { INITIAL_STATE as noCustomer } from '@/store/user';
import { createCustomerStore, otp, password } from '../../scripts/test/customerStore';

const { backend, store, ask, until, signIn, signOut, profile } = createCustomerStore();

test.each([
  ['an e-mail address', 'Rina@Example.test', password, 1001],
  ['a phone number', '+62 812-0000-0001', password, 1001],
  ['a wrong password', 'rina@example.test', 'rumahku', 'Email, nomor HP, atau kata sandi salah'],
  ['an unknown address', 'x@example.test', password, 'Email, nomor HP, atau kata sandi salah'],
])('signing in with %s', async (_, email, typedPassword, outcome) => {
  const { user, err } = await ask(
    AuthActions.authRequest({ email, password: typedPassword }),
    ({ auth }) => !auth.fetching && auth,
  );
  expect(user?.customer_id ?? err).toBe(outcome);
  expect(Boolean(await readToken())).toBe(outcome === 1001);
});

test.each([
  ['with a connection', {}],
  ['without one', { drop: true }],
  ['while nothing answers', { delayMs: 2000 }],
])('nothing of a customer is left after a sign-out %s', async (_, rule) => {
  await signIn('rina@example.test');
  await until(({ user }) => !user.fetchingMember && !user.fetchingVoucher && user.member.point);
  await storage.setItem('@qrSession', 'now');
  await paymentCart.keeper()('PAY1');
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
  const logoutRequest = (await backend.requests()).find(
    ({ path, headers }) => path.endsWith('/logout') && headers.authorization === `Bearer ${token}`,
  );
  expect(logoutRequest).toBeDefined();
  if ('delayMs' in rule) expect(logoutRequest?.status).toBeNull();
});

test.each([
  ['who signs in again goes on with it', 'rina@example.test', false, 'PAY1'],
  ['nobody else does', 'budi@example.test', false, null],
  ['once it was paid, nobody does', 'rina@example.test', true, null],
])('a payment was open at the sign-out: %s', async (_, nextEmail, isPaid, paymentId) => {
  await signIn('rina@example.test');
  await paymentCart.keeper()('PAY1');
  await signOut();
  if (isPaid) await paymentCart.forget();
  await signIn(nextEmail);
  expect(await paymentCart.id()).toBe(paymentId);
});

test.each([
  ['PAY1', 'PAY1'],
  ['PAY1 1001', 'PAY1'],
  ['PAY1 1002', null],
])(
  'a payment that an older version has kept as "%s" goes on for its customer',
  async (keptPayment, id) => {
    await signIn('rina@example.test');
    await paymentCart.forget();
    await storage.setItem('payment_cart_id', keptPayment);
    expect(await paymentCart.id()).toBe(id);
  },
);

test.each([
  [{ device_token: 'of-the-shop' }, 'of-the-shop'],
  [true, 'D1'],
])('a phone whose registration is answered with %j is known as %s', async (data, device_token) => {
  await backend.rule({ path: '/api/domvela/customer/device', times: 1, body: { data } });
  await ask(
    AuthActions.authSetDeviceTokenRequest({ device_token: 'D1' }),
    ({ auth }) => auth.dataDeviceToken.device_token === device_token,
  );
});

test('the phone and outside services follow each change of the customer', async () => {
  const dismissAll = jest.spyOn(notifications, 'dismissAll');
  const registrations = async () =>
    (await backend.requests()).filter(({ path }) => path.endsWith('/customer/device'));
  const authorizationOf = async (count: number) => {
    // The pause lets the test time out if no registration comes.
    while ((await registrations()).length < count)
      await new Promise((resolve) => setTimeout(resolve, 5));
    return (await registrations()).at(-1)?.headers.authorization;
  };
  const device = '/api/domvela/customer/device';
  await backend.rule({ path: device, drop: true, times: 1 });
  store.dispatch(AuthActions.authSetDeviceTokenRequest({ device_token: 'D1' }));
  expect(await authorizationOf(1)).toBeUndefined();
  await signIn('rina@example.test');
  expect(await authorizationOf(2)).toBe(`Bearer ${await readToken()}`);
  // A late retry for the guest would undo the customer's registration.
  retryNow();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await registrations()).toHaveLength(2);
  expect(dismissAll).not.toHaveBeenCalled();
  // The last customer's messages would otherwise go on coming.
  await backend.rule({ path: device, drop: true, times: 1 });
  await signOut();
  expect(await authorizationOf(3)).toBeUndefined();
  retryNow();
  expect(await authorizationOf(4)).toBeUndefined();
  expect(dismissAll).toHaveBeenCalledTimes(1);
  const lastProperties = eventCollector.events().findLast(({ name }) => name === 'user_properties');
  expect(Object.values(lastProperties?.data ?? { none: 0 })).toEqual([null, null, null, null]);
  await signIn('budi@example.test');
  expect(await authorizationOf(5)).toBe(`Bearer ${await readToken()}`);
});

test('a lost sign-out is sent again with its own token, unless somebody has signed in since', async () => {
  for (const isNext of [false, true]) {
    await signIn('rina@example.test');
    const token = String(await readToken());
    await backend.rule({ path: '/api/domvela/customer/logout', drop: true });
    await signOut();
    await new Promise((resolve) => setTimeout(resolve, 50));
    if (isNext) await signIn('budi@example.test');
    await backend.clearRules();
    retryNow();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(token in (await backend.data()).sessions).toBe(isNext);
  }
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
  expect(refusals).toEqual(['Kode OTP salah', 'Kode OTP sudah kedaluwarsa. Minta kode baru']);
  await ask(OtpActions.otpPayWithPointRequest({ otp }), ({ auth }) => auth.user);
  expect(await profile()).toMatchObject({ email: account.email, is_phone_valid: true });
});

test.each([
  ['its messages', { messages: 'Cek email Anda' }, 'Cek email Anda'],
  ['nothing', null, ''],
])('an account exists though its answer holds %s', async (_, data, messages) => {
  await backend.rule({ path: '/api/domvela/customer/register', body: { error: null, data } });
  const outcome = await ask(
    RegisterActions.registerRequest({ email: 'wati@example.test', password: 'rahasia123' }),
    ({ register }) => !register.fetching && register,
  );
  expect(outcome).toMatchObject({ success: true, err: null, messages });
  expect(store.getState().auth.user).toBeFalsy();
});

test.each([
  ['new', 'tia@example.test'],
  ['known', 'sari@example.test'],
])('a %s social account without a phone number gets one, then is signed in', async (_, email) => {
  const phone = '081300000010';
  const contact = { action: 'social-login', email, password: 'sample', phone };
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
  const hiddenEmail = 'b***@example.test';
  const phone = '081200000002';
  for (const [typedContact, body, account, sent_to] of [
    [email, {}, email, email],
    [email, { data: { email: hiddenEmail } }, email, hiddenEmail],
    [phone, { data: { email: hiddenEmail } }, phone, hiddenEmail],
    [phone, { data: { email } }, email, email],
  ] as const) {
    const path = '/api/domvela/customer/password/';
    await backend.rule({ path, times: 1, isServed: true, body });
    const resetTarget = await ask(
      AuthActions.authForgotPasswordRequest({ email: typedContact }),
      ({ auth }) => !auth.fetching && auth.forgetPass,
    );
    expect(resetTarget).toEqual({ email: account, sent_to });
  }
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

test('an address that was corrected is the one whose password is replaced', async () => {
  const path = '/api/domvela/customer/password/forgotten';
  await backend.delay(path, 100);
  store.dispatch(AuthActions.authForgotPasswordRequest({ email: 'budi@example.test' }));
  const email = 'rina@example.test';
  await ask(AuthActions.authForgotPasswordRequest({ email }), ({ auth }) => auth.forgetPass);
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(store.getState().auth.forgetPass).toMatchObject({ email });

  // Whoever gives up waits for nothing: the next form's button is free.
  store.dispatch(AuthActions.authForgotPasswordRequest({ email }));
  store.dispatch(AuthActions.initForgotPass());
  expect(store.getState().auth).toMatchObject({ fetching: false, forgetPass: null });
});

test('whoever signs in next hears nothing of the password that was changed before', async () => {
  await signIn('budi@example.test');
  await backend.delay('/api/domvela/customer/password', 100);
  const data = { oldPassword: password, newPassword: 'rumahbaru9', confirmPassword: 'rumahbaru9' };
  const callback = jest.fn();
  store.dispatch(AuthActions.authChangePasswordRequest(data, callback));
  await signOut();
  await signIn('rina@example.test');
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(store.getState().auth).toMatchObject({ err: null, passwordChanged: false });
  expect(callback).not.toHaveBeenCalled();
});
