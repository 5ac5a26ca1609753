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
import { noFields, storeRecord, withCallback, withData, withErr } from './storeRecord';

const initialState = {
  fetching: false,
  /** The signed-in customer; null or undefined while nobody is signed in. */
  user: null as SignedInCustomer | null | undefined,
  err: null as string | null,
  passwordChanged: false,
  forgetPass: null as ForgottenPassword | null,
  dataDeviceToken: {} as DeviceRegistration,
  /** Undefined until code added by a build sets it. */
  isGuest: undefined as boolean | undefined,
};

const fetchingState = { fetching: true, err: null };
const idleState = { fetching: false, err: null };
const setUser = (_: unknown, { user }: { user: SignedInCustomer }) => ({ ...idleState, user });
const setError = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

const withUser = (user: SignedInCustomer) => ({ user });

const auth = storeRecord(initialState, (define) => ({
  authRequest: define(withData<Credentials>, fetchingState),
  authSuccess: define(withUser, setUser),
  authFailure: define(withErr, setError),
  authSocialRequest: define(withData<SocialSignIn>, fetchingState),
  authSocialSuccess: define(withUser, setUser),
  authSocialFailure: define(withErr, setError),
  authSocMedLoginRequest: define(withData<SocialSignIn>, fetchingState),
  authSocMedLoginSuccess: define(withUser, setUser),
  authSocMedLoginFailure: define(withErr, setError),
  /** The token of an order on another marketplace signs its customer in. */
  authAutoLoginRequest: define(withData<string>, fetchingState),

  authChangePasswordRequest: define(withCallback<PasswordChange>, fetchingState),
  authChangePasswordSuccess: define(noFields, { ...idleState, passwordChanged: true }),
  authChangePasswordFailure: define(withErr, setError),
  authResetPasswordRequest: define(withCallback<PasswordReset>, fetchingState),
  authResetPasswordSuccess: define(noFields, { ...idleState, passwordChanged: true }),
  authResetPasswordFailure: define(withErr, setError),
  authForgotPasswordRequest: define(withData<{ email: string }>, fetchingState),
  authForgotPasswordSuccess: define(withData<ForgottenPassword>, (_, { data }) => ({
    fetching: false,
    err: '',
    forgetPass: data,
  })),
  authForgotPasswordFailure: define(withErr, setError),
  initForgotPass: define(noFields, { fetching: false, forgetPass: null, err: '' }),

  authLogout: define((data?: SignOut) => ({ data }), { fetching: true }),
  authLogoutSuccess: define(noFields, { ...idleState, user: undefined }),
  authLogoutFailure: define((err?: string) => ({ err }), { fetching: false, user: null }),

  authInit: define(noFields, { ...idleState, passwordChanged: false }),
  authResetStatus: define(noFields, idleState),
  authSetDeviceTokenRequest: define(withData<DeviceRegistration>),
  authSetDeviceTokenSuccess: define(withData<DeviceRegistration>, (_, { data }) => ({
    dataDeviceToken: data,
  })),

  // Offered to code added by a build: the app itself uses none of these.
  authResetRequest: define(withData<Credentials>, fetchingState),
  authResetSuccess: define(withUser, setUser),
  authResetFailure: define(withErr, setError),
  authCheckoutRequest: define(withData<Credentials>, fetchingState),

  authUserInit: define(noFields, { ...idleState, user: null }),
  authIsGuest: define(
    (isGuest: boolean) => ({ isGuest }),
    (_, { isGuest }) => ({ isGuest }),
  ),
}));

/** For code added by a build: the app itself doesn't call it. */
export const isLoggedIn = ({ user }: typeof initialState): boolean => Boolean(user);

export const { INITIAL_STATE, reducer, types: AuthTypes } = auth;
export default auth.creators;
