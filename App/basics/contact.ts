export const IsEmail = (text?: string | null): boolean =>
  /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text ?? '');

export const isEmail = IsEmail;

type Contact =
  | { phone: string; email?: undefined; err?: undefined }
  | { email: string; phone?: undefined; err?: undefined }
  | { err: string; phone?: undefined; email?: undefined };

/**
 * Tells what a shopper can be reached by. Two ways of writing one number or address give the same
 * result: "+62 812-3456-789" and "08123456789" are both "08123456789".
 */
export function PhoneOrEmail(text?: string | null): Contact {
  const written = (text ?? '').trim();
  if (IsEmail(written)) return { email: written.toLowerCase() };
  const phone = written.replace(/[\s().-]/g, '').replace(/^(\+?62)?0?(?=[1-9])/, '0');
  if (/^0\d{8,13}$/.test(phone)) return { phone };
  return { err: 'Masukkan nomor HP atau email yang valid' };
}

/** Whether two texts are one phone number or one e-mail address. */
export function isSameContact(one?: string, other?: string): boolean {
  const [first, second] = [PhoneOrEmail(one), PhoneOrEmail(other)];
  return !first.err && first.phone === second.phone && first.email === second.email;
}

/**
 * A typed or pasted number within a field's length: "+62 812-3456-7890" becomes "081234567890",
 * where a cut would make another number of it.
 */
export const phoneWithin = (length: number, text: string): string =>
  text.length > length ? (PhoneOrEmail(text).phone ?? text).slice(0, length) : text;
