import type { BankAccount, BankOption, NewBankAccount, RefundSubmission } from '@/types/voucher';
import { type Callback, createSlice, none, withCallback, withData, withErr } from './slice';

/** The cash-out of refund vouchers. */
const voucher = createSlice(
  {
    fetchingBankAccount: false,
    bankAccount: [] as BankAccount[],
    errBankAccount: null as string | null,
    fetchingBankData: false,
    bankData: [] as BankOption[],
    errBankData: null as string | null,
  },
  (define) => ({
    userBankAccountRequest: define(none, { fetchingBankAccount: true, errBankAccount: null }),
    userBankAccountSuccess: define(withData<BankAccount[]>, (_, { data }) => ({
      fetchingBankAccount: false,
      bankAccount: data,
    })),
    userBankAccountFailure: define(withErr, (_, { err }) => ({
      fetchingBankAccount: false,
      errBankAccount: err,
    })),

    bankDataRequest: define(none, { fetchingBankData: true, errBankData: null }),
    bankDataSuccess: define(withData<BankOption[]>, (_, { data }) => ({
      fetchingBankData: false,
      bankData: data,
    })),
    bankDataFailure: define(withErr, (_, { err }) => ({
      fetchingBankData: false,
      errBankData: err,
    })),

    refundOtpRequest: define(withCallback<{ phone: string }>),
    addBankAccountRequest: define(withCallback<NewBankAccount>),
    submitRefundRequest: define(
      (data: RefundSubmission, isDcVoucher?: boolean, callback?: Callback) => ({
        data,
        isDcVoucher,
        callback,
      }),
    ),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: VoucherTypes } = voucher;
export default voucher.creators;
