import type { SearchQuery } from '@/types/catalogue';
import { noFields, storeRecord, withData, withPayload } from '../storeRecord';

const fetchingState = { fetching: true, err: null };
const setPayload = (_: unknown, { payload }: { payload: unknown }) => ({
  fetching: false,
  payload,
});
const setError = (_: unknown, { err }: { err?: string }) => ({ fetching: false, err });

/** The app's own search page uses `useKeywordSearch` instead. */
const search = storeRecord(
  {
    fetching: false,
    fetchingPageRedirect: false,
    payload: null as unknown,
    /** Parameters of the current search; a request by barcode sends them, too. */
    data: null as SearchQuery | null,
    pageRedirect: null as unknown,
    err: null as string | null | undefined,
  },
  (define) => ({
    searchServer: define(withData<SearchQuery>),
    searchRequest: define(withData<SearchQuery>, fetchingState),
    searchSuccess: define(withData<SearchQuery>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
    })),
    searchFailure: define(noFields, { fetching: false, err: undefined }),
    searchInit: define(noFields, { payload: null, err: null }),

    searchByKeywordRequest: define((keyword: string) => ({ keyword }), fetchingState),
    searchByKeywordSuccess: define(withPayload<unknown>, setPayload),
    searchByKeywordFailure: define((err?: string) => ({ err }), setError),
    searchByKeywordInit: define(noFields, { fetching: false, payload: null }),

    searchByKeywordAndUrlKeyRequest: define(
      (keyword: string, urlKey: string) => ({ keyword, urlKey }),
      fetchingState,
    ),
    searchByKeywordAndUrlKeySuccess: define(withPayload<unknown>, setPayload),
    searchByKeywordAndUrlKeyFailure: define((err?: string) => ({ err }), setError),

    searchPageRedirectRequest: define((keyword: string) => ({ keyword }), {
      fetchingPageRedirect: true,
      pageRedirect: null,
    }),
    searchPageRedirectSuccess: define(withPayload<unknown>, (_, { payload }) => ({
      fetchingPageRedirect: false,
      pageRedirect: payload,
    })),
    searchPageRedirectFailure: define((err?: string) => ({ err }), {
      fetchingPageRedirect: false,
    }),
    searchPageRedirectInit: define(noFields, { fetchingPageRedirect: false, pageRedirect: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: SearchTypes } = search;
export default search.creators;
