import SearchActions from '@/store/search';
import { baseListen, dispatchedExternally } from './workers';

export const searchWatchers = [
  baseListen(dispatchedExternally([SearchActions.searchRequest, SearchActions.searchServer]), {
    ask: (api, { data }) => api.getSearchQuery(data),
    success: SearchActions.searchSuccess,
    failure: () => SearchActions.searchFailure(),
  }),
  baseListen(
    dispatchedExternally(SearchActions.searchByKeywordRequest),
    {
      ask: (api, { keyword }) => api.searchByKeyword(keyword),
      success: SearchActions.searchByKeywordSuccess,
      failure: SearchActions.searchByKeywordFailure,
    },
    [SearchActions.searchByKeywordInit],
  ),
  baseListen(
    dispatchedExternally(SearchActions.searchByKeywordAndUrlKeyRequest),
    {
      ask: (api, { keyword, urlKey }) => api.searchByKeyword(keyword, urlKey),
      success: SearchActions.searchByKeywordAndUrlKeySuccess,
      failure: SearchActions.searchByKeywordAndUrlKeyFailure,
    },
    [SearchActions.searchByKeywordInit],
  ),
  baseListen(
    dispatchedExternally(SearchActions.searchPageRedirectRequest),
    {
      ask: (api, { keyword }) => api.getPageRedirect(keyword),
      success: SearchActions.searchPageRedirectSuccess,
      failure: SearchActions.searchPageRedirectFailure,
    },
    [SearchActions.searchPageRedirectInit],
  ),
];
