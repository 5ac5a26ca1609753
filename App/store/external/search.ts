import type { SearchQuery } from '@/types/catalogue';
import { none, storeRecord, withData, withPayload } from '../storeRecord';

const requested = { fetching: true, err: null };
const found = (_: unknown, { payload }: { payload: unknown }) => ({ fetching: false, payload });
const failed = (_: unknown, { err }: { err?: string }) => ({ fetching: false, err });

/** The app's search page asks by `useKeywordSearch`. */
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
    searchRequest: define(withData<SearchQuery>, requested),
    searchSuccess: define(withData<SearchQuery>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
    })),
    searchFailure: define(none, { fetching: false, err: undefined }),
    searchInit: define(none, { payload: null, err: null }),

    searchByKeywordRequest: define((keyword: string) => ({ keyword }), requested),
    searchByKeywordSuccess: define(withPayload<unknown>, found),
    searchByKeywordFailure: define((err?: string) => ({ err }), failed),
    searchByKeywordInit: define(none, { fetching: false, payload: null }),

    searchByKeywordAndUrlKeyRequest: define(
      (keyword: string, urlKey: string) => ({ keyword, urlKey }),
      requested,
    ),
    searchByKeywordAndUrlKeySuccess: define(withPayload<unknown>, found),
    searchByKeywordAndUrlKeyFailure: define((err?: string) => ({ err }), failed),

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
    searchPageRedirectInit: define(none, { fetchingPageRedirect: false, pageRedirect: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: SearchTypes } = search;
export default search.creators;
