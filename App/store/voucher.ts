import type { Id } from '@/types/readers';
import type {
  BankAccount,
  BankOption,
  DealsType,
  NewBankAccount,
  OfflineDealStatus,
  RedeemableVoucher,
  RefundSubmission,
  TempBankAccount,
  VoucherDeal,
  VoucherDealsList,
} from '@/types/voucher';
import { requestStatusFields } from './requestStatusFields';
import {
  type Callback,
  noFields,
  storeRecord,
  withCallback,
  withData,
  withErr,
} from './storeRecord';

const deals = requestStatusFields('VoucherDeals');
const deal = requestStatusFields('VoucherDealsDetail');
const claim = requestStatusFields('ClaimDeals');
const usage = requestStatusFields('OfflineDealsStatus');
const addBank = requestStatusFields('AddBank');

const voucher = storeRecord(
  {
    // The cash-out of refund vouchers
    fetchingBankAccount: false,
    fetchingBankData: false,
    fetchingOtp: false,
    fetchingCreateRefund: false,
    bankAccount: [] as BankAccount[],
    tempBankAccountData: null as TempBankAccount | null,
    bankData: [] as BankOption[],
    /** "success" once a code for a new account was sent. */
    otp: null as 'success' | null,
    createRefund: null as unknown,
    errBankAccount: null as string | null,
    errBankData: null as string | null,
    errOtp: null as string | null,
    errCreateRefund: null as string | null,

    // Vouchers for points, and deals
    redeemVoucher: [] as RedeemableVoucher[],
    fetchingRedeemVoucher: false,
    successRedeemVoucherList: false,
    errRedemVoucher: null as string | null,
    ...deals.idle,
    /** The first page; the screen keeps the further pages. */
    voucherDeals: [] as VoucherDeal[],
    dealsMaxPage: null as number | null,
    ...deal.idle,
    voucherDealsDetail: null as VoucherDeal | null,
    ...claim.idle,
    ...usage.idle,
    offlineDealsStatus: null as OfflineDealStatus | null,

    // A new account for cash-outs
    ...addBank.idle,
    addBankData: null as unknown,
  },
  (define) => ({
    userBankAccountRequest: define(noFields, { fetchingBankAccount: true, errBankAccount: null }),
    userBankAccountSuccess: define(withData<BankAccount[]>, (_, { data }) => ({
      fetchingBankAccount: false,
      bankAccount: data,
    })),
    userBankAccountFailure: define(withErr, (_, { err }) => ({
      fetchingBankAccount: false,
      errBankAccount: err,
    })),

    bankDataRequest: define(noFields, { fetchingBankData: true, errBankData: null }),
    bankDataSuccess: define(withData<BankOption[]>, (_, { data }) => ({
      fetchingBankData: false,
      bankData: data,
    })),
    bankDataFailure: define(withErr, (_, { err }) => ({
      fetchingBankData: false,
      errBankData: err,
    })),

    refundOtpRequest: define(withCallback<{ phone: string }>, {
      fetchingOtp: true,
      errOtp: null,
    }),
    refundOtpSuccess: define((data?: unknown) => ({ data }), {
      fetchingOtp: false,
      otp: 'success',
    }),
    refundOtpFailure: define(withErr, (_, { err }) => ({ fetchingOtp: false, errOtp: err })),

    submitRefundRequest: define(
      (data: RefundSubmission, isDcVoucher?: boolean, callback?: Callback) => ({
        data,
        isDcVoucher,
        callback,
      }),
      { fetchingCreateRefund: true, errCreateRefund: null },
    ),
    submitRefundSuccess: define(withData<unknown>, (_, { data }) => ({
      fetchingCreateRefund: false,
      createRefund: data,
    })),
    submitRefundFailure: define(withErr, (_, { err }) => ({
      fetchingCreateRefund: false,
      errCreateRefund: err,
    })),

    claimDealsRequest: define(
      (id: Id, dealsType: DealsType, callback?: Callback) => ({ id, dealsType, callback }),
      claim.requested,
    ),
    claimDealsSuccess: define((data?: unknown) => ({ data }), claim.succeeded),
    claimDealsFailure: define(withErr, claim.failed),

    addBankAccountRequest: define(withCallback<NewBankAccount>, {
      ...addBank.requested,
      addBankData: null,
    }),
    addBankAccountSuccess: define(withData<unknown>, (_, { data }) => ({
      ...addBank.succeeded,
      addBankData: data,
    })),
    addBankAccountFailure: define(withErr, (record, action) => ({
      ...addBank.failed(record, action),
      addBankData: null,
    })),

    // Offered to code added by a build: the app itself uses none of these.
    resetOtp: define(noFields, { fetchingOtp: false, otp: null, errOtp: null }),

    setTempBankData: define(withData<TempBankAccount>, (_, { data }) => ({
      tempBankAccountData: data,
    })),
    initTempBankData: define(noFields, { tempBankAccountData: null, errCreateRefund: null }),
    initCreateRefund: define(noFields, { createRefund: null, errCreateRefund: null }),

    redeemVoucherListRequest: define(noFields, {
      fetchingRedeemVoucher: true,
      errRedemVoucher: null,
      successRedeemVoucherList: false,
    }),
    redeemVoucherListSuccess: define(withData<RedeemableVoucher[]>, (_, { data }) => ({
      fetchingRedeemVoucher: false,
      redeemVoucher: data,
      successRedeemVoucherList: true,
    })),
    redeemVoucherListFailure: define(withErr, (_, { err }) => ({
      fetchingRedeemVoucher: false,
      errRedemVoucher: err,
      successRedeemVoucherList: false,
    })),

    /** With a callback, only the callback gets the deals; the record gets the number of pages. */
    voucherDealsListRequest: define(
      (page: number, callback?: Callback<VoucherDealsList>) => ({ page, callback }),
      { ...deals.requested, voucherDeals: [] },
    ),
    voucherDealsListSuccess: define(withData<VoucherDealsList>, (_, { data }) => ({
      ...deals.succeeded,
      voucherDeals: data.deals_data,
      dealsMaxPage: data.max_page,
    })),
    voucherDealsListFailure: define(withErr, deals.failed),
    paginationVoucherDealsListSuccess: define(withData<VoucherDealsList>, (_, { data }) => ({
      fetchingVoucherDeals: false,
      errVoucherDeals: null,
      dealsMaxPage: data.max_page,
    })),

    voucherDealsDetailRequest: define((id: Id) => ({ id }), deal.requested),
    voucherDealsDetailSuccess: define(withData<VoucherDeal>, (_, { data }) => ({
      ...deal.succeeded,
      voucherDealsDetail: data,
    })),
    voucherDealsDetailFailure: define(withErr, deal.failed),

    offlineDealsStatusRequest: define((voucherCode: string) => ({ voucherCode }), usage.requested),
    offlineDealsStatusSuccess: define(withData<OfflineDealStatus>, (_, { data }) => ({
      ...usage.succeeded,
      offlineDealsStatus: data,
    })),
    offlineDealsStatusFailure: define(withErr, usage.failed),

    initAddBankAccount: define((err?: unknown) => ({ err }), {
      ...addBank.idle,
      addBankData: null,
    }),

    initVoucherDeals: define(noFields, { ...deals.idle, dealsMaxPage: null }),
    initVoucherDealsDetail: define(noFields, { ...deal.idle, voucherDealsDetail: null }),
    initClaimDeals: define(noFields, claim.idle),
    initOfflineDealsStatus: define(noFields, { ...usage.idle, offlineDealsStatus: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: VoucherTypes } = voucher;
export default voucher.creators;
