import type { NavigationFilter } from '@/types/catalogue';
import { noFields, storeRecord, withData, withErr } from '../storeRecord';

/** The app's own filter panel requests its values itself, without this record. */
const navigationFilter = storeRecord(
  { fetching: false, data: null as NavigationFilter[] | null, err: null as string | null },
  (define) => ({
    filterRequest: define(
      (
        category: string,
        keyword: string,
        isRuleBased: boolean,
        categoryId: string,
        storeCode: string,
        companyCode?: string,
      ) => ({ category, keyword, isRuleBased, categoryId, storeCode, companyCode }),
      { fetching: true, err: null, data: null },
    ),
    filterSuccess: define(withData<NavigationFilter[]>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
    })),
    filterFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
    filterInit: define(noFields, { fetching: false, data: null, err: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: NavigationFilterTypes } = navigationFilter;
export default navigationFilter.creators;
