/** A registered account for refunds. */
export interface BankAccount {
  customer_rekening_id: number;
  account_name: string;
  account_number: string;
  phone: string;
  branch_name: string;
  bic: string;
}

export interface BankOption {
  name: string;
  bic: string;
}

export interface TempBankAccount {
  accountNumber: string;
  accountName: string;
  bankId: string;
}

export interface NewBankAccount {
  account_name: string;
  account_number: string;
  branch_name: string;
  phone: string;
  bic: string;
  /** The code that proves the request, with the shopper's account password. */
  otp: string;
  password: string;
}

/** The cash-out of a refund voucher. */
export interface RefundSubmission {
  voucherCode: string;
  /** The account password of the shopper. */
  password: string;
  termsFlag: boolean;
  email?: string;
  accountName: string;
  accountNumber: string;
  accountId: number;
  phone: string;
}

/** A shopping voucher that points can buy. */
export interface RedeemableVoucher {
  voucherid: string;
  amount: number;
  /** Its price in points. */
  tradepoint?: number;
}

export interface VoucherDeal {
  voucher_deals_id: number;
  title: string;
  expired_at: string;
  banner_image_small_url: string;
  banner_image_large_url: string;
  /** HTML, like the terms. */
  description?: string;
  tnc?: string;
  page_url?: string;
  /** 1: for paying members only. */
  user_type: number;
  online_quota: number;
  claimed_online_quota: number;
  offline_quota: number;
  claimed_offline_quota: number;
  total_quota: number;
}

export interface VoucherDealsList {
  deals_data: VoucherDeal[];
  max_page: number;
}

export type DealsType = 'online' | 'offline';

export interface OfflineDealStatus {
  /** "true": the voucher can't be used any more. */
  hasError: string;
  transDate: string;
  errMsg: string;
}

/** A voucher for the till of a store. */
export interface MemberVoucher {
  vouchercode: string;
  voucher_category: string;
  amount: number;
  expired_date: string;
  type?: string;
  tnc?: string;
  deals_data?: VoucherDeal;
}

/** A voucher for the checkout of the app. */
export interface OnlineVoucher {
  voucher_code: string;
  voucher_code_title: string;
  voucher_amount: number;
  voucher_type: 'Refund' | 'Cashback' | 'Redeem' | 'Digital Stamp' | 'Online Deals';
  /** "mine", or a promotion's code. */
  voucher_category: string;
  expired_date: string;
  snk?: string;
  promo_description?: string;
  is_refunded?: boolean;
  is_refundable?: boolean;
  is_dc_voucher?: boolean;
  total_stamp?: number;
  status?: number;
  rule_id?: number;
  deals_data?: VoucherDeal;
}
