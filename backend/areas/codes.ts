import { PhoneOrEmail } from '@/basics/contact';
import { Refusal } from '../answer';
import type { SampleState } from '../state';

/** The only right code, and one that counts as expired. */
const CODE = '123456';
const EXPIRED_CODE = '000000';

/** No message ever reaches this number. */
const UNREACHABLE_PHONE = '081200000005';

const keyOf = (contact: string, purpose: string) => {
  const { phone, email } = PhoneOrEmail(contact);
  return `${phone ?? email ?? ''}:${purpose}`;
};

/** Records that a code was sent to a phone number or an e-mail address. */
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

/** A code can be used once, by the contact and for the purpose that it was sent for. */
export function confirmCode(state: SampleState, contact: string, purpose: string, code?: string) {
  checkCode(code);
  if (!isCodeSent(state, contact, purpose)) throw new Refusal('Kode OTP salah');
  delete state.codes[keyOf(contact, purpose)];
}
