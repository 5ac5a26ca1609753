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
    providesTags: ['bankAccounts'],
  }),
  getBanks: get(() => list(BankOption))('/voucher/banks'),
  sendRefundOtp: post(() => nothing)<[customer: { phone: string }]>('/voucher/refund-otp', {
    ...signedIn,
    invalidatesIfRefused: ['profile'],
  }),
  cashOutVoucher: post(() => anything)<[refund: RefundSubmission & { isDcVoucher: boolean }]>(
    '/voucher/cash-out',
    {
      ...signedIn,
      invalidatesTags: ['vouchers'],
      invalidatesIfRefused: ['bankAccounts', 'vouchers'],
    },
  ),
  addBankAccount: post(() => anything)<[account: NewBankAccount]>('/voucher/bank-account', {
    ...signedIn,
    invalidatesTags: ['bankAccounts'],
    invalidatesIfRefused: ['bankAccounts', 'profile'],
  }),
  getRedeemableVouchers: get(() => list(RedeemableVoucher))('/voucher/redeemable', {
    ...signedIn,
    providesTags: ['points'],
  }),
  // A customer may be offered other deals than a guest.
  getVoucherDeals: get(() => orEmpty(VoucherDealsList))<[page: number]>('/voucher/deals?page', {
    ...guestsToo,
    providesTags: ['deals'],
  }),
  getVoucherDeal: get(() => VoucherDeal)<[id: Id]>('/voucher/deals/:voucher_deals_id', {
    ...guestsToo,
    providesTags: ['deals'],
  }),
  claimVoucherDeal: post(() => nothing)<[claim: { voucher_deals_id: Id; type: DealsType }]>(
    '/voucher/deals/claim',
    {
      ...signedIn,
      invalidatesTags: ['deals', 'vouchers'],
      // Some deals are for members only.
      invalidatesIfRefused: ['deals', 'profile', 'vouchers'],
    },
  ),
  getDealUsage: get(() => OfflineDealStatus)<[voucherCode: string]>(
    '/voucher/deal-usage?voucher_code',
    {
      ...signedIn,
      providesTags: ['vouchers'],
    },
  ),
};
