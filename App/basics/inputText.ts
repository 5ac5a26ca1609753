/** Invisible characters that come along when a number is copied from a contact or a message. */
const MARKS = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060-\u2064\u2066-\u2069\ufeff]/g;
const DASHES = /[\u2010-\u2015\u2212\ufe58\ufe63\uff0d]/g;

/** Removes invisible characters from a text that may have several lines. */
export const proseOf = (text: string): string => text.replace(MARKS, '').trim();

/** The same for a text of one line, such as a name: all white space becomes single blanks. */
export const oneLineOf = (text: string): string => proseOf(text).replace(/\s+/g, ' ');

/** The same for numbers and e-mail addresses, which need plain dashes and no joiners. */
export const plainOf = (text: string): string =>
  oneLineOf(text.replace(DASHES, '-').replace(/[\u200c\u200d]/g, ''));

/** The same without blanks, as in a code: " NDR 0001‑002" → "NDR0001-002" */
export const withoutBlanks = (text: string): string => plainOf(text).replaceAll(' ', '');

/** Only the words, to compare texts: "Jl.  Melati No. 4 " → "jl melati no 4" */
export const wordsOf = (text: string): string =>
  text
    .toLowerCase()
    .replace(/[\s.,:;!?'"()/-]+/g, ' ')
    .trim();

/** "Kode Anda 123 456" → "123456" */
export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/**
 * The digits of a field with room for `length` of them, after the shopper has changed `oldText` to
 * `text`. A full field ignores a further digit that is typed, but a whole number that is pasted
 * into or beside the old one replaces it.
 */
export function digitsWithin(length: number, text: string, oldText = ''): string {
  const digits = digitsOf(text);
  if (digits.length <= length) return digits;
  const isTyped = text.length === oldText.length + 1;
  if (isTyped) return digitsOf(oldText);
  const positions = [oldText.length, ...Array.from(oldText, (_, index) => index)];
  const pastedAt = positions.find(
    (at) => text.startsWith(oldText.slice(0, at)) && text.endsWith(oldText.slice(at)),
  );
  const pastedText =
    pastedAt === undefined ? '' : text.slice(pastedAt, pastedAt - oldText.length || undefined);
  const pastedDigits = digitsOf(pastedText);
  return (pastedDigits.length < length ? digits : pastedDigits).slice(0, length);
}
