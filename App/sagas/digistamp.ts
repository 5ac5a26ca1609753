import { foundIn, sendOnce } from '@/http/sendOnce';
import DigitalStampActions from '@/store/digistamp';
import { baseListen, baseListenInOrder, write } from './workers';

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
      ask: (api, { data }) =>
        sendOnce(
          ['stamps', data.voucher_code],
          () => api.turnVoucherIntoStamps(data),
          async () =>
            foundIn(await api.getOnlineVouchers(), (wallet) =>
              wallet?.voucher_list.some(({ voucher_code }) => voucher_code === data.voucher_code)
                ? undefined
                : {},
            ),
        ),
      success: (answer) => DigitalStampActions.exchangeVoucherToStampSuccess(answer ?? {}),
      failure: DigitalStampActions.exchangeVoucherToStampFailure,
    }),
  ]),
];
