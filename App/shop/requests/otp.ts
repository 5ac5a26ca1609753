import AppConfig from '@/config/AppConfig';
import { post } from '@/http/define';
import type { Subject } from '@/types/api';
import {
  type CodePayload,
  type CodePurpose,
  type OtpChannelQuery,
  OtpChannels,
  type OtpCheck,
  OtpReply,
  type OtpSending,
  OtpState,
} from '@/types/otp';
import { type Id, nothing, orEmpty, type Reader } from '@/types/readers';
import { guestsToo, signedIn } from './options';

/** Only testers may see a code that they weren't sent; in production it isn't even read. */
const sentCode = (): Reader<OtpReply> => (AppConfig.developmentENV === 'stg' ? OtpReply : nothing);

/** What a right code changes, and what the shopper goes by when asking for it. */
const confirmed: Record<CodePurpose, Subject[]> = {
  validatePhone: ['profile'],
  changePhone: ['profile'],
  changeEmail: ['profile'],
  deleteAccount: ['profile'],
  orv: ['profile'],
  redeemVoucher: ['points', 'vouchers'],
  redeemVoucherOnline: ['points', 'vouchers'],
  stampExchange: ['stamps', 'cart'],
};

/** One-time codes: for a contact on a channel of choice, then for a purpose of the customer. */
export const otp = {
  getOtpChannels: post(() => OtpChannels)<[contact: OtpChannelQuery]>('/otp/channels', guestsToo),
  sendOtp: post(sentCode)<[sending: OtpSending]>('/otp/send', guestsToo),
  checkOtp: post(() => orEmpty(OtpState))<[check: OtpCheck]>('/otp/check', guestsToo),
  confirmOtp: post(() => OtpReply)<
    [code: { otp: string; action?: string; phone?: string; email?: string }]
  >('/otp/confirm', { ...guestsToo, changes: ['points', 'profile'] }),
  sendOtpFor: post(sentCode)<[purpose: CodePurpose, payload: CodePayload]>('/otp/:purpose/send', {
    ...signedIn,
    // What stamps buy is decided by the shop.
    changedIfRefused: { ...confirmed, stampExchange: [...confirmed.stampExchange, 'offers'] },
  }),
  confirmOtpFor: post(() => OtpReply)<[purpose: CodePurpose, payload: CodePayload]>(
    '/otp/:purpose/confirm',
    { ...signedIn, changes: confirmed },
  ),
  verifyEmail: post(() => nothing)('/otp/email', { ...signedIn, changes: ['profile'] }),
  updatePhone: post(() => nothing)<[customer: { customer_id: Id; phone: string }]>('/otp/phone', {
    ...signedIn,
    changes: ['profile'],
  }),
};
