import ZimoActions from '@/store/zimo';
import { baseListen } from './workers';

export const zimoWatchers = [
  baseListen(ZimoActions.zimoCmsBlockRequest, {
    ask: (api, { identifier, companyCode }) => api.getCmsBlockDetail(identifier, companyCode),
    success: ZimoActions.zimoCmsBlockSuccess,
    failure: ZimoActions.zimoCmsBlockFailure,
  }),
  baseListen(ZimoActions.exploreByTrendingRequest, {
    ask: (api) => api.getCmsBlockDetail('explore-by-trending'),
    success: ZimoActions.exploreByTrendingSuccess,
    failure: ZimoActions.exploreByTrendingFailure,
  }),
  baseListen(ZimoActions.exploreByCategoryRequest, {
    ask: (api) => api.getCmsBlockDetail('explore-by-category'),
    success: ZimoActions.exploreByCategorySuccess,
    failure: ZimoActions.exploreByCategoryFailure,
  }),
  baseListen(ZimoActions.zimoRequest, {
    ask: (api, { data }) => api.getCampaign(data.url_key, 'NWK', 0, '', '', ''),
    success: ZimoActions.zimoSuccess,
    failure: ZimoActions.zimoFailed,
  }),
  baseListen(ZimoActions.zimoStaticRequest, {
    ask: (api, { data }) => api.getStaticPage(data.url_key),
    success: ZimoActions.zimoStaticSuccess,
    failure: ZimoActions.zimoStaticFailed,
  }),
];
