import CategoryDetailActions from '@/store/categoryDetail';
import { baseListen, dispatchedExternally } from './workers';

const reset = [CategoryDetailActions.categoryDetailInit];

export const categoryDetailWatchers = [
  baseListen(
    [CategoryDetailActions.categoryDetailRequest, CategoryDetailActions.categoryDetailServer],
    {
      ask: (api, { urlKey }) => api.getCategoryDetail(urlKey, ''),
      success: CategoryDetailActions.categoryDetailSuccess,
      failure: CategoryDetailActions.categoryDetailFailure,
    },
    reset,
  ),
  baseListen(
    dispatchedExternally(CategoryDetailActions.categoryDetailWithProductRequest),
    {
      ask: (api, { urlKey, boostEmarsys = '' }) => api.getCategoryDetail(urlKey, boostEmarsys),
      success: CategoryDetailActions.categoryDetailWithProductSuccess,
      failure: CategoryDetailActions.categoryDetailWithProductFailure,
    },
    reset,
  ),
];
