/** Invisible characters that come along when a number is copied from a contact or a message. */
const MARKS = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060-\u2064\u2066-\u2069\ufeff]/g;
const DASHES = /[\u2010-\u2015\u2212\ufe58\ufe63\uff0d]/g;

/** A text of several lines, without invisible characters. */
export const proseOf = (text: string): string => text.replace(MARKS, '').trim();

/** A name, or whatever else is one line: each gap in it is one plain blank. */
export const lineOf = (text: string): string => proseOf(text).replace(/\s+/g, ' ');

/** With plain dashes and without joiners, as numbers and e-mail addresses need. */
export const plainOf = (text: string): string =>
  lineOf(text.replace(DASHES, '-').replace(/[\u200c\u200d]/g, ''));

/** A code, which has no blanks: " NDR 0001‑002" → "NDR0001-002" */
export const normalizeCode = (text: string): string => plainOf(text).replaceAll(' ', '');

/** What a text says, however it is set: "Jl.  Melati No. 4 " → "jl melati no 4" */
export const wordsOf = (text: string): string =>
  text
    .toLowerCase()
    .replace(/[\s.,:;!?'"()/-]+/g, ' ')
    .trim();

/** "Kode Anda 123 456" → "123456" */
export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/**
 * What a field for so many digits holds once `oldText` has become `text`. A full one takes no
 * further digit, but another whole number that is pasted into or beside the first takes its place.
 */
export function digitsWithin(length: number, text: string, oldText = ''): string {
  const digits = digitsOf(text);
  if (digits.length <= length) return digits;
  const isTyped = text.length === oldText.length + 1;
  if (isTyped) return digitsOf(oldText);
  const places = [oldText.length, ...Array.from(oldText, (_, index) => index)];
  const place = places.find(
    (at) => text.startsWith(oldText.slice(0, at)) && text.endsWith(oldText.slice(at)),
  );
  const pastedText =
    place === undefined ? '' : text.slice(place, place - oldText.length || undefined);
  const pastedDigits = digitsOf(pastedText);
  return (pastedDigits.length < length ? digits : pastedDigits).slice(0, length);
}
