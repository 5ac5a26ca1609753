import type { SocialSignIn } from './account';
import type { StampExchange } from './membership';
import {
  either,
  flag,
  type Id,
  id,
  list,
  maybe,
  orNull,
  type Read,
  record,
  text,
  word,
} from './readers';

/** What a code confirms. Every other code pays with points or follows a choice of channel. */
export type OtpPurpose =
  | 'validatePhone'
  | 'changePhone'
  | 'changeEmail'
  | 'redeemVoucher'
  | 'redeemVoucherOnline'
  | 'deleteAccount'
  | 'stampExchange';

/** The registration with the sister brand has a code too, but no flow of its own. */
export type AnyOtpPurpose = OtpPurpose | 'orv';

/** The data sent with a request for a code, and with the typed code. */
export interface CodePayload {
  otp?: string;
  channel?: OtpChannel;
  new_phone?: string;
  new_email?: string;
  voucherCode?: string;
  voucher_code?: string;
  point_redeem?: number;
  reasonId?: Id;
  phone?: string;
  stamp?: StampExchange['stamp'];
  cart?: StampExchange['cart'];
}

export type OtpChannel = 'message' | 'chat' | 'email';

export const OtpChannels = record({
  types: list(word<OtpChannel>()),
});
export type OtpChannels = Read<typeof OtpChannels>;

export interface OtpChannelQuery {
  action: string;
  /** The phone number. */
  verification_input: string;
}

/** The contact that gets a code on a chosen channel, and what the code is for. */
export interface OtpContact extends SocialSignIn {
  /** "register", "login" and "social-login" go on by themselves; "check-point" pays with points. */
  action: string;
  customer_id?: Id;
}

export interface VoucherCodeRequest {
  voucherCode: string;
  nominal?: number;
}

export interface OnlineVoucherCodeRequest {
  point_redeem: number;
  nominal?: number;
  skip_cart: true;
}

export interface ClosingChoice {
  reasonId: Id;
}

/** The data that a purpose needs to confirm its code or to send another. */
export type OtpFlowData =
  | string
  | OtpContact
  | VoucherCodeRequest
  | OnlineVoucherCodeRequest
  | ClosingChoice
  | StampExchange;

export interface OtpSending {
  action: string;
  channel: string;
  email?: string;
  is_resend: number;
  customer_id: string;
  phone?: string;
}

export interface OtpValidityQuery {
  action: string;
  email: string;
  password: string;
  phone: string;
  customer_id?: string;
  updatedValueEmailOrPhone?: boolean;
  checkUpdatePhone?: boolean;
}

/** The state of the last code of a purpose. */
export const OtpValidity = record({
  is_used: flag,
  /** Missing where no code was sent. */
  is_expired: maybe(flag),
  customer_id: maybe(id),
});
export type OtpValidity = Read<typeof OtpValidity>;

export const OtpAnswer = record({
  /** "valid" for a correct code. */
  status: maybe(text),
  message: maybe(text),
});
export type OtpAnswer = Read<typeof OtpAnswer>;

/** What comes back for a code that was sent or confirmed. In staging it may be the code itself. */
export const OtpReply = orNull(either(text, OtpAnswer));
export type OtpReply = Read<typeof OtpReply>;
