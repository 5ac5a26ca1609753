import type { StampBalance, StampExchangePeriod, StampProgramDetail } from '@/types/membership';
import { noFields, storeRecord, withCallback, withData, withErr } from './storeRecord';

const exchangeIdle = {
  fetchingExchangeVoucherToStamp: false,
  dataExchangeVoucherToStamp: null,
  errExchangeVoucherToStamp: null,
};

const digistamp = storeRecord(
  {
    fetchingExchangeVoucherToStamp: false,
    dataExchangeVoucherToStamp: null as unknown,
    errExchangeVoucherToStamp: null as string | null,
    /** True while the programme or its exchange period loads. */
    fetching: false,
    detail: null as StampProgramDetail | null,
    errDetail: null as string | null,
    period: null as StampExchangePeriod | null,
    errPeriod: null as string | null,
    fetchingStamp: false,
    stamp: null as StampBalance | null,
    errStamp: null as string | null,
  },
  (define) => ({
    detailRequest: define(noFields, { fetching: true, detail: null, errDetail: null }),
    detailSuccess: define(withData<StampProgramDetail>, (_, { data }) => ({
      fetching: false,
      detail: data,
      errDetail: null,
    })),
    detailFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      detail: null,
      errDetail: err,
    })),

    exchangePeriodRequest: define(noFields, { fetching: true, period: null, errPeriod: null }),
    exchangePeriodSuccess: define(withData<StampExchangePeriod>, (_, { data }) => ({
      fetching: false,
      period: data,
      errPeriod: null,
    })),
    exchangePeriodFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      period: null,
      errPeriod: err,
    })),

    totalStampRequest: define(noFields, { fetchingStamp: true, stamp: null, errStamp: null }),
    totalStampSuccess: define(withData<StampBalance>, (_, { data }) => ({
      fetchingStamp: false,
      stamp: data,
      errStamp: null,
    })),
    totalStampFailure: define(withErr, (_, { err }) => ({
      fetchingStamp: false,
      stamp: null,
      errStamp: err,
    })),

    exchangeVoucherToStampRequest: define(withCallback<{ voucher_code: string }>, {
      fetchingExchangeVoucherToStamp: true,
      errExchangeVoucherToStamp: null,
    }),
    exchangeVoucherToStampSuccess: define(withData<unknown>, (_, { data }) => ({
      ...exchangeIdle,
      dataExchangeVoucherToStamp: data,
    })),
    exchangeVoucherToStampFailure: define(withErr, (_, { err }) => ({
      ...exchangeIdle,
      errExchangeVoucherToStamp: err,
    })),

    // Offered to code added by a build: the app itself uses none of these.
    initExchangeVoucherToStamp: define(noFields, exchangeIdle),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: DigitalStampTypes } = digistamp;
export default digistamp.creators;
