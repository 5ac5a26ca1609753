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
      ask: (api, { data }) => api.turnVoucherIntoStamps(data),
      success: DigitalStampActions.exchangeVoucherToStampSuccess,
      failure: DigitalStampActions.exchangeVoucherToStampFailure,
    }),
  ]),
];
