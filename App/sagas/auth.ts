import { forgetHints, hintIfLost } from '@/http/hintIfLost';
import { answered, isRefused, succeeded } from '@/http/outcome';
import { forgetOpenChanges, notMade, sendOnce } from '@/http/sendOnce';
import { forgetToken, keepToken } from '@/http/token';
import { moengageLogout } from '@/shop/analytics';
import { paymentCart } from '@/shop/paymentCart';
import AuthActions from '@/store/auth';
import { keptValues } from '@/store/kept';
import RegisterActions from '@/store/register';
import UserActions from '@/store/user';
import type { SignedInCustomer, SignInAnswer, SignUp } from '@/types/account';
import type { ApiResponse } from '@/types/api';
import type { ApiClient } from './ApiClient';
import { baseListenInOrder, listen, type Watcher, write } from './workers';

const isSession = ({ access_token, customer }: SignInAnswer) =>
  Boolean(access_token && customer.customer_id);

/** Keeps the access token. An answer without a token or a customer is a failure. */
async function keepSession<Answer extends SignInAnswer>(response: ApiResponse<Answer>) {
  const answer = response.data?.data;
  if (!succeeded(response) || !answer) return response;
  if (!isSession(answer)) return { ...response, ok: false, data: null };
  await keepToken(answer.access_token);
  return response;
}

/** After a lost answer: if signing in works, the account was made. */
async function signInto(api: ApiClient, { email, password }: SignUp) {
  const response = await api.signIn({ email, password });
  if (isRefused(response)) return notMade;
  const answer = response.data?.data;
  return { ...response, data: answer ? { data: { ...answer, messages: '' } } : null };
}

/** Right after the sign-in: loads the customer's data that many screens show. */
const firstLook = ({ is_paid_member }: SignedInCustomer) => [
  UserActions.userRequest(),
  UserActions.userGetAllWishlistRequest(),
  UserActions.userVoucherRequest(),
  UserActions.userOnlineVoucherRequest(),
  ...(is_paid_member ? [UserActions.userMemberRequest()] : []),
];

const signedIn =
  <Success>(success: (user: SignedInCustomer) => Success) =>
  ({ customer }: SignInAnswer) => [success(customer), ...firstLook(customer)];

const { authLogoutSuccess, authLogoutFailure, authUserInit } = AuthActions;

export const authWatchers: Watcher[] = [
  () => [
    listen([authLogoutSuccess, authLogoutFailure, authUserInit], () => {
      forgetOpenChanges();
      forgetHints();
      return undefined;
    }),
  ],
  // One after the other, so that a slow sign-out can't delete the token of the next sign-in.
  baseListenInOrder([
    write(AuthActions.authRequest, {
      ask: async (api, { data }) => keepSession(await api.signIn(data)),
      success: signedIn(AuthActions.authSuccess),
      failure: AuthActions.authFailure,
    }),
    write(AuthActions.authCheckoutRequest, {
      ask: async (api, { data }) => keepSession(await api.signIn(data)),
      success: signedIn(AuthActions.authSuccess),
      failure: AuthActions.authFailure,
    }),
    write(AuthActions.authResetRequest, {
      ask: async (api, { data }) => keepSession(await api.signIn(data)),
      success: signedIn(AuthActions.authResetSuccess),
      failure: AuthActions.authResetFailure,
    }),
    write(AuthActions.authAutoLoginRequest, {
      ask: async (api, { data }) => keepSession(await api.signInWithToken({ token: data })),
      success: signedIn(AuthActions.authSuccess),
      failure: AuthActions.authFailure,
    }),
    write(AuthActions.authSocialRequest, {
      ask: async (api, { data }) => keepSession(await api.signInSocially(data)),
      success: signedIn(AuthActions.authSocialSuccess),
      failure: AuthActions.authSocialFailure,
    }),
    write(AuthActions.authSocMedLoginRequest, {
      ask: async (api, { data }) => keepSession(await api.signInSocially(data)),
      success: signedIn(AuthActions.authSocMedLoginSuccess),
      failure: AuthActions.authSocMedLoginFailure,
    }),
    write(RegisterActions.registerRequest, {
      ask: async (api, { data }) => {
        const response = await sendOnce(
          ['account', data.email],
          () => api.signUp(data),
          () => signInto(api, data),
        );
        const answer = response.data?.data;
        // The account exists, whether or not the answer signs its customer in.
        return answer && isSession(answer) ? keepSession(response) : response;
      },
      success: (answer) => [
        ...(isSession(answer) ? signedIn(AuthActions.authSuccess)(answer) : []),
        RegisterActions.registerSuccess(answer.messages),
      ],
      failure: RegisterActions.registerFailure,
    }),
    write(AuthActions.authLogout, {
      // The back end is told, but nobody waits for its answer.
      ask: async (api, { data }) => {
        api.signOut(data ?? {});
        moengageLogout();
        await Promise.all([forgetToken(), paymentCart.forget(), keptValues.qrRenewal.forget()]);
        return answered(null);
      },
      success: () => [UserActions.userInitUser(), AuthActions.authLogoutSuccess()],
      failure: (text) => [UserActions.userInitUser(), AuthActions.authLogoutFailure(text)],
    }),
  ]),
  baseListenInOrder([
    write(AuthActions.authChangePasswordRequest, {
      ask: (api, { data }) =>
        hintIfLost(
          'password',
          'Kata sandi mungkin sudah diganti: keluar, lalu coba masuk dengan yang baru.',
          api.changePassword(data),
        ),
      success: () => AuthActions.authChangePasswordSuccess(),
      failure: AuthActions.authChangePasswordFailure,
    }),
    write(AuthActions.authForgotPasswordRequest, {
      ask: (api, { data }) => api.forgotPassword(data),
      // The code was sent, even if the answer doesn't say where to.
      success: ({ email, sent_to }, { data }) =>
        AuthActions.authForgotPasswordSuccess({
          email: email || data.email,
          sent_to: sent_to || email || data.email,
        }),
      failure: AuthActions.authForgotPasswordFailure,
    }),
    write(AuthActions.authResetPasswordRequest, {
      ask: (api, { data }) =>
        hintIfLost(
          'forgotten password',
          'Kata sandi mungkin sudah diganti: coba masuk dengan yang baru.',
          api.resetPassword(data),
        ),
      success: () => AuthActions.authResetPasswordSuccess(),
      failure: AuthActions.authResetPasswordFailure,
    }),
    write(AuthActions.authSetDeviceTokenRequest, {
      ask: (api, { data }) => api.registerDevice(data),
      success: AuthActions.authSetDeviceTokenSuccess,
      failure: () => [],
    }),
  ]),
];
