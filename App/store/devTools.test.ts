import { compose, type UnknownAction } from 'redux';
import AuthActions from './auth';
import MemberRegistrationActions from './external/memberRegistration';
import OtpActions from './otp';

interface Settings {
  actionSanitizer: (action: UnknownAction) => unknown;
  stateSanitizer: (state: object) => unknown;
}

/** What the developer tool of a browser is told when the store is made. */
async function settings(): Promise<Settings> {
  let toolOptions: unknown;
  Object.assign(globalThis, {
    __DEV__: true,
    __REDUX_DEVTOOLS_EXTENSION_COMPOSE__: (options: object) => {
      toolOptions = options;
      return compose;
    },
  });
  await import('./devTools');
  return toolOptions as Settings;
}

test('the developer tool shows neither passwords nor tokens nor codes', async () => {
  const { actionSanitizer, stateSanitizer } = await settings();
  const shownActions = [
    AuthActions.authRequest({ email: 'a@b.example', password: 'secret' }),
    AuthActions.authAutoLoginRequest('secret'),
    OtpActions.otpVerifyVoucherRequest({ voucher_code: 'V50', otp: 'secret' }),
    MemberRegistrationActions.memberRegChangeOtp('secret'),
  ].map(actionSanitizer);
  expect(shownActions).toMatchObject([{ data: { email: 'a@b.example' } }, {}, {}, {}]);
  const state = { otp: { dataTemp: { password: 'secret' } }, cart: { shipping: 'pickup' } };
  expect(stateSanitizer(state)).toMatchObject({ cart: { shipping: 'pickup' } });
  expect(JSON.stringify([shownActions, stateSanitizer(state)])).not.toContain('secret');
});
