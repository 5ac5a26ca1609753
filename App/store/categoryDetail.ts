import type { CategoryDetail } from '@/types/catalogue';
import { none, storeRecord, withData, withErr } from './storeRecord';

const requested = { fetching: true, err: null, data: null };
const succeeded = (_: unknown, { data }: { data: CategoryDetail | null }) => ({
  fetching: false,
  data,
  err: null,
});
const failed = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

const categoryDetail = storeRecord(
  {
    fetching: false,
    data: null as CategoryDetail | null,
    /** The keyword of the last `categoryDetailWithProductRequest`. */
    searchKeyword: '',
    err: null as string | null,
  },
  (define) => ({
    categoryDetailRequest: define((urlKey: string) => ({ urlKey }), requested),
    categoryDetailWithProductRequest: define(
      (urlKey: string, searchKeyword: string, companyCode?: string, boostEmarsys?: string) => ({
        urlKey,
        searchKeyword,
        companyCode,
        boostEmarsys,
      }),
      (_, { searchKeyword }) => ({ ...requested, searchKeyword }),
    ),
    categoryDetailSuccess: define(withData<CategoryDetail | null>, succeeded),
    categoryDetailWithProductSuccess: define(withData<CategoryDetail | null>, succeeded),
    categoryDetailFailure: define(withErr, failed),
    categoryDetailWithProductFailure: define(withErr, failed),
    categoryDetailServer: define((urlKey: string) => ({ urlKey })),
    categoryDetailInit: define(none, { fetching: false, data: null, err: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: CategoryDetailTypes } = categoryDetail;
export default categoryDetail.creators;
