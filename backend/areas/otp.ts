import { PhoneOrEmail } from '@/basics/contact';
import type { AnyOtpPurpose, CodePayload, OtpAnswer } from '@/types/otp';
import { type Answers, type Call, Refusal } from '../answer';
import { checkCode, confirmCode, isCodeSent, sendCode } from './codes';
import { changePhone, customerOf, findCustomer, freeContact } from './customers';
import { buyOnlineVoucher, buyStoreVoucher, checkOffer } from './points';
import { closeAccount } from './signIn';
import { checkStamps, exchangeStamps } from './stamps';

type Customer = Pick<Call, 'state' | 'customerId' | 'now'>;

interface Purpose {
  /**
   * Where the code goes: a new phone number is confirmed by e-mail, a new e-mail address by phone.
   */
  by: 'phone' | 'email';
  /** Refuses a change that can't be made, before a code is sent for it. */
  check?: (call: Customer, payload: CodePayload) => unknown;
  /** Makes the change, once its code is confirmed. */
  act?: (call: Customer, payload: CodePayload) => OtpAnswer | undefined;
}

function changeEmail(call: Customer, address?: string) {
  const { profile } = customerOf(call);
  const email = freeContact(call.state, 'email', address, call.customerId);
  profile.email = email;
  if (profile.member_detail)
    Object.assign(profile.member_detail, { member_email: email, is_email_verified: 1 });
  return undefined;
}

const purposes: Record<AnyOtpPurpose, Purpose> = {
  validatePhone: {
    by: 'phone',
    act: (call) => changePhone(call, customerOf(call).profile.phone, true),
  },
  changePhone: {
    by: 'email',
    check: ({ state, customerId }, { new_phone }) =>
      freeContact(state, 'phone', new_phone, customerId),
    act: (call, { new_phone }) => changePhone(call, new_phone, true),
  },
  changeEmail: {
    by: 'phone',
    check: ({ state, customerId }, { new_email }) =>
      freeContact(state, 'email', new_email, customerId),
    act: (call, { new_email }) => changeEmail(call, new_email),
  },
  redeemVoucher: {
    by: 'phone',
    check: (call, { voucherCode }) => checkOffer(call, { voucherId: voucherCode }),
    act: (call, { voucher_code }) => {
      const { points, amount } = checkOffer(call, { voucherId: voucher_code });
      return { message: buyStoreVoucher(call, points, amount) };
    },
  },
  redeemVoucherOnline: {
    by: 'phone',
    check: (call, { point_redeem }) => checkOffer(call, { points: point_redeem }),
    act: (call, { point_redeem }) => {
      const { points, amount } = checkOffer(call, { points: point_redeem });
      return { message: buyOnlineVoucher(call, points, amount) };
    },
  },
  deleteAccount: { by: 'phone', act: closeAccount },
  stampExchange: {
    by: 'phone',
    check: (call, { stamp }) => checkStamps(call, stamp),
    act: exchangeStamps,
  },
  // The registration request contains the code itself, so there is nothing to do here.
  orv: { by: 'phone' },
};

function purposeOf(name: string): Purpose {
  const purpose = Object.hasOwn(purposes, name) && purposes[name as AnyOtpPurpose];
  if (!purpose) throw new Refusal('Kode OTP tidak dapat dikirim');
  return purpose;
}

/**
 * Where a customer's code goes: to the contact in the member record, where "0000" means no number,
 * else to that in the profile, and without a phone number to the e-mail address.
 */
function contactOf(call: Customer, { by }: Purpose): string {
  const { profile } = customerOf(call);
  const contact = profile.member_detail?.[`member_${by}`];
  return (contact !== '0000' && contact) || profile[by] || profile.email;
}

export const otpAnswers = {
  getOtpChannels: ({ values: [{ verification_input }], state }) => ({
    types: findCustomer(state, verification_input)
      ? ['message', 'chat', 'email']
      : ['message', 'chat'],
  }),

  sendOtp: ({ values: [{ action, channel, phone, email }], state }) => {
    if (action === 'register') {
      freeContact(state, 'email', email);
      freeContact(state, 'phone', phone);
    }
    sendCode(state, (channel === 'email' ? email : phone) ?? '', action);
    return null;
  },

  // Always says that the last code has expired, so that the app sends a new one.
  checkOtp: ({ values: [{ email, phone, action }], state, customerId }) => {
    if (action === 'change-email') freeContact(state, 'email', email, customerId);
    else freeContact(state, 'phone', phone, customerId);
    return { is_used: false, is_expired: true, customer_id: customerId ?? '0' };
  },

  confirmOtp: (call) => {
    const { state, customerId } = call;
    const [{ otp, action, phone = '', email = '' }] = call.values;
    if (!action) {
      // Without an action, the code confirms a payment with points at a store's till.
      customerOf(call);
      checkCode(otp);
      return { status: 'valid' };
    }
    const isPhone = isCodeSent(state, phone, action);
    confirmCode(state, isPhone ? phone : email, action, otp);
    const confirmedPhone = isPhone && PhoneOrEmail(phone).phone;
    if (confirmedPhone && confirmedPhone === state.customers[Number(customerId)]?.profile.phone)
      changePhone(call, confirmedPhone, true);
    else if (confirmedPhone) state.confirmedPhones.push(confirmedPhone);
    return { status: 'valid' };
  },

  sendOtpFor: (call) => {
    const [name, payload] = call.values;
    const purpose = purposeOf(name);
    purpose.check?.(call, payload);
    // Only members need a code to change their number.
    if (name === 'changePhone' && !customerOf(call).profile.is_paid_member)
      changePhone(call, payload.new_phone);
    else sendCode(call.state, contactOf(call, purpose), name);
    return null;
  },

  confirmOtpFor: (call) => {
    const [name, payload] = call.values;
    const purpose = purposeOf(name);
    confirmCode(call.state, contactOf(call, purpose), name, payload.otp ?? payload.stamp?.otp);
    return purpose.act?.(call, payload) ?? null;
  },

  // Confirms the address at once, as if the customer had opened the link in the e-mail.
  verifyEmail: (call) => {
    changeEmail(call, customerOf(call).profile.email);
    return null;
  },

  updatePhone: (call) => {
    const [{ customer_id, phone }] = call.values;
    if (Number(customer_id) !== call.customerId) throw new Refusal('Pelanggan tidak ditemukan');
    if (customerOf(call).profile.is_phone_valid) throw new Refusal('Nomor HP sudah terverifikasi');
    changePhone(call, phone);
    return null;
  },
} satisfies Answers;
