import { rupiah } from '@/basics/format';
import { monthsOf, offeredFor, termsOf } from './installments';

test.each<[string, unknown]>([
  ['a text', '3,6'],
  ['a list', ['3', 6]],
  ['a list with gaps', { 1: 3, 2: '6 bulan' }],
  ['rows of a list', [{ tenor: 3 }, { tenor: '6' }]],
  ['a record by months', { 3: { interest: 0 }, 6: 1 }],
])('the months of a bank come as %s', (_, tenor) => {
  expect(monthsOf({ tenor })).toEqual([3, 6]);
});

test('a bank with a row for each number of months is shown once', () => {
  const row = (tenor: number) => ({ bank_name: 'BCA', bank_code: 'bca', tenor });
  const [bank, ...others] = offeredFor(800_000, [row(6), row(3), { ...row(12), minimum: 900_000 }]);
  expect(others).toEqual([]);
  expect(bank && termsOf(bank)).toEqual(['3, 6 bulan']);
});

test('a lender without a usable simulation shows its months', () => {
  const lender = { bank_name: 'Kredivo', bank_code: '', tenor: [3, 6] };
  const noPlan = { tenor: 0, installment: 0, total: 0 };
  expect(termsOf(lender, [noPlan])).toEqual(['3, 6 bulan']);
  expect(termsOf(lender, [noPlan, { tenor: 3, installment: 40_000, total: 120_000 }])).toEqual([
    `3 bulan: ${rupiah(40_000)}/bulan`,
  ]);
});
