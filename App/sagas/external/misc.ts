import MiscActions from '@/store/misc';
import { baseListen } from '../workers';

export const externalMiscWatchers = [
  // Blocks of the content platform
  baseListen(MiscActions.miscGetExploreByCategory, {
    ask: (api, { identifier }) => api.getCmsBlockDetail(identifier),
    success: MiscActions.miscGetExploreByCategorySuccess,
    failure: MiscActions.miscGetExploreByCategoryFailure,
  }),
  baseListen(MiscActions.miscGetFavoriteCategory, {
    ask: (api, { identifier }) => api.getCmsBlockDetail(identifier),
    success: MiscActions.miscGetFavoriteCategorySuccess,
    failure: MiscActions.miscGetFavoriteCategoryFailure,
  }),
  baseListen(
    MiscActions.miscSubcategoryRequest,
    {
      ask: (api, { identifier }) => api.getCmsBlockDetail(identifier),
      success: MiscActions.miscSubcategorySuccess,
      failure: MiscActions.miscSubcategoryFailure,
    },
    [MiscActions.miscSubcategoryInit],
  ),
  baseListen(MiscActions.miscGetExploreByTrending, {
    ask: (api, { identifier }) => api.getCmsBlockDetail(identifier),
    success: MiscActions.miscGetExploreByTrendingSuccess,
    failure: MiscActions.miscGetExploreByTrendingFailure,
  }),
  baseListen(MiscActions.miscPromoBankRequest, {
    ask: (api, { identifier }) => api.getCmsBlockDetail(identifier),
    success: MiscActions.miscPromoBankSuccess,
    failure: MiscActions.miscPromoBankFailure,
  }),

  // Paths of the mobile site
  baseListen(MiscActions.miscVerifyStaticRequest, {
    ask: (api, { data }) => api.getStaticDetail(data),
    success: MiscActions.miscVerifyStaticSuccess,
    failure: MiscActions.miscVerifyStaticFailure,
  }),
  baseListen(MiscActions.miscVerifyStaticZimoRequest, {
    ask: (api, { data }) => api.getStaticDetail(data),
    success: MiscActions.miscVerifyStaticZimoSuccess,
    failure: MiscActions.miscVerifyStaticFailure,
  }),

  baseListen(MiscActions.miscVerifyMarketplaceAcquisitionRequest, {
    ask: (api, { data }) => api.getVerifyMarketplaceAcquisition(data),
    success: MiscActions.miscVerifyMarketplaceAcquisitionSuccess,
    failure: () => MiscActions.miscVerifyMarketplaceAcquisitionFailure(),
  }),
];
