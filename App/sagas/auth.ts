import { isEmail } from '@/basics/contact';
import { createNewest } from '@/basics/newest';
import { hintIfLost } from '@/http/hintIfLost';
import { isRefused, noAnswer, succeeded, successWith } from '@/http/outcome';
import { sendWith } from '@/http/send';
import { sendOnce } from '@/http/sendOnce';
import { sendUntilAnswered } from '@/http/sendUntilAnswered';
import { forgetToken, keepToken, readToken } from '@/http/token';
import { requests } from '@/shop/requests';
import AuthActions from '@/store/auth';
import RegisterActions from '@/store/register';
import UserActions from '@/store/user';
import type { SignInAnswer, SignOut, SignUp } from '@/types/account';
import type { ApiResponse } from '@/types/api';
import type { ApiClient } from './ApiClient';
import { inOneFlow, serveChange } from './workers';

const isSession = ({ access_token, customer }: SignInAnswer) =>
  Boolean(access_token && customer.customer_id);

const signIns = createNewest();

/**
 * Stores the access token of a sign-in, unless somebody has signed in or out since it was sent. An
 * answer without a token or a customer is a failure.
 */
export async function keepSession<Answer extends SignInAnswer>(
  request: Promise<ApiResponse<Answer>>,
) {
  const response = (await signIns.answer(request)) ?? noAnswer;
  const answer = response.data?.data;
  if (!succeeded(response) || !answer) return response;
  if (!isSession(answer)) return { ...response, ok: false, data: null };
  await keepToken(answer.access_token, answer.customer.customer_id);
  return response;
}

const signUp = (api: ApiClient, account: SignUp) =>
  sendOnce<SignInAnswer | null, SignInAnswer & { messages: string }>({
    names: [`account ${account.email}`],
    choice: account,
    send: () => api.signUp(account),
    // If signing in works, the account was made.
    read: async () => {
      const { email, password } = account;
      const response = await api.signIn({ email, password });
      return isRefused(response) ? successWith(null) : response;
    },
    find: (session) => (session ? { ...session, messages: '' } : undefined),
    shownIn: 'akun Anda dengan mencoba masuk',
  });

/**
 * Repeats the sign-out until the back end has answered: otherwise the token would stay valid. It
 * stops once somebody has signed in again, as it could end the new sign-in.
 */
async function signOut(device: SignOut) {
  const token = await readToken();
  const send = sendWith(token);
  await sendUntilAnswered(
    () => send(requests.signOut, device),
    async () => Boolean(token) && !(await readToken()),
  );
}

/**
 * The contact that names the account: for a phone number, the e-mail address in the answer, if that
 * isn't masked.
 */
const accountOf = (typedContact: string, answeredEmail: string) =>
  isEmail(typedContact) || !answeredEmail || /[*•]/.test(answeredEmail)
    ? typedContact
    : answeredEmail;

export const authWatchers = [
  serveChange(AuthActions.authRequest, {
    ask: (api, { data }) => keepSession(api.signIn(data)),
    success: ({ customer }) => AuthActions.authSuccess(customer),
    failure: AuthActions.authFailure,
  }),
  serveChange(AuthActions.authAutoLoginRequest, {
    ask: (api, { data }) => keepSession(api.signInWithToken({ token: data })),
    success: ({ customer }) => AuthActions.authSuccess(customer),
    failure: AuthActions.authFailure,
  }),
  serveChange(AuthActions.authSocialRequest, {
    ask: (api, { data }) => keepSession(api.signInSocially(data)),
    success: ({ customer }) => AuthActions.authSocialSuccess(customer),
    failure: AuthActions.authSocialFailure,
  }),
  serveChange(AuthActions.authSocMedLoginRequest, {
    ask: (api, { data }) => keepSession(api.signInSocially(data)),
    success: ({ customer }) => AuthActions.authSocMedLoginSuccess(customer),
    failure: AuthActions.authSocMedLoginFailure,
  }),
  serveChange(RegisterActions.registerRequest, {
    ask: async (api, { data }) => {
      const request = signUp(api, data);
      const session = await keepSession(request);
      if (succeeded(session)) return session;
      // The account exists, whether or not its customer is signed in now.
      const response = await request;
      const answer = response.data?.data;
      return answer ? { ...response, data: { data: { ...answer, access_token: '' } } } : response;
    },
    success: (answer) => [
      ...(isSession(answer) ? [AuthActions.authSuccess(answer.customer)] : []),
      RegisterActions.registerSuccess(answer.messages),
    ],
    failure: RegisterActions.registerFailure,
  }),
  serveChange(AuthActions.authLogout, {
    // The app doesn't wait until the back end has answered the sign-out.
    ask: async (_api, { data }) => {
      signIns.forget();
      signOut(data ?? {});
      await forgetToken();
      return successWith(null);
    },
    success: () => [UserActions.userInitUser(), AuthActions.authLogoutSuccess()],
    failure: (text) => [UserActions.userInitUser(), AuthActions.authLogoutFailure(text)],
  }),
  serveChange(AuthActions.authChangePasswordRequest, {
    ask: (api, { data }) =>
      hintIfLost('Password mungkin sudah diganti: keluar, lalu coba masuk dengan yang baru.', () =>
        api.changePassword(data),
      ),
    success: () => AuthActions.authChangePasswordSuccess(),
    failure: AuthActions.authChangePasswordFailure,
    whenSignedOut: AuthActions.authResetStatus,
  }),
  // Whoever leaves the form, or enters another address, no longer waits for the first answer.
  inOneFlow(
    [
      serveChange(AuthActions.authForgotPasswordRequest, {
        ask: (api, { data }) => api.forgotPassword(data),
        // The code was sent, even if the answer doesn't say where to.
        success: ({ email, sent_to }, { data }) =>
          AuthActions.authForgotPasswordSuccess({
            email: accountOf(data.email, email),
            sent_to: sent_to || email || data.email,
          }),
        failure: AuthActions.authForgotPasswordFailure,
      }),
    ],
    [AuthActions.initForgotPass, AuthActions.authForgotPasswordRequest],
  ),
  serveChange(AuthActions.authResetPasswordRequest, {
    ask: (api, { data }) =>
      hintIfLost('Kata sandi mungkin sudah diganti: coba masuk dengan yang baru.', () =>
        api.resetPassword(data),
      ),
    success: () => AuthActions.authResetPasswordSuccess(),
    failure: AuthActions.authResetPasswordFailure,
  }),
];
