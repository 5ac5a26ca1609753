import { get, post } from '@/http/define';
import { anything, type Id, list, nothing, orEmpty } from '@/types/readers';
import {
  BankAccount,
  BankOption,
  type DealsType,
  type NewBankAccount,
  OfflineDealStatus,
  RedeemableVoucher,
  type RefundSubmission,
  VoucherDeal,
  VoucherDealsList,
} from '@/types/voucher';
import { guestsToo, signedIn } from './options';

export const vouchers = {
  getBankAccounts: get(() => list(BankAccount))('/voucher/bank-accounts', {
    ...signedIn,
    shows: ['bankAccounts'],
  }),
  getBanks: get(() => list(BankOption))('/voucher/banks'),
  sendRefundOtp: post(() => nothing)<[customer: { phone: string }]>('/voucher/refund-otp', {
    ...signedIn,
    changedIfRefused: ['profile'],
  }),
  cashOutVoucher: post(() => anything)<[refund: RefundSubmission & { isDcVoucher: boolean }]>(
    '/voucher/cash-out',
    { ...signedIn, changes: ['vouchers'], changedIfRefused: ['bankAccounts', 'vouchers'] },
  ),
  addBankAccount: post(() => anything)<[account: NewBankAccount]>('/voucher/bank-account', {
    ...signedIn,
    changes: ['bankAccounts'],
    changedIfRefused: ['bankAccounts', 'profile'],
  }),
  getRedeemableVouchers: get(() => list(RedeemableVoucher))('/voucher/redeemable', {
    ...signedIn,
    shows: ['points'],
  }),
  // A customer may be offered other deals than a guest.
  getVoucherDeals: get(() => orEmpty(VoucherDealsList))<[page: number]>('/voucher/deals?page', {
    ...guestsToo,
    shows: ['deals'],
  }),
  getVoucherDeal: get(() => VoucherDeal)<[id: Id]>('/voucher/deals/:voucher_deals_id', {
    ...guestsToo,
    shows: ['deals'],
  }),
  claimVoucherDeal: post(() => nothing)<[claim: { voucher_deals_id: Id; type: DealsType }]>(
    '/voucher/deals/claim',
    {
      ...signedIn,
      changes: ['deals', 'vouchers'],
      // Some deals are for members only.
      changedIfRefused: ['deals', 'profile', 'vouchers'],
    },
  ),
  getDealUsage: get(() => OfflineDealStatus)<[voucherCode: string]>(
    '/voucher/deal-usage?voucher_code',
    {
      ...signedIn,
      shows: ['vouchers'],
    },
  ),
};
