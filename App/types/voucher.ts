import { flag, type Id, id, list, maybe, number, type Read, record, text, word } from './readers';

/** A registered account for refunds. */
export const BankAccount = record({
  customer_rekening_id: id,
  account_name: text,
  account_number: text,
  phone: text,
  branch_name: text,
  bic: text,
});
export type BankAccount = Read<typeof BankAccount>;

export const BankOption = record({
  name: text,
  bic: text,
});
export type BankOption = Read<typeof BankOption>;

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
  accountId: Id;
  phone: string;
}

/** A shopping voucher that points can buy. */
export const RedeemableVoucher = record({
  voucherid: text,
  amount: number,
  /** Its price in points. */
  tradepoint: maybe(number),
});
export type RedeemableVoucher = Read<typeof RedeemableVoucher>;

export const VoucherDeal = record({
  voucher_deals_id: id,
  title: text,
  expired_at: text,
  banner_image_small_url: text,
  banner_image_large_url: text,
  /** HTML, like the terms. */
  description: maybe(text),
  tnc: maybe(text),
  page_url: maybe(text),
  /** 1: for paying members only. */
  user_type: number,
  online_quota: number,
  claimed_online_quota: number,
  offline_quota: number,
  claimed_offline_quota: number,
  total_quota: number,
});
export type VoucherDeal = Read<typeof VoucherDeal>;

export const VoucherDealsList = record({
  deals_data: list(VoucherDeal),
  max_page: number,
});
export type VoucherDealsList = Read<typeof VoucherDealsList>;

export type DealsType = 'online' | 'offline';

export const OfflineDealStatus = record({
  /** "true": the voucher can't be used any more. */
  hasError: text,
  transDate: text,
  errMsg: text,
});
export type OfflineDealStatus = Read<typeof OfflineDealStatus>;

/** A voucher for the till of a store. */
export const MemberVoucher = record({
  vouchercode: text,
  voucher_category: text,
  /** A number or its text, as it came: the flag `voucherRedeemFlag` lists amounts in that form. */
  amount: id,
  expired_date: text,
  type: maybe(text),
  tnc: maybe(text),
  deals_data: maybe(VoucherDeal),
});
export type MemberVoucher = Read<typeof MemberVoucher>;

/** A voucher for the checkout of the app. */
export const OnlineVoucher = record({
  voucher_code: text,
  voucher_code_title: text,
  voucher_amount: number,
  voucher_type: word<'Refund' | 'Cashback' | 'Redeem' | 'Digital Stamp' | 'Online Deals'>(),
  /** "mine", or a promotion's code. */
  voucher_category: text,
  expired_date: text,
  snk: maybe(text),
  promo_description: maybe(text),
  is_refunded: maybe(flag),
  is_refundable: maybe(flag),
  is_dc_voucher: maybe(flag),
  total_stamp: maybe(number),
  status: maybe(number),
  rule_id: maybe(id),
  deals_data: maybe(VoucherDeal),
});
export type OnlineVoucher = Read<typeof OnlineVoucher>;
