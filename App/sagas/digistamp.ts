import { sendOnce } from '@/http/sendOnce';
import DigitalStampActions from '@/store/digistamp';
import type { OnlineVouchers } from '@/types/customer';
import { baseListen, serveChange } from './workers';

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
    isRetried: true,
  }),
  baseListen(DigitalStampActions.totalStampRequest, {
    ask: (api) => api.getStampBalance(),
    success: DigitalStampActions.totalStampSuccess,
    failure: DigitalStampActions.totalStampFailure,
  }),
  serveChange(DigitalStampActions.exchangeVoucherToStampRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: [`stamps ${data.voucher_code}`],
        choice: data,
        before: api.getOnlineVouchers,
        send: () => api.turnVoucherIntoStamps(data),
        read: api.getOnlineVouchers,
        isMade: (now, before) => {
          const isIn = (wallet?: OnlineVouchers) =>
            wallet?.voucher_list.some(({ voucher_code }) => voucher_code === data.voucher_code);
          return isIn(before) && !isIn(now);
        },
        isGrave: true,
        shownIn: 'stamp Anda',
      }),
    success: (answer) => DigitalStampActions.exchangeVoucherToStampSuccess(answer ?? {}),
    failure: DigitalStampActions.exchangeVoucherToStampFailure,
  }),
];
