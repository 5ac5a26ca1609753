import dayjs from 'dayjs';
import 'dayjs/locale/id';
import { backEndTime, momentOf } from './backEndTime';
import { digitsOf } from './inputText';

// Every date of the app has Indonesian names, also those that a screen formats by itself.
dayjs.locale('id');

type DateValue = string | Date | null | undefined;

/** 1500000 → "1.500.000"; nobody pays a part of a rupiah, so 203971.96 is "203.972". */
export const NumberWithCommas = (amount: number | string): string =>
  String(typeof amount === 'number' ? Math.round(amount) : amount).replace(
    /\B(?=(\d{3})+(?!\d))/g,
    '.',
  );

/** 1500000 → "Rp 1.500.000", which is never broken across two lines. */
export const rupiah = (amount: number | string): string => `Rp\u00a0${NumberWithCommas(amount)}`;

/** The text with amounts that are never broken across two lines. */
export const withWholeAmounts = (text: string): string =>
  text.replace(/\b(Rp\.?) (?=\d)/g, '$1\u00a0');

/** 50000 → "Rp. 50.000", as vouchers say what they are worth. */
export const voucherWorth = (amount: number | string): string =>
  `Rp.\u00a0${NumberWithCommas(amount)}`;

/** 1.5 → "1,5" */
export const decimal = (value: number | string): string => String(value).replace('.', ',');

/**
 * The digits of what was typed into a field that shows `NumberWithCommas`, or pasted from a price:
 * "Rp 1.500.000,00" → "1500000"
 */
export const NumberFormat = (text: string): string => digitsOf(text.replace(/,\d\d?\D*$/, ''));

/** "meja makan" → "Meja Makan"; letters inside the words stay as they are. */
export const UpperCase = (text?: string | null): string =>
  (text ?? '').replace(/(^|\s)\S/g, (first) => first.toUpperCase());

/** "MEJA MAKAN" → "Meja Makan"; "kabinet TV" → "Kabinet TV": a short word in capitals stays so. */
export function titleCase(name?: string | null): string {
  const isAllCapitals = name === name?.toUpperCase();
  const isAbbreviation = (word: string) =>
    !isAllCapitals && word.length < 4 && word === word.toUpperCase();
  return UpperCase(
    name?.replace(/[a-z]+/gi, (word) => (isAbbreviation(word) ? word : word.toLowerCase())),
  );
}

/** First and last name; either may be missing. */
export const fullName = (person?: { first_name?: string; last_name?: string } | null): string =>
  [person?.first_name, person?.last_name].filter(Boolean).join(' ');

/** "Rina Ayu Wulandari" → "Rina" and "Ayu Wulandari" */
export function splitName(name: string): { first_name: string; last_name: string } {
  const [first_name = '', ...others] = name.trim().split(' ');
  return { first_name, last_name: others.join(' ') };
}

/** Abbreviations in the names of provinces, and Roman numerals in those of districts. */
const ABBREVIATIONS = /\b(dki|di|[ivx]{2,})\b/gi;

/** "KOTA. JAKARTA BARAT" → "Kota. Jakarta Barat" */
export const UpperFirst = (name?: string | null): string =>
  titleCase(name).replace(ABBREVIATIONS, (word) => word.toUpperCase());

/**
 * Formats a date in Indonesian, by a pattern of dayjs. A text of the back end gives the same result
 * in every time zone, and is returned unchanged if it is no date. A `Date` shows the phone's time.
 */
export function formatDate(date: DateValue, pattern: string): string {
  const time = date instanceof Date ? dayjs(date) : backEndTime(momentOf(date));
  return time.isValid() ? time.format(pattern) : String(date ?? '');
}

/**
 * "2026-01-12 09:30:00" → "12 Januari 2026", or "12 Januari 2026, 09:30" with `withTime`, if the
 * date has a time.
 */
export const DateParser = (date?: string | null, withTime?: boolean): string =>
  formatDate(date, withTime && date?.includes(':') ? 'D MMMM YYYY, HH:mm' : 'D MMMM YYYY');

/** "2026-01-12 09:30:00" → "12 Januari 2026 09:30", for the rows of a list. */
export const dateAndTime = (date?: string | null): string => formatDate(date, 'D MMMM YYYY HH:mm');

/** "2024-01-05 09:05:00" → "5 Januari 2024 9:05" */
export const formatLLL = (date?: DateValue): string => formatDate(date, 'D MMMM YYYY H:mm');

/** "2024-01-05 09:05:00" → "05 Jan 24 | 09:05" */
export const formatWithSeparator = (date?: DateValue): string =>
  formatDate(date, 'DD MMM YY | HH:mm');

/** "2024-01-05 09:05:00" → "05 Januari 2024 - 09:05" */
export const formatWithDashSeparator = (date?: DateValue): string =>
  formatDate(date, 'DD MMMM YYYY - HH:mm');

/** Removes a full stop at the end. */
export const trimTrailingDot = (text: string): string => text.replace(/\.$/, '');

export const CheckUndefined = <Value>(value: Value): value is NonNullable<Value> =>
  value !== undefined && value !== null;

/** Removes lone surrogates, such as halves of an emoji: `encodeURIComponent` throws for them. */
export const withoutLoneSurrogates = (text: string): string =>
  text.replace(/[\ud800-\udfff]/gu, '');
