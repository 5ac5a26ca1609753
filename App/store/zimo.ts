import type { CmsBlockDetail } from '@/types/content';
import { noFields, storeRecord, withData, withErr, withPayload } from './storeRecord';

const zimo = storeRecord(
  {
    fetching: true,
    error: null as string | null,
    data: null as unknown,
    fetchingStatic: true,
    errorStatic: null as string | null,
    dataStatic: null as unknown,
    /** The block that was requested last: its `identifier` says which one that is. */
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
    zimoCmsBlockRequest: define(
      (identifier: string, companyCode?: string) => ({ identifier, companyCode }),
      { fetchingCmsBlock: true },
    ),
    zimoCmsBlockSuccess: define(withData<CmsBlockDetail>, (_, { data }) => ({
      fetchingCmsBlock: false,
      dataCmsBlock: data,
    })),
    zimoCmsBlockFailure: define(withErr, (_, { err }) => ({
      fetchingCmsBlock: false,
      errorCmsBlock: err,
    })),

    exploreByTrendingRequest: define(noFields, { fetchingExploreByTrending: true }),
    exploreByTrendingSuccess: define(withData<CmsBlockDetail>, (_, { data }) => ({
      fetchingExploreByTrending: false,
      dataExploreByTrending: data,
    })),
    exploreByTrendingFailure: define(withErr, (_, { err }) => ({
      fetchingExploreByTrending: false,
      errorExploreByTrending: err,
    })),

    exploreByCategoryRequest: define(noFields, {
      fetchingExploreByCategory: true,
      dataExploreByCategory: null,
      errorExploreByCategory: null,
    }),
    exploreByCategorySuccess: define(withData<CmsBlockDetail>, (_, { data }) => ({
      fetchingExploreByCategory: false,
      dataExploreByCategory: data,
    })),
    exploreByCategoryFailure: define(withErr, (_, { err }) => ({
      fetchingExploreByCategory: false,
      errorExploreByCategory: err,
    })),

    // Offered to code added by a build: the app itself uses none of these.
    zimoRequest: define(withData<{ url_key: string }>, { fetching: true }),
    zimoSuccess: define(withPayload<unknown>, (_, { payload }) => ({
      fetching: false,
      data: payload,
    })),
    zimoFailed: define(withPayload<string>, (_, { payload }) => ({
      fetching: false,
      error: payload,
    })),

    zimoStaticInit: define(noFields, { dataStatic: null }),
    zimoStaticRequest: define(withData<{ url_key: string }>, { fetchingStatic: true }),
    zimoStaticSuccess: define(withPayload<unknown>, (_, { payload }) => ({
      fetchingStatic: false,
      dataStatic: payload,
    })),
    zimoStaticFailed: define(withPayload<string>, (_, { payload }) => ({
      fetchingStatic: false,
      errorStatic: payload,
    })),

    cmsBlockInit: define(noFields, { errorCmsBlock: null, dataCmsBlock: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: ZimoTypes } = zimo;
export default zimo.creators;
