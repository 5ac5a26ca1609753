import HistoryActions from '@/store/history';
import { baseListen, dispatchedExternally, serveChange } from './workers';

export const historyWatchers = [
  baseListen(dispatchedExternally(HistoryActions.searchHistoryRequest), {
    ask: (api) => api.getSearchHistory(),
    success: HistoryActions.searchHistorySuccess,
    failure: () => HistoryActions.searchHistoryFailure(),
  }),
  serveChange(dispatchedExternally(HistoryActions.saveSearchHistoryRequest), {
    ask: (api, { data }) => api.saveSearchHistory({ keyword: data }),
    success: () => HistoryActions.saveSearchHistorySuccess(),
    failure: () => HistoryActions.saveSearchHistoryFailure(),
  }),
];
