import SearchActions from '@/store/search';
import { baseListen, offered } from './workers';

export const searchWatchers = [
  baseListen(offered([SearchActions.searchRequest, SearchActions.searchServer]), {
    ask: (api, { data }) => api.getSearchQuery(data),
    success: SearchActions.searchSuccess,
    failure: () => SearchActions.searchFailure(),
  }),
  baseListen(
    offered(SearchActions.searchByKeywordRequest),
    {
      ask: (api, { keyword }) => api.searchByKeyword(keyword),
      success: SearchActions.searchByKeywordSuccess,
      failure: SearchActions.searchByKeywordFailure,
    },
    [SearchActions.searchByKeywordInit],
  ),
  baseListen(
    offered(SearchActions.searchByKeywordAndUrlKeyRequest),
    {
      ask: (api, { keyword, urlKey }) => api.searchByKeyword(keyword, urlKey),
      success: SearchActions.searchByKeywordAndUrlKeySuccess,
      failure: SearchActions.searchByKeywordAndUrlKeyFailure,
    },
    [SearchActions.searchByKeywordInit],
  ),
  baseListen(
    offered(SearchActions.searchPageRedirectRequest),
    {
      ask: (api, { keyword }) => api.getPageRedirect(keyword),
      success: SearchActions.searchPageRedirectSuccess,
      failure: SearchActions.searchPageRedirectFailure,
    },
    [SearchActions.searchPageRedirectInit],
  ),
];
