import LogActions from '@/store/log';
import { baseListen, dispatchedExternally, serveChange } from './workers';

export const logWatchers = [
  baseListen(LogActions.popularSearchRequest, {
    ask: (api) => api.getPopularSearch(),
    success: LogActions.popularSearchSuccess,
    failure: LogActions.popularSearchFailure,
  }),
  serveChange(dispatchedExternally(LogActions.logCreateRequest), {
    ask: (api, { data }) => api.createSearchLog(data),
    success: LogActions.logCreateSuccess,
    failure: LogActions.logCreateFailure,
  }),
];
