import { digitsOf, digitsWithin } from '@/basics/inputText';
import type { CardVerificationRequest, SavedCard } from '@/types/creditCard';
import type { Id } from '@/types/readers';

/** The card data that the shopper types. It is never stored. */
export interface CardForm {
  number: string;
  name: string;
  month: string;
  year: string;
  cvv: string;
}

/** "4811111111111114" → "4811 1111 1111 1114"; fewer than 4 digits stay as they were typed. */
export function cardNumber(text: string, before = ''): string {
  const digits = digitsWithin(16, text, before);
  return digits.length < 4 ? text : (digits.match(/.{1,4}/g) ?? []).join(' ');
}

/** The month as the field shows it. After "12", "2" or "1/", `isDone` moves on to the year. */
export function monthTyped(text: string, before = ''): { month: string; isDone: boolean } {
  const month = digitsWithin(2, text, before);
  const value = Number.parseInt(month, 10);
  if (!(value <= 12)) return { month, isDone: false };
  const isWhole = month.length === 1 && (value > 1 || (value === 1 && /\D$/.test(text)));
  return { month: isWhole ? `0${month}` : month, isDone: isWhole || month.length === 2 };
}

/** Parses an expiry date as printed on cards, such as "01/39", "1/2039" or "0139". */
export function printedExpiry(text: string): Pick<CardForm, 'month' | 'year'> | null {
  const [, month, year] = /^\D*(0[1-9]|1[0-2]|[1-9]\D)\D*(?:20)?(\d\d)\D*$/.exec(text) ?? [];
  return month && year ? { month: digitsOf(month).padStart(2, '0'), year } : null;
}

/** Browsers, phones and shoppers may write "2039". */
export const yearTyped = (text: string, before: string): string =>
  digitsWithin(2, text.replace(/^\D*20(?=\d)/, ''), before);

export const monthOnBlur = (month: string): string => (month === '1' ? '01' : month);

/** The only digits of a card that are stored: "4811 1111 1111 1114" → "48111111-1114" */
export const maskedCard = (number: string): string => {
  const text = number.replace(/\s/g, '');
  return `${text.slice(0, 8)}-${text.slice(-4)}`;
};

/** Masks show more or fewer digits: "48111111-1114", "4811 11** **** 1114", "**** 1114". */
function endsOf(number: string) {
  const text = number.replace(/\s/g, '');
  return { start: /^\d{0,6}/.exec(text.slice(0, -4))?.[0] ?? '', end: text.slice(-4) };
}

/** "48111111-1114" → "4811 11•• •••• 1114" */
export function shownCard(number: string): string {
  const { start, end } = endsOf(number);
  const firstDigits = start.padEnd(6, '•');
  return `${firstDigits.slice(0, 4)} ${firstDigits.slice(4)}•• •••• ${end}`;
}

/** What a screen reader says. */
export const nameOfCard = ({ cc_brand, cc_name, cc_number }: SavedCard): string =>
  `Kartu ${cc_brand} ${cc_name} dengan akhiran ${cc_number.slice(-4)}`;

/** Compares two masked numbers by the digits that both show. */
export function isSameCard(one: string, other: string): boolean {
  const [{ start, end }, otherEnds] = [endsOf(one), endsOf(other)];
  return (
    end === otherEnds.end &&
    (start.startsWith(otherEnds.start) || otherEnds.start.startsWith(start))
  );
}

const isNumber = (number: string) => [15, 16].includes(digitsOf(number).length);
const hasExpiry = ({ month, year }: CardForm) => month.length === 2 && year.length === 2;

/** What is wrong with what was typed so far; an empty field is not wrong yet. */
export const cardErrors = (form: CardForm) => ({
  number: form.number && !isNumber(form.number) ? 'Kartu kredit tidak valid' : null,
  name: form.name && form.name.length < 4 ? 'Masukkan nama lengkap Anda' : null,
  expiry:
    (form.month || form.year) && !hasExpiry(form)
      ? 'Masukkan bulan & tahun kadaluarsa kartu'
      : null,
  cvv: form.cvv && form.cvv.length < 3 ? 'Masukkan 3 digit CVV kartu' : null,
});

export const isComplete = (form: CardForm): boolean =>
  form.name !== '' && isNumber(form.number) && hasExpiry(form) && form.cvv.length === 3;

/** `replacedNumber` is the number of the saved card that the new one replaces. */
export const verificationOf = (
  form: CardForm,
  customerId: Id,
  replacedNumber?: string,
): CardVerificationRequest => ({
  card_cvv: form.cvv,
  card_number: digitsOf(form.number),
  card_exp_month: form.month,
  card_exp_year: form.year,
  masked_card: maskedCard(form.number),
  customer_id: Number(customerId),
  cc_name: form.name,
  ...(replacedNumber !== undefined && { prev_card: maskedCard(replacedNumber) }),
});

/**
 * Whether the bank's page has finished. Its address may say so after "#"; a query doesn't count, as
 * it may only name the page that follows.
 */
export const hasBankFinished = (address: string, isStaging: boolean): boolean =>
  address.replace(/\?[^#]*/g, '').includes(isStaging ? 'callback' : 'result-completion');
