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
import { createSlice, none } from './slice';
import { stagesOf } from './stages';

const deals = stagesOf('VoucherDeals');
const deal = stagesOf('VoucherDealsDetail');
const claim = stagesOf('ClaimDeals');
const usage = stagesOf('OfflineDealsStatus');
const addBank = stagesOf('AddBank');

const voucher = createSlice(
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
    ...addBank.idle,
    addBankData: null as unknown,

    // Vouchers for points, and deals
    redeemVoucher: [] as RedeemableVoucher[],
    fetchingRedeemVoucher: false,
    successRedeemVoucherList: false,
    errRedemVoucher: null as string | null,
    ...deals.idle,
    /** The first page; further ones go to the screen. */
    voucherDeals: [] as VoucherDeal[],
    dealsMaxPage: null as number | null,
    ...deal.idle,
    voucherDealsDetail: null as VoucherDeal | null,
    ...claim.idle,
    ...usage.idle,
    offlineDealsStatus: null as OfflineDealStatus | null,
  },
  (define) => ({
    userBankAccountRequest: define(none, { fetchingBankAccount: true, errBankAccount: null }),
    userBankAccountSuccess: define(
      (data: BankAccount[]) => ({ data }),
      (_, { data }) => ({ fetchingBankAccount: false, bankAccount: data }),
    ),
    userBankAccountFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingBankAccount: false, errBankAccount: err }),
    ),

    bankDataRequest: define(none, { fetchingBankData: true, errBankData: null }),
    bankDataSuccess: define(
      (data: BankOption[]) => ({ data }),
      (_, { data }) => ({ fetchingBankData: false, bankData: data }),
    ),
    bankDataFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingBankData: false, errBankData: err }),
    ),

    refundOtpRequest: define((data: { phone: string }) => ({ data }), {
      fetchingOtp: true,
      errOtp: null,
    }),
    refundOtpSuccess: define((data?: unknown) => ({ data }), {
      fetchingOtp: false,
      otp: 'success',
    }),
    refundOtpFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingOtp: false, errOtp: err }),
    ),
    resetOtp: define(none, { fetchingOtp: false, otp: null, errOtp: null }),

    submitRefundRequest: define(
      (data: RefundSubmission, isDcVoucher?: boolean) => ({ data, isDcVoucher }),
      { fetchingCreateRefund: true, errCreateRefund: null },
    ),
    submitRefundSuccess: define(
      (data: unknown) => ({ data }),
      (_, { data }) => ({ fetchingCreateRefund: false, createRefund: data }),
    ),
    submitRefundFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingCreateRefund: false, errCreateRefund: err }),
    ),
    setTempBankData: define(
      (data: TempBankAccount) => ({ data }),
      (_, { data }) => ({ tempBankAccountData: data }),
    ),
    initTempBankData: define(none, { tempBankAccountData: null, errCreateRefund: null }),
    initCreateRefund: define(none, { createRefund: null, errCreateRefund: null }),

    redeemVoucherListRequest: define(none, {
      fetchingRedeemVoucher: true,
      errRedemVoucher: null,
      successRedeemVoucherList: false,
    }),
    redeemVoucherListSuccess: define(
      (data: RedeemableVoucher[]) => ({ data }),
      (_, { data }) => ({
        fetchingRedeemVoucher: false,
        redeemVoucher: data,
        successRedeemVoucherList: true,
      }),
    ),
    redeemVoucherListFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({
        fetchingRedeemVoucher: false,
        errRedemVoucher: err,
        successRedeemVoucherList: false,
      }),
    ),

    /** With a callback the page goes there: its deals, or null when they can't be had. */
    voucherDealsListRequest: define(
      (page: number, paginationCallback?: (page: VoucherDealsList | null) => void) => ({
        page,
        paginationCallback,
      }),
      { ...deals.requested, voucherDeals: [] },
    ),
    voucherDealsListSuccess: define(
      (data: VoucherDealsList) => ({ data }),
      (_, { data }) => ({
        ...deals.succeeded,
        voucherDeals: data.deals_data,
        dealsMaxPage: data.max_page,
      }),
    ),
    voucherDealsListFailure: define((err: string) => ({ err }), deals.failed),
    paginationVoucherDealsListSuccess: define(
      (data: VoucherDealsList) => ({ data }),
      (_, { data }) => ({
        fetchingVoucherDeals: false,
        errVoucherDeals: null,
        dealsMaxPage: data.max_page,
      }),
    ),

    voucherDealsDetailRequest: define((id: number) => ({ id }), deal.requested),
    voucherDealsDetailSuccess: define(
      (data: VoucherDeal) => ({ data }),
      (_, { data }) => ({ ...deal.succeeded, voucherDealsDetail: data }),
    ),
    voucherDealsDetailFailure: define((err: string) => ({ err }), deal.failed),

    claimDealsRequest: define(
      (id: number, dealsType: DealsType) => ({ id, dealsType }),
      claim.requested,
    ),
    claimDealsSuccess: define((data?: unknown) => ({ data }), claim.succeeded),
    claimDealsFailure: define((err: string) => ({ err }), claim.failed),

    offlineDealsStatusRequest: define((voucherCode: string) => ({ voucherCode }), usage.requested),
    offlineDealsStatusSuccess: define(
      (data: OfflineDealStatus) => ({ data }),
      (_, { data }) => ({ ...usage.succeeded, offlineDealsStatus: data }),
    ),
    offlineDealsStatusFailure: define((err: string) => ({ err }), usage.failed),

    addBankAccountRequest: define((data: NewBankAccount) => ({ data }), {
      ...addBank.requested,
      addBankData: null,
    }),
    addBankAccountSuccess: define(
      (data: unknown) => ({ data }),
      (_, { data }) => ({ ...addBank.succeeded, addBankData: data }),
    ),
    addBankAccountFailure: define(
      (err: string) => ({ err }),
      (record, action) => ({ ...addBank.failed(record, action), addBankData: null }),
    ),
    initAddBankAccount: define((err?: unknown) => ({ err }), {
      ...addBank.idle,
      addBankData: null,
    }),

    initVoucherDeals: define(none, { ...deals.idle, dealsMaxPage: null }),
    initVoucherDealsDetail: define(none, { ...deal.idle, voucherDealsDetail: null }),
    initClaimDeals: define(none, claim.idle),
    initOfflineDealsStatus: define(none, { ...usage.idle, offlineDealsStatus: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: VoucherTypes } = voucher;
export default voucher.creators;
