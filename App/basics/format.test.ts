import { PhoneOrEmail } from './contact';
import {
  DateParser,
  formatLLL,
  formatWithDashSeparator,
  formatWithSeparator,
  NumberFormat,
  NumberWithCommas,
  titleCase,
  UpperCase,
  UpperFirst,
} from './format';
import { filterByKeyword, ItemFilter, ReplaceArray } from './lists';

test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1.000'],
  ['1500000', '1.500.000'],
  [-25000, '-25.000'],
  ['', ''],
])('the amount %p reads "%s", and the field gives the digits back', (amount, text) => {
  expect(NumberWithCommas(amount)).toBe(text);
  expect(NumberFormat(text)).toBe(String(amount).replace('-', ''));
});

test('an amount is shown in whole rupiah, and one with decimals can be pasted', () => {
  expect(NumberWithCommas(203971.96)).toBe('203.972');
  expect(NumberFormat('Rp 1.500.000,00')).toBe('1500000');
});

test('names begin with capitals, also when one is missing', () => {
  expect(titleCase('kabinet TV 2 PINTU')).toBe('Kabinet TV 2 Pintu');
  expect(titleCase('KABINET TV')).toBe('Kabinet Tv');
  expect(UpperCase('meja "oslo" iPad')).toBe('Meja "oslo" IPad');
  expect(UpperCase(undefined)).toBe('');
  expect(UpperFirst('KOTA. JAKARTA BARAT')).toBe('Kota. Jakarta Barat');
  expect(UpperFirst('DKI JAKARTA')).toBe('DKI Jakarta');
  expect(UpperFirst('XIII KOTO KAMPAR')).toBe('XIII Koto Kampar');
});

test.each([
  ['2026-01-12', false, '12 Januari 2026'],
  ['2026-08-05 09:05:00', true, '5 Agustus 2026, 09:05'],
  ['2026-08-05', true, '5 Agustus 2026'],
  ['2026-12-31T17:05:00.000Z', true, '1 Januari 2027, 00:05'],
  ['2026-12-31T23:55:00+07:00', true, '31 Desember 2026, 23:55'],
  ['2026-12-31 23:55:00.123456+07', true, '31 Desember 2026, 23:55'],
  ['2026-12-31 16:55:00 +0000', true, '31 Desember 2026, 23:55'],
  ['2026-1-5', false, '5 Januari 2026'],
  ['segera', true, 'segera'],
  [null, false, ''],
])('the date %p reads as a shopper writes it, in every zone', (date, withTime, text) => {
  expect(DateParser(date, withTime)).toBe(text);
});

test.each([
  ['2024-01-05 09:05:00', '5 Januari 2024 9:05', '05 Jan 24 | 09:05', '05 Januari 2024 - 09:05'],
  ['2024-08-15 21:30:00', '15 Agustus 2024 21:30', '15 Agt 24 | 21:30', '15 Agustus 2024 - 21:30'],
  ['', '', '', ''],
  [null, '', '', ''],
])('orders show the time %p in three forms', (date, long, short, dashed) => {
  expect([formatLLL(date), formatWithSeparator(date), formatWithDashSeparator(date)]).toEqual([
    long,
    short,
    dashed,
  ]);
});

test.each([
  ['0812-3456-789', { phone: '08123456789' }],
  ['+62 812 3456 789', { phone: '08123456789' }],
  ['628123456789', { phone: '08123456789' }],
  ['8123456789', { phone: '08123456789' }],
  ['6591234567', { err: expect.any(String) }],
  ['87654321', { err: expect.any(String) }],
  ['\u202a+62 812\u20113456\u2011789\u202c', { phone: '08123456789' }],
  ['\u200bani\u2011b@example.com\u00a0', { email: 'ani-b@example.com' }],
  [' Ani@Example.com ', { email: 'ani@example.com' }],
  ['ani@example', { err: expect.any(String) }],
  ['ani@@example.com', { err: expect.any(String) }],
  ['12345', { err: expect.any(String) }],
  ['', { err: expect.any(String) }],
])('%p is read as %p', (text, contact) => {
  expect(PhoneOrEmail(text)).toEqual(contact);
});

test('a list is filtered by text, not by pattern, and is never changed', () => {
  const stores = [{ name: 'Toko Utara' }, { name: 'Toko Selatan (baru)' }];
  expect(ItemFilter(stores, 'UTARA', 'name', true)).toEqual([{ name: 'Toko Utara' }]);
  expect(filterByKeyword(stores, 'utara', 'name')).toEqual([]);
  expect(filterByKeyword(stores, '(', 'name')).toEqual([{ name: 'Toko Selatan (baru)' }]);
  expect(ItemFilter(undefined, 'a', 'name' as never, true)).toEqual([]);

  const marks = [false, false];
  expect(ReplaceArray(marks, 1, true)).toEqual([false, true]);
  expect(marks).toEqual([false, false]);
});
