import { get, post } from '@/http/define';
import {
  type Credentials,
  DeviceRegistration,
  ForgottenPassword,
  type PasswordChange,
  type PasswordReset,
  SignInAnswer,
  type SignOut,
  type SignUp,
  type SocialSignIn,
} from '@/types/account';
import { ClosingReason } from '@/types/customer';
import { either, flag, list, nothing, orEmpty, record, text } from '@/types/readers';
import { guestsToo, signedIn } from './options';

export const signIn = {
  signIn: post(() => SignInAnswer)<[credentials: Credentials]>('/customer/login'),
  signInSocially: post(() => SignInAnswer)<[account: SocialSignIn]>('/customer/login/social'),
  signInWithToken: post(() => SignInAnswer)<[customer: { token: string }]>('/customer/login/token'),
  signUp: post(() => orEmpty(record({ ...SignInAnswer.fields, messages: text })))<
    [account: SignUp]
  >('/customer/register'),
  signOut: post(() => nothing)<[device: SignOut]>('/customer/logout', guestsToo),
  forgotPassword: post(() => orEmpty(ForgottenPassword))<[account: { email: string }]>(
    '/customer/password/forgotten',
  ),
  resetPassword: post(() => nothing)<[reset: PasswordReset]>('/customer/password/reset'),
  changePassword: post(() => nothing)<[change: PasswordChange]>('/customer/password', signedIn),
  registerDevice: post(() => either(DeviceRegistration, nothing))<[device: DeviceRegistration]>(
    '/customer/device',
    guestsToo,
  ),
  getClosingReasons: get(() => list(ClosingReason))('/customer/inactive/reason'),
  /** Whether the customer may close the account now. */
  getClosingCheck: get(() => record({ is_can_inactive_account: flag }))(
    '/customer/inactive/transaction',
    signedIn,
  ),
};
