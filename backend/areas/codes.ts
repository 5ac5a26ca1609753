import { PhoneOrEmail } from '@/basics/contact';
import { Refusal } from '../answer';
import type { SampleState } from '../state';

/** The code that every sample message holds, and one that is always too old. */
const CODE = '123456';
const EXPIRED_CODE = '000000';

/** No message ever reaches this number. */
const UNREACHABLE_PHONE = '081200000005';

const keyOf = (contact: string, purpose: string) => {
  const { phone, email } = PhoneOrEmail(contact);
  return `${phone ?? email ?? ''}:${purpose}`;
};

/** Sends a code to a phone number or an e-mail address; it waits to be typed. */
export function sendCode(state: SampleState, contact: string, purpose: string) {
  const { phone, err } = PhoneOrEmail(contact);
  if (err) throw new Refusal(err);
  if (phone === UNREACHABLE_PHONE)
    throw new Refusal('Kode OTP gagal dikirim. Coba beberapa saat lagi');
  state.codes[keyOf(contact, purpose)] = true;
}

export const isCodeSent = (state: SampleState, contact: string, purpose: string): boolean =>
  Boolean(state.codes[keyOf(contact, purpose)]);

export function checkCode(code: string | undefined) {
  if (code === EXPIRED_CODE) throw new Refusal('Kode OTP sudah kedaluwarsa. Minta kode baru');
  if (code !== CODE) throw new Refusal('Kode OTP salah');
}

/** A code counts once, for whom and for what it was sent. */
export function confirmCode(state: SampleState, contact: string, purpose: string, code?: string) {
  checkCode(code);
  if (!isCodeSent(state, contact, purpose)) throw new Refusal('Kode OTP salah');
  delete state.codes[keyOf(contact, purpose)];
}
