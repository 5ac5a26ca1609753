import type { CmsBlockDetail } from '@/types/content';
import { createSlice, none, withData, withErr } from './slice';

const zimo = createSlice(
  {
    /** The block last asked for; whoever needs a certain one compares its `identifier`. */
    dataCmsBlock: null as CmsBlockDetail | null,
    fetchingCmsBlock: false,
    errorCmsBlock: null as string | null,
    fetchingExploreByTrending: false,
    dataExploreByTrending: null as CmsBlockDetail | null,
    errorExploreByTrending: null as string | null,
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

    exploreByTrendingRequest: define(none, { fetchingExploreByTrending: true }),
    exploreByTrendingSuccess: define(withData<CmsBlockDetail>, (_, { data }) => ({
      fetchingExploreByTrending: false,
      dataExploreByTrending: data,
    })),
    exploreByTrendingFailure: define(withErr, (_, { err }) => ({
      fetchingExploreByTrending: false,
      errorExploreByTrending: err,
    })),
  }),
);

export const { INITIAL_STATE, reducer, types: ZimoTypes } = zimo;
export default zimo.creators;
