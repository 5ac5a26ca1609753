import CategoryActions from '@/store/category';
import { baseListen } from './workers';

export const categoryWatchers = [
  baseListen(CategoryActions.categoryTreeRequest, {
    ask: (api) => api.getCategoryTree(),
    success: CategoryActions.categoryTreeSuccess,
    failure: CategoryActions.categoryTreeFailure,
    isRetried: true,
  }),
  baseListen(CategoryActions.favoriteCategoryRequest, {
    ask: (api) => api.getFavoriteCategory(),
    success: CategoryActions.favoriteCategorySuccess,
    failure: CategoryActions.favoriteCategoryFailure,
    isRetried: true,
  }),
  baseListen(CategoryActions.categoryPravoRequest, {
    ask: (api, { data }) => api.getCategoryPravo(data),
    success: CategoryActions.categoryPravoSuccess,
    failure: CategoryActions.categoryPravoFailure,
  }),
];
