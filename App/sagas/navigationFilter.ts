import NavigationFilterActions from '@/store/navigationFilter';
import { baseListen, dispatchedExternally } from './workers';

export const navigationFilterWatchers = [
  baseListen(
    dispatchedExternally(NavigationFilterActions.filterRequest),
    {
      ask: (api, { category, keyword, isRuleBased, categoryId, storeCode, companyCode }) =>
        api.getNavigationFilters({
          category,
          keyword,
          isRuleBased,
          categoryId,
          storeCode,
          company_code: companyCode,
        }),
      success: NavigationFilterActions.filterSuccess,
      failure: NavigationFilterActions.filterFailure,
    },
    [NavigationFilterActions.filterInit],
  ),
];
