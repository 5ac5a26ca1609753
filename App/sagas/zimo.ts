import ZimoActions from '@/store/zimo';
import { baseListen } from './workers';

export const zimoWatchers = [
  baseListen(ZimoActions.zimoCmsBlockRequest, {
    ask: (api, { identifier, companyCode }) => api.getCmsBlockDetail(identifier, companyCode),
    success: ZimoActions.zimoCmsBlockSuccess,
    failure: ZimoActions.zimoCmsBlockFailure,
    isRetried: true,
  }),
  baseListen(ZimoActions.exploreByTrendingRequest, {
    ask: (api) => api.getCmsBlockDetail('explore-by-trending'),
    success: ZimoActions.exploreByTrendingSuccess,
    // Once editors have taken the block away, the home tab stops showing it.
    failure: (text, _, { problem }) =>
      problem === 'NOT_FOUND'
        ? ZimoActions.exploreByTrendingSuccess({})
        : ZimoActions.exploreByTrendingFailure(text),
    isRetried: true,
  }),
  baseListen(ZimoActions.exploreByCategoryRequest, {
    ask: (api) => api.getCmsBlockDetail('explore-by-category'),
    success: ZimoActions.exploreByCategorySuccess,
    failure: ZimoActions.exploreByCategoryFailure,
  }),
];
