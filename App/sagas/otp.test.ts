import AppConfig from '@/config/AppConfig';
import { storage } from '@/platform/storage';
import AuthActions from '@/store/auth';
import OtpActions from '@/store/otp';
import UserActions from '@/store/user';
import { createCustomerStore, otp } from '../../scripts/test/customerStore';

const { backend, store, ask, until, signIn, profile } = createCustomerStore();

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
])(
  "a member's %s changes with the code, not before, also when the answer is lost",
  async (_, request, confirmation, changedFields) => {
    const before = await signIn('rina@example.test');
    await ask(request, ({ otp: flow }) => flow.dataChoices);
    expect(await profile()).toEqual(before);
    await backend.lose('/api/domvela/otp/');
    await ask(confirmation, ({ otp: flow }) => flow.successValidate);
    // At once: the back end may still answer with the old contact for a moment.
    expect(store.getState().user.user).toMatchObject(changedFields);
    expect(await profile()).toMatchObject(changedFields);
  },
);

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
  // A request for another code names no amount, but the flow still knows it.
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
    ({ user }) => !user.fetchingVoucher && 'arrvoucher' in user.voucher && user.voucher,
  );
  expect(arrvoucher[0]).toMatchObject({ amount: 50_000, voucher_category: 'voucher' });
});

test('points pay at the till with the code that the till has asked for, or with one on a chosen channel', async () => {
  const { email, phone = '', customer_id } = await signIn('rina@example.test');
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

test.each([
  [{ status: 'invalid', message: 'Kode OTP tidak cocok' }, 'Kode OTP tidak cocok'],
  [{ status: 'OTP Expired' }, 'Kode OTP salah atau sudah kedaluwarsa'],
  [{ status: 'success' }, null],
  [true, null],
])('a code that is answered with %j without an error ends with: %s', async (data, end) => {
  await signIn('rina@example.test');
  await backend.rule({ path: '/api/domvela/otp/', body: { error: null, data } });
  for (const request of [
    OtpActions.otpPayWithPointRequest,
    OtpActions.otpVerifyValidatePhoneRequest,
  ]) {
    const outcome = await new Promise((resolve) => {
      store.dispatch(request({ otp }, resolve));
    });
    expect(outcome).toBe(end);
  }
});

test('a wrong code for a product paid with stamps is sent once, though an empty cart is answered with null', async () => {
  await signIn('rina@example.test');
  await storage.setItem('minicart_id', 'mc-empty');
  await backend.rule({ path: '/api/domvela/cart/minicart/mc-empty', body: { data: null } });
  const path = '/api/domvela/otp/stampExchange/confirm';
  await backend.rule({ path, body: { error: true, message: 'Kode OTP salah' } });
  const exchange = {
    business_unit: 'domvela',
    stamp: { config_digital_stamps_id: 1, product_digital_stamps_id: 1, otp },
    cart: {
      sku: '10000001',
      stamp_used: 10,
      stamp_discount: 0,
      minicart_id: null,
      device: 'domvela-android',
      payment_cart_id: null,
    },
  };
  const outcome = await new Promise((resolve) => {
    store.dispatch(OtpActions.otpVerifyStampExchangeRequest(exchange, resolve));
  });
  expect(outcome).toBe('Kode OTP salah');
  const tries = (await backend.requests()).filter((request) => request.path === path);
  expect(tries).toHaveLength(1);
});

test.each([
  ['stg', '4711'],
  ['prod', null],
])('a code in the answer is for testers: %s keeps %s', async (environment, expected) => {
  const build = jest.replaceProperty(AppConfig, 'developmentENV', environment);
  await signIn('rina@example.test');
  await backend.rule({ path: '/api/domvela/otp/', body: { error: null, data: 4711 } });
  const flow = await ask(
    OtpActions.otpVoucherRequest({ voucherCode: 'V50' }),
    ({ otp: { successVoucher, data } }) => successVoucher && { data },
  );
  expect(flow.data).toBe(expected);
  build.restore();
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

test('a code for a number that was corrected is not taken for that of the right one', async () => {
  const sending = { action: 'social-login', channel: 'message', is_resend: 0, customer_id: '0' };
  await backend.delay('/api/domvela/otp/send', 100);
  store.dispatch(OtpActions.otpGenerateRequest({ ...sending, phone: '081300000001' }));
  const contact = { action: 'social-login', phone: '081300000002' };
  await ask(
    OtpActions.otpChoicesRequest({ ...contact, verification_input: contact.phone }, contact),
    ({ otp: flow }) => flow.successChoices,
  );
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(store.getState().otp).toMatchObject({ successGenerate: false, generateData: null });
});

test('a request that was given up for another code no longer counts as running', async () => {
  await signIn('rina@example.test');
  await backend.delay('/api/domvela/otp/redeemVoucher/send', 100);
  store.dispatch(OtpActions.otpVoucherRequest({ voucherCode: 'V50' }));
  await ask(
    OtpActions.otpChangeEmailRequest({ new_email: 'baru@example.test' }),
    ({ otp: flow }) => flow.successGenerateOtpChangeEmail,
  );
  await new Promise((resolve) => setTimeout(resolve, 200));
  // Else the next code's page would wait for it for good.
  expect(store.getState().otp).toMatchObject({
    dataChoices: 'changeEmail',
    fetchingVoucher: false,
  });
});

test('closing an account signs out, whatever page is open, and its address stays taken', async () => {
  await signIn('budi@example.test');
  const closingRequest = OtpActions.otpDeleteAccountRequest(
    { data: { channel: 'chat' } },
    { reasonId: 1 },
  );
  await ask(closingRequest, ({ otp: flow }) => flow.successGenerateOtpDeleteAccount);
  await backend.lose('/api/domvela/otp/');
  store.dispatch(OtpActions.otpVerifyDeleteAccountRequest({ data: { reasonId: 1, otp } }));
  await until(({ auth }) => !auth.user);
  const socialAccount = {
    provider: 'google',
    email: 'budi@example.test',
    password: 'sample',
  } as const;
  expect(await ask(AuthActions.authSocialRequest(socialAccount), ({ auth }) => auth.err)).toContain(
    'sudah terdaftar',
  );
});
