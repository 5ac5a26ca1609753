import type { CategoryDetail } from '@/types/catalogue';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

const fetchingState = { fetching: true, err: null, data: null };
const setDetail = (_: unknown, { data }: { data: CategoryDetail | null }) => ({
  fetching: false,
  data,
  err: null,
});
const setError = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

const categoryDetail = storeRecord(
  {
    fetching: false,
    data: null as CategoryDetail | null,
    /** The keyword of the last `categoryDetailWithProductRequest`. */
    searchKeyword: '',
    err: null as string | null,
  },
  (define) => ({
    categoryDetailRequest: define((urlKey: string) => ({ urlKey }), fetchingState),
    categoryDetailSuccess: define(withData<CategoryDetail | null>, setDetail),
    categoryDetailFailure: define(withErr, setError),
    categoryDetailServer: define((urlKey: string) => ({ urlKey })),
    categoryDetailInit: define(noFields, { fetching: false, data: null, err: null }),

    // Offered to code added by a build: the app itself uses none of these.
    categoryDetailWithProductRequest: define(
      (urlKey: string, searchKeyword: string, companyCode?: string, boostEmarsys?: string) => ({
        urlKey,
        searchKeyword,
        companyCode,
        boostEmarsys,
      }),
      (_, { searchKeyword }) => ({ ...fetchingState, searchKeyword }),
    ),
    categoryDetailWithProductSuccess: define(withData<CategoryDetail | null>, setDetail),
    categoryDetailWithProductFailure: define(withErr, setError),
  }),
);

export const { INITIAL_STATE, reducer, types: CategoryDetailTypes } = categoryDetail;
export default categoryDetail.creators;
