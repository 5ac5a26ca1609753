import AppConfig from '@/config/AppConfig';
import { post } from '@/http/define';
import type { Tag } from '@/types/api';
import {
  type AnyOtpPurpose,
  type CodePayload,
  type OtpChannelQuery,
  OtpChannels,
  OtpReply,
  type OtpSending,
  OtpValidity,
  type OtpValidityQuery,
} from '@/types/otp';
import { type Id, nothing, orEmpty, type Reader } from '@/types/readers';
import { guestsToo, signedIn } from './options';

/** In staging the answer may be the code, for testers; in production it isn't even read. */
const sentCode = (): Reader<OtpReply> => (AppConfig.developmentENV === 'stg' ? OtpReply : nothing);

/**
 * The data that a correct code changes. If the back end refuses to send the code, it is out of
 * date.
 */
const changedTags: Record<AnyOtpPurpose, Tag[]> = {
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
  checkOtp: post(() => orEmpty(OtpValidity))<[check: OtpValidityQuery]>('/otp/check', {
    ...guestsToo,
    mayBeMissing: true,
  }),
  confirmOtp: post(() => OtpReply)<
    [code: { otp: string; action?: string; phone?: string; email?: string }]
  >('/otp/confirm', { ...guestsToo, invalidatesTags: ['points', 'profile'] }),
  sendOtpFor: post(sentCode)<[purpose: AnyOtpPurpose, payload: CodePayload]>('/otp/:purpose/send', {
    ...signedIn,
    // The shop decides what stamps buy: a refusal may mean that its offers have changed.
    invalidatesIfRefused: {
      ...changedTags,
      stampExchange: [...changedTags.stampExchange, 'offers'],
    },
  }),
  confirmOtpFor: post(() => OtpReply)<[purpose: AnyOtpPurpose, payload: CodePayload]>(
    '/otp/:purpose/confirm',
    { ...signedIn, invalidatesTags: changedTags },
  ),
  verifyEmail: post(() => nothing)('/otp/email', { ...signedIn, invalidatesTags: ['profile'] }),
  updatePhone: post(() => nothing)<[customer: { customer_id: Id; phone: string }]>('/otp/phone', {
    ...signedIn,
    invalidatesTags: ['profile'],
  }),
};
