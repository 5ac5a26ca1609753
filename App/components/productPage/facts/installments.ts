import { rupiah } from '@/basics/format';
import type { BankInstallment, CreditPlan } from '@/types/credit';

/** One month is no instalment: in some records, the number 1 only means "yes". */
const monthsIn = (value: unknown): number[] =>
  (`${value}`.match(/\d+/g) ?? []).map(Number).filter((months) => months > 1);

/** "3,6,12", a list of months, or a record whose keys or values are months. */
export function monthsOf({ tenor }: Pick<BankInstallment, 'tenor'>): number[] {
  if (typeof tenor !== 'object' || !tenor) return monthsIn(tenor);
  const months = Object.entries(tenor).flatMap(([key, value]) => {
    const ownMonths = monthsIn(typeof value === 'object' ? value?.tenor : value);
    return ownMonths.length || Array.isArray(tenor) ? ownMonths : monthsIn(key);
  });
  return months.sort((one, other) => one - other);
}

/** The banks with instalments for this amount. A bank may have a row for each number of months. */
export function offeredFor(amount: number, rows: BankInstallment[] | null): BankInstallment[] {
  const banks = new Map<string, BankInstallment>();
  for (const row of rows ?? []) {
    const months = monthsOf(row);
    if (!months.length || amount < (row.minimum ?? 1)) continue;
    const knownBank = banks.get(row.bank_name);
    const tenor = knownBank && [...new Set([...monthsOf(knownBank), ...months])];
    banks.set(row.bank_name, knownBank ? { ...knownBank, tenor } : row);
  }
  return [...banks.values()];
}

/** The monthly price for each number of months, if a simulation has it; else the months alone. */
export function termsOf(bank: BankInstallment, plans: CreditPlan[] | null = null): string[] {
  const usablePlans = (plans ?? []).filter(
    ({ tenor, installment }) => tenor > 0 && installment > 0,
  );
  return usablePlans.length
    ? usablePlans.map(({ tenor, installment }) => `${tenor} bulan: ${rupiah(installment)}/bulan`)
    : [`${monthsOf(bank).join(', ')} bulan`];
}
