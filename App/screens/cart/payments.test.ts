import AppConfig from '@/config/AppConfig';
import {
  type CardForm,
  cardErrors,
  cardNumber,
  hasBankFinished,
  isComplete,
  isSameCard,
  maskedCard,
  monthTyped,
  printedExpiry,
  shownCard,
  verificationOf,
} from './cardForm';
import { paymentAddress, paymentEnd } from './payment';

const form: CardForm = {
  number: '4811 1111 1111 1114',
  name: 'Rina',
  month: '02',
  year: '29',
  cvv: '123',
};

test.each([
  ['4811-1111 1111x11149', '4811 1111 1111 1114'],
  ['48111', '4811 1'],
  ['4a8', '4a8'],
])('the typed card number %s is shown as %s', (typed, shownNumber) => {
  expect(cardNumber(typed)).toBe(shownNumber);
});

test.each([
  ['2', '02', true],
  ['1', '1', false],
  ['1/', '01', true],
  ['12', '12', true],
  ['00', '00', true],
  ['15', '15', false],
  ['', '', false],
])('the typed month %p is shown as %p; the focus moves on: %s', (typed, month, isDone) => {
  expect(monthTyped(typed)).toEqual({ month, isDone });
});

test.each([
  ['01/39', { month: '01', year: '39' }],
  ['1 / 2039', { month: '01', year: '39' }],
  ['0139', { month: '01', year: '39' }],
  ['2039', null],
  ['12', null],
  ['123', null],
])('the expiry %p, as a card has it, is read as %j', (text, expiry) => {
  expect(printedExpiry(text)).toEqual(expiry);
});

test.each<[Partial<CardForm>, Partial<ReturnType<typeof cardErrors>>, boolean]>([
  [{}, {}, true],
  [{ number: '4811 1111 1111 111' }, {}, true],
  [{ number: '4811 1111 1111 11' }, { number: 'Kartu kredit tidak valid' }, false],
  [{ name: 'Ri' }, { name: 'Masukkan nama lengkap Anda' }, true],
  [{ name: '' }, {}, false],
  [{ year: '' }, { expiry: 'Masukkan bulan & tahun kadaluarsa kartu' }, false],
  [{ month: '', year: '' }, {}, false],
  [{ cvv: '12' }, { cvv: 'Masukkan 3 digit CVV kartu' }, false],
])('a card with %j has the errors %j, and is complete: %s', (fields, errors, complete) => {
  const noErrors = { number: null, name: null, expiry: null, cvv: null };
  const typedForm = { ...form, ...fields };
  const foundErrors = Object.entries(cardErrors(typedForm)).map(([key, error]) => [
    key,
    error || null,
  ]);
  expect(Object.fromEntries(foundErrors)).toEqual({ ...noErrors, ...errors });
  expect(isComplete(typedForm)).toBe(complete);
});

test.each([
  ['48111111-1114', '4811 11•• •••• 1114'],
  ['481111-1114', '4811 11•• •••• 1114'],
  ['4811 11** **** 1114', '4811 11•• •••• 1114'],
  ['**** **** **** 1114', '•••• •••• •••• 1114'],
  ['1114', '•••• •••• •••• 1114'],
])('the card just saved is found in the list as %s', (number, shownNumber) => {
  expect(shownCard(number)).toBe(shownNumber);
  expect(isSameCard(number, maskedCard(form.number))).toBe(true);
  expect(isSameCard(number, '48111111-1115')).toBe(false);
});

test('a card is sent to be verified, with the one that it replaces', () => {
  expect(verificationOf(form, 17)).not.toHaveProperty('prev_card');
  expect(verificationOf(form, '17', '5211 1111-1117')).toMatchObject({
    customer_id: 17,
    card_number: '4811111111111114',
    masked_card: '48111111-1114',
    prev_card: '52111111-1117',
  });
});

test.each([
  ['https://bank.example/result-completion', false, true],
  ['https://bank.example/result-completion?id=1', false, true],
  ['https://bank.example/form?id=1#/result-completion', false, true],
  ['https://bank.example/form?next=result-completion', false, false],
  ['https://bank.example/callback', false, false],
  ['https://bank.example/callback', true, true],
])('%s ends a verification (staging: %p): %p', (address, isStaging, expected) => {
  expect(hasBankFinished(address, isStaging)).toBe(expected);
});

const { paymentURL } = AppConfig;

test.each([
  [{ cart_id: 'pay 1', from: 'ConfirmationReorder' }, `${paymentURL}?cart_id=pay%201`],
  [{ utmParameter: '', payment_cart_id: 'pay-1' }, `${paymentURL}?cart_id=pay-1`],
  [
    { utmParameter: '', payment_cart_id: 'pay-1', changePayment: true },
    `${paymentURL}?cart_id=pay-1&change_payment=1`,
  ],
  [{ redirectUrl: 'https://later.example/1' }, 'https://later.example/1'],
  [{ redirectUrl: 'http://later.example/1' }, ''],
  [{ redirectUrl: 'javascript:alert(1)' }, ''],
  [undefined, ''],
])('the payment page for %j has the address "%s"', (params, address) => {
  expect(paymentAddress(params)).toBe(address);
});

test.each([
  [`${paymentURL}/finish?order_id=UVR1`, { order: 'UVR1' }],
  [`${paymentURL}/finish`, null],
  [`${paymentURL}/left`, 'left'],
  [`${paymentURL}/finish?order_id=UVR%1`, { order: 'UVR%1' }],
  [`${paymentURL}?cart_id=1`, null],
  [`https://other.example/?back=${paymentURL}/finish?order_id=UVR1`, null],
])('the address %s ends the payment: %j', (address, end) => {
  expect(paymentEnd(address)).toEqual(end);
});
