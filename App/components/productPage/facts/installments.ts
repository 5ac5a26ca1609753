import { rupiah } from '@/basics/format';
import type { BankInstallment, CreditPlan } from '@/types/credit';

/** An offer of one month is none: a record may say "yes" by that number. */
const monthsIn = (value: unknown): number[] =>
  (`${value}`.match(/\d+/g) ?? []).map(Number).filter((months) => months > 1);

/** "3,6,12", a list of months, or a record whose keys or values are months. */
export function monthsOf({ tenor }: Pick<BankInstallment, 'tenor'>): number[] {
  if (typeof tenor !== 'object' || !tenor) return monthsIn(tenor);
  const months = Object.entries(tenor).flatMap(([key, value]) => {
    const own = monthsIn(typeof value === 'object' ? value?.tenor : value);
    return own.length || Array.isArray(tenor) ? own : monthsIn(key);
  });
  return months.sort((one, other) => one - other);
}

/** The banks that offer instalments for this amount. */
export const offeredFor = (amount: number, banks: BankInstallment[] | null): BankInstallment[] =>
  (banks ?? []).filter((bank) => monthsOf(bank).length > 0 && amount >= (bank.minimum ?? 1));

/** What a bank's months cost, where a simulation tells; else its months alone. */
export function termsOf(bank: BankInstallment, plans: CreditPlan[] | null = null): string[] {
  const known = (plans ?? []).filter(({ tenor, installment }) => tenor > 0 && installment > 0);
  return known.length
    ? known.map(({ tenor, installment }) => `${tenor} bulan: ${rupiah(installment)}/bulan`)
    : [`${monthsOf(bank).join(', ')} bulan`];
}
