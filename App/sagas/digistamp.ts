import { sendAndCompare } from '@/library/http/sendAndCompare';
import DigitalStampActions from '@/store/digistamp';
import type { OnlineVouchers } from '@/types/customer';
import type { ApiClient } from './ApiClient';
import { baseListen, baseListenInOrder, write } from './workers';

/** Where the answer is lost, the voucher is either spent or still in the wallet. */
const turnIntoStamps = (api: ApiClient, code: string) => {
  const isIn = ({ voucher_list }: OnlineVouchers) =>
    voucher_list.some(({ voucher_code }) => voucher_code === code);
  return sendAndCompare({
    change: ['stamps', code],
    send: () => api.turnVoucherIntoStamps({ voucher_code: code }),
    read: api.getOnlineVouchers,
    isMade: (now, before) => isIn(before) && !isIn(now),
  });
};

export const digistampWatchers = [
  baseListen(DigitalStampActions.detailRequest, {
    ask: (api) => api.getStampProgram(),
    success: DigitalStampActions.detailSuccess,
    failure: DigitalStampActions.detailFailure,
  }),
  baseListen(DigitalStampActions.exchangePeriodRequest, {
    ask: (api) => api.getStampPeriod(),
    success: DigitalStampActions.exchangePeriodSuccess,
    failure: DigitalStampActions.exchangePeriodFailure,
  }),
  baseListen(DigitalStampActions.totalStampRequest, {
    ask: (api) => api.getStampBalance(),
    success: DigitalStampActions.totalStampSuccess,
    failure: DigitalStampActions.totalStampFailure,
  }),
  baseListenInOrder([
    write(DigitalStampActions.exchangeVoucherToStampRequest, {
      ask: (api, { data }) => turnIntoStamps(api, data.voucher_code),
      success: (answer) => DigitalStampActions.exchangeVoucherToStampSuccess(answer ?? {}),
      failure: DigitalStampActions.exchangeVoucherToStampFailure,
    }),
  ]),
];
