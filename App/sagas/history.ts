import HistoryActions from '@/store/history';
import { baseListen, offered, serveChange } from './workers';

export const historyWatchers = [
  baseListen(offered(HistoryActions.searchHistoryRequest), {
    ask: (api) => api.getSearchHistory(),
    success: HistoryActions.searchHistorySuccess,
    failure: () => HistoryActions.searchHistoryFailure(),
  }),
  serveChange(offered(HistoryActions.saveSearchHistoryRequest), {
    ask: (api, { data }) => api.saveSearchHistory({ keyword: data }),
    success: () => HistoryActions.saveSearchHistorySuccess(),
    failure: () => HistoryActions.saveSearchHistoryFailure(),
  }),
];
