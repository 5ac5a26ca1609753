/** The signed-in customer, as every kind of sign-in answers. */
export interface SignedInCustomer {
  customer_id: number;
  email: string;
  first_name: string;
  last_name?: string;
  phone?: string;
  gender?: string;
  birth_date?: string;
  is_paid_member: boolean;
  is_customer_new: boolean;
  is_phone_valid?: boolean;
}

/** The token goes to the secure storage, the customer to the store. */
export interface SignInAnswer {
  access_token: string;
  customer: SignedInCustomer;
}

/** Forms fill these; the back end refuses what is missing. */
export interface Credentials {
  /** An e-mail address or a phone number, as the shopper typed it. */
  email?: string;
  /** Looked at when `email` is empty. */
  phone?: string;
  password?: string;
}

export type SocialProvider = 'google' | 'facebook' | 'apple';

export interface SocialSignIn extends Credentials {
  provider?: SocialProvider;
  first_name?: string;
  last_name?: string;
  /** What the provider proves the e-mail address with. */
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

export interface ForgottenPassword {
  email: string;
  /** Where the code went, partly hidden. */
  sent_to: string;
}

export interface SignOut {
  customerId?: number | string;
  uniqueId?: string;
}

export interface DeviceRegistration {
  device_token?: string;
}

/** A business enquiry. */
export interface Enquiry {
  email: string;
  name: string;
  phone: string;
  message: string;
}
