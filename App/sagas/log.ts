import LogActions from '@/store/log';
import { baseListen } from './workers';

export const logWatchers = [
  baseListen(LogActions.popularSearchRequest, {
    ask: (api) => api.getPopularSearch(),
    success: LogActions.popularSearchSuccess,
    failure: LogActions.popularSearchFailure,
    isRetried: true,
  }),
];
