import { plainOf } from './inputText';

export const IsEmail = (text?: string | null): boolean =>
  /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text ?? '');

export const isEmail = IsEmail;

type Contact =
  | { phone: string; email?: undefined; err?: undefined }
  | { email: string; phone?: undefined; err?: undefined }
  | { err: string; phone?: undefined; email?: undefined };

/**
 * Recognizes a phone number or an e-mail address, and brings it into one form: "+62 812-3456-789"
 * and "08123456789" are both "08123456789".
 */
export function PhoneOrEmail(text?: string | null): Contact {
  const plainText = plainOf(text ?? '');
  if (IsEmail(plainText)) return { email: plainText.toLowerCase() };
  // Only a mobile number may lack its 0: another one may be foreign, or lack its area code.
  const phone = plainText.replace(/[\s().-]/g, '').replace(/^(\+?620?(?=[1-9])|(?=8\d{8}))/, '0');
  if (/^0\d{8,13}$/.test(phone)) return { phone };
  return { err: 'Masukkan nomor HP atau email yang valid' };
}

const mistakes = {
  phone: 'Masukkan nomor HP yang valid',
  email: 'Masukkan alamat email yang valid',
};

/** For a field that takes only phone numbers, or only e-mail addresses. */
export function checkContact(
  kind: keyof typeof mistakes,
  text: string,
): { value: string; err?: undefined } | { value?: undefined; err: string } {
  const value = PhoneOrEmail(text)[kind];
  return value ? { value } : { err: mistakes[kind] };
}

/** The number or address in the form that the back end gets; any other text stays as it is. */
export function contactOf(text: string): string {
  const { phone, email } = PhoneOrEmail(text);
  return phone ?? email ?? text;
}

/** Whether two texts are the same phone number or e-mail address. */
export function isSameContact(one?: string, other?: string): boolean {
  const [first, second] = [PhoneOrEmail(one), PhoneOrEmail(other)];
  return !first.err && first.phone === second.phone && first.email === second.email;
}
