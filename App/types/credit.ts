export interface BankInstallment {
  bank_name: string;
  bank_code: string;
  image?: string;
  /** Months, parted by commas; a bank without any is not offered. */
  tenor: string;
  /** The least amount in rupiah. */
  minimum?: number;
}

export interface CreditQuery {
  amount: number;
  sku?: string;
  name?: string;
}

export interface CreditPlan {
  /** In months. */
  tenor: number;
  installment: number;
  total: number;
}
