import type { CmsBlockDetail } from '@/types/content';
import { createSlice, none } from './slice';

const zimo = createSlice(
  {
    fetching: true,
    error: null as string | null,
    data: null as unknown,
    fetchingStatic: true,
    errorStatic: null as string | null,
    dataStatic: null as unknown,
    /** The block last asked for; whoever needs a certain one compares its `identifier`. */
    dataCmsBlock: null as CmsBlockDetail | null,
    fetchingCmsBlock: false,
    errorCmsBlock: null as string | null,
    fetchingExploreByTrending: false,
    dataExploreByTrending: null as CmsBlockDetail | null,
    errorExploreByTrending: null as string | null,
    fetchingExploreByCategory: false,
    dataExploreByCategory: null as CmsBlockDetail | null,
    errorExploreByCategory: null as string | null,
  },
  (define) => ({
    zimoRequest: define((data: { url_key: string }) => ({ data }), { fetching: true }),
    zimoSuccess: define(
      (payload: unknown) => ({ payload }),
      (_, { payload }) => ({ fetching: false, data: payload }),
    ),
    zimoFailed: define(
      (payload: string) => ({ payload }),
      (_, { payload }) => ({ fetching: false, error: payload }),
    ),

    zimoStaticInit: define(none, { dataStatic: null }),
    zimoStaticRequest: define((data: { url_key: string }) => ({ data }), { fetchingStatic: true }),
    zimoStaticSuccess: define(
      (payload: unknown) => ({ payload }),
      (_, { payload }) => ({ fetchingStatic: false, dataStatic: payload }),
    ),
    zimoStaticFailed: define(
      (payload: string) => ({ payload }),
      (_, { payload }) => ({ fetchingStatic: false, errorStatic: payload }),
    ),

    zimoCmsBlockRequest: define(
      (identifier: string, companyCode?: string) => ({ identifier, companyCode }),
      { fetchingCmsBlock: true },
    ),
    zimoCmsBlockSuccess: define(
      (data: CmsBlockDetail) => ({ data }),
      (_, { data }) => ({ fetchingCmsBlock: false, dataCmsBlock: data }),
    ),
    zimoCmsBlockFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingCmsBlock: false, errorCmsBlock: err }),
    ),
    cmsBlockInit: define(none, { errorCmsBlock: null, dataCmsBlock: null }),

    exploreByTrendingRequest: define(none, { fetchingExploreByTrending: true }),
    exploreByTrendingSuccess: define(
      (data: CmsBlockDetail) => ({ data }),
      (_, { data }) => ({ fetchingExploreByTrending: false, dataExploreByTrending: data }),
    ),
    exploreByTrendingFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingExploreByTrending: false, errorExploreByTrending: err }),
    ),

    exploreByCategoryRequest: define(none, {
      fetchingExploreByCategory: true,
      dataExploreByCategory: null,
      errorExploreByCategory: null,
    }),
    exploreByCategorySuccess: define(
      (data: CmsBlockDetail) => ({ data }),
      (_, { data }) => ({ fetchingExploreByCategory: false, dataExploreByCategory: data }),
    ),
    exploreByCategoryFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingExploreByCategory: false, errorExploreByCategory: err }),
    ),
  }),
);

export const { INITIAL_STATE, reducer, types: ZimoTypes } = zimo;
export default zimo.creators;
