import type { BankInstallment } from '@/types/credit';

/** "3,6,12" → [3, 6, 12] */
export const monthsOf = ({ tenor }: Pick<BankInstallment, 'tenor'>): number[] =>
  String(tenor ?? '')
    .split(',')
    .map(Number)
    .filter((months) => months > 0);

/** The banks that offer instalments for this amount. */
export const offeredFor = (amount: number, banks: BankInstallment[] | null): BankInstallment[] =>
  (banks ?? []).filter((bank) => monthsOf(bank).length > 0 && amount >= (bank.minimum ?? 1));
