import HistoryActions from '@/store/external/history';
import NavigationFilterActions from '@/store/external/navigationFilter';
import SearchActions from '@/store/external/search';
import LogActions from '@/store/log';
import { baseListen, serveChange } from '../workers';

export const externalSearchWatchers = [
  baseListen([SearchActions.searchRequest, SearchActions.searchServer], {
    ask: (api, { data }) => api.getSearchQuery(data),
    success: SearchActions.searchSuccess,
    failure: () => SearchActions.searchFailure(),
  }),
  baseListen(
    SearchActions.searchByKeywordRequest,
    {
      ask: (api, { keyword }) => api.searchByKeyword(keyword),
      success: SearchActions.searchByKeywordSuccess,
      failure: SearchActions.searchByKeywordFailure,
    },
    [SearchActions.searchByKeywordInit],
  ),
  baseListen(
    SearchActions.searchByKeywordAndUrlKeyRequest,
    {
      ask: (api, { keyword, urlKey }) => api.searchByKeyword(keyword, urlKey),
      success: SearchActions.searchByKeywordAndUrlKeySuccess,
      failure: SearchActions.searchByKeywordAndUrlKeyFailure,
    },
    [SearchActions.searchByKeywordInit],
  ),
  baseListen(
    SearchActions.searchPageRedirectRequest,
    {
      ask: (api, { keyword }) => api.getPageRedirect(keyword),
      success: SearchActions.searchPageRedirectSuccess,
      failure: SearchActions.searchPageRedirectFailure,
    },
    [SearchActions.searchPageRedirectInit],
  ),
  baseListen(HistoryActions.searchHistoryRequest, {
    ask: (api) => api.getSearchHistory(),
    success: HistoryActions.searchHistorySuccess,
    failure: () => HistoryActions.searchHistoryFailure(),
  }),
  serveChange(HistoryActions.saveSearchHistoryRequest, {
    ask: (api, { data }) => api.saveSearchHistory({ keyword: data }),
    success: () => HistoryActions.saveSearchHistorySuccess(),
    failure: () => HistoryActions.saveSearchHistoryFailure(),
  }),
  baseListen(
    NavigationFilterActions.filterRequest,
    {
      ask: (api, { category, keyword, isRuleBased, categoryId, storeCode, companyCode }) =>
        api.getNavigationFilters({
          category,
          keyword,
          isRuleBased,
          categoryId,
          storeCode,
          company_code: companyCode,
        }),
      success: NavigationFilterActions.filterSuccess,
      failure: NavigationFilterActions.filterFailure,
    },
    [NavigationFilterActions.filterInit],
  ),
  serveChange(LogActions.logCreateRequest, {
    ask: (api, { data }) => api.createSearchLog(data),
    success: LogActions.logCreateSuccess,
    failure: LogActions.logCreateFailure,
  }),
];
