import { maybe, number, type Read, record, text } from './readers';

export const BankInstallment = record({
  bank_name: text,
  bank_code: text,
  image: maybe(text),
  /** Months, parted by commas; a bank without any is not offered. */
  tenor: text,
  /** The least amount in rupiah. */
  minimum: maybe(number),
});
export type BankInstallment = Read<typeof BankInstallment>;

export interface CreditQuery {
  amount: number;
  sku?: string;
  name?: string;
}

export const CreditPlan = record({
  /** In months. */
  tenor: number,
  installment: number,
  total: number,
});
export type CreditPlan = Read<typeof CreditPlan>;
