import CategoryDetailActions from '@/store/categoryDetail';
import { baseListen } from '../workers';

export const externalCategoryDetailWatchers = [
  baseListen(
    CategoryDetailActions.categoryDetailWithProductRequest,
    {
      ask: (api, { urlKey, boostEmarsys = '' }) => api.getCategoryDetail(urlKey, boostEmarsys),
      success: CategoryDetailActions.categoryDetailWithProductSuccess,
      failure: CategoryDetailActions.categoryDetailWithProductFailure,
    },
    [CategoryDetailActions.categoryDetailInit],
  ),
];
