import CategoryDetailActions from '@/store/categoryDetail';
import { baseListen } from './workers';

export const categoryDetailWatchers = [
  baseListen(
    [CategoryDetailActions.categoryDetailRequest, CategoryDetailActions.categoryDetailServer],
    {
      ask: (api, { urlKey }) => api.getCategoryDetail(urlKey, ''),
      success: CategoryDetailActions.categoryDetailSuccess,
      failure: CategoryDetailActions.categoryDetailFailure,
    },
    [CategoryDetailActions.categoryDetailInit],
  ),
];
