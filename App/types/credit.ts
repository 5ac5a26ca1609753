import { anything, maybe, number, type Read, record, text } from './readers';

export const BankInstallment = record({
  bank_name: text,
  bank_code: text,
  image: maybe(text),
  /** Its months, as a text, a list or a record; a bank without any is not offered. */
  tenor: maybe(anything),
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
