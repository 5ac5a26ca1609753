import type { SearchLogEntry } from '@/types/catalogue';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

const log = storeRecord(
  {
    fetching: false,
    fetchingPopularSearch: false,
    err: null as string | null,
    success: false,
    data: null as unknown,
    popularSearch: null as string[] | null,
  },
  (define) => ({
    popularSearchRequest: define(noFields, { fetchingPopularSearch: true }),
    popularSearchSuccess: define(withData<string[]>, (_, { data }) => ({
      fetchingPopularSearch: false,
      popularSearch: data,
    })),
    popularSearchFailure: define(withErr, (_, { err }) => ({ fetchingPopularSearch: false, err })),

    // Offered to code added by a build: the app itself uses none of these.
    logCreateRequest: define(withData<SearchLogEntry>, { fetching: true }),
    logCreateSuccess: define(withData<unknown>, (_, { data }) => ({
      fetching: false,
      success: true,
      data,
    })),
    logCreateFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
    logUpdateSuccess: define((data?: unknown) => ({ data }), { fetching: false, success: true }),
  }),
);

export const { INITIAL_STATE, reducer, types: LogTypes } = log;
export default log.creators;
