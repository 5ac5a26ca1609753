import type {
  Credentials,
  DeviceRegistration,
  ForgottenPassword,
  PasswordChange,
  PasswordReset,
  SignedInCustomer,
  SignOut,
  SocialSignIn,
} from '@/types/account';
import { none, storeRecord, withCallback, withData, withErr } from './storeRecord';

const initial = {
  fetching: false,
  /** The signed-in customer; null before the first sign-in, absent after a sign-out. */
  user: null as SignedInCustomer | null | undefined,
  err: null as string | null,
  passwordChanged: false,
  forgetPass: null as ForgottenPassword | null,
  dataDeviceToken: {} as DeviceRegistration,
  /** Absent until it is set. */
  isGuest: undefined as boolean | undefined,
};

const requested = { fetching: true, err: null };
const idle = { fetching: false, err: null };
const signedIn = (_: unknown, { user }: { user: SignedInCustomer }) => ({ ...idle, user });
const failed = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

const withUser = (user: SignedInCustomer) => ({ user });

const auth = storeRecord(initial, (define) => ({
  authRequest: define(withData<Credentials>, requested),
  authSuccess: define(withUser, signedIn),
  authFailure: define(withErr, failed),
  authSocialRequest: define(withData<SocialSignIn>, requested),
  authSocialSuccess: define(withUser, signedIn),
  authSocialFailure: define(withErr, failed),
  authSocMedLoginRequest: define(withData<SocialSignIn>, requested),
  authSocMedLoginSuccess: define(withUser, signedIn),
  authSocMedLoginFailure: define(withErr, failed),
  authResetRequest: define(withData<Credentials>, requested),
  authResetSuccess: define(withUser, signedIn),
  authResetFailure: define(withErr, failed),
  authCheckoutRequest: define(withData<Credentials>, requested),
  /** The token of an order on another marketplace signs its customer in. */
  authAutoLoginRequest: define(withData<string>, requested),

  authChangePasswordRequest: define(withCallback<PasswordChange>, requested),
  authChangePasswordSuccess: define(none, { ...idle, passwordChanged: true }),
  authChangePasswordFailure: define(withErr, failed),
  authResetPasswordRequest: define(withCallback<PasswordReset>, requested),
  authResetPasswordSuccess: define(none, { ...idle, passwordChanged: true }),
  authResetPasswordFailure: define(withErr, failed),
  authForgotPasswordRequest: define(withData<{ email: string }>, requested),
  authForgotPasswordSuccess: define(withData<ForgottenPassword>, (_, { data }) => ({
    fetching: false,
    err: '',
    forgetPass: data,
  })),
  authForgotPasswordFailure: define(withErr, failed),
  initForgotPass: define(none, { forgetPass: null, err: '' }),

  authLogout: define((data?: SignOut) => ({ data }), { fetching: true }),
  authLogoutSuccess: define(none, { ...idle, user: undefined }),
  authLogoutFailure: define((err?: string) => ({ err }), { fetching: false, user: null }),

  authInit: define(none, { ...idle, passwordChanged: false }),
  authUserInit: define(none, { ...idle, user: null }),
  authResetStatus: define(none, idle),
  authSetDeviceTokenRequest: define(withData<DeviceRegistration>),
  authSetDeviceTokenSuccess: define(withData<DeviceRegistration>, (_, { data }) => ({
    dataDeviceToken: data,
  })),
  authIsGuest: define(
    (isGuest: boolean) => ({ isGuest }),
    (_, { isGuest }) => ({ isGuest }),
  ),
}));

/** For other code: the app itself doesn't call it. */
export const isLoggedIn = ({ user }: typeof initial): boolean => Boolean(user);

export const { INITIAL_STATE, reducer, types: AuthTypes } = auth;
export default auth.creators;
