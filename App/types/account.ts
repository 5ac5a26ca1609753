import type { Id } from '@/types/readers';
import { anything, flag, id, maybe, needed, type Read, record, text } from './readers';

/** The signed-in customer, in the answer to every kind of sign-in. */
export const SignedInCustomer = record({
  customer_id: needed(id),
  email: text,
  first_name: text,
  last_name: maybe(text),
  phone: maybe(text),
  gender: maybe(text),
  birth_date: maybe(text),
  is_paid_member: flag,
  /** For campaigns. The text "false" means no; for the value false, the app checks the orders. */
  is_customer_new: maybe(anything),
  is_phone_valid: maybe(flag),
});
export type SignedInCustomer = Read<typeof SignedInCustomer>;

/** The token goes to the secure storage, the customer to the store. */
export const SignInAnswer = record({
  access_token: text,
  customer: SignedInCustomer,
});
export type SignInAnswer = Read<typeof SignInAnswer>;

/** All fields are optional, as forms fill them one by one. The back end refuses incomplete ones. */
export interface Credentials {
  /** An e-mail address or a phone number, as the shopper typed it. */
  email?: string;
  /** Used when `email` is empty. */
  phone?: string;
  password?: string;
}

export type SocialProvider = 'google' | 'facebook' | 'apple';

export interface SocialSignIn extends Credentials {
  provider?: SocialProvider;
  first_name?: string;
  last_name?: string;
  /** The provider's proof of the e-mail address. */
  password?: string;
}

/** A new account. Its phone counts as verified when a code was confirmed for it just before. */
export interface SignUp extends Credentials {
  first_name?: string;
  last_name?: string;
}

export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
  confirmPassword: string;
}

/** A forgotten password is replaced with the code that the shopper was sent. */
export interface PasswordReset {
  email: string;
  otp: string;
  newPassword: string;
  confirmPassword: string;
}

export const ForgottenPassword = record({
  email: text,
  /** Where the code went, partly hidden. */
  sent_to: text,
});
export type ForgottenPassword = Read<typeof ForgottenPassword>;

export interface SignOut {
  customerId?: Id;
  uniqueId?: string;
}

export const DeviceRegistration = record({
  device_token: maybe(text),
});
export type DeviceRegistration = Read<typeof DeviceRegistration>;

/** A business enquiry. */
export interface Enquiry {
  email: string;
  name: string;
  phone: string;
  message: string;
}
