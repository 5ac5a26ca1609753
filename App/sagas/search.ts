import SearchActions from '@/store/search';
import { baseListen } from './workers';

export const searchWatchers = [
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
];
