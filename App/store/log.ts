import type { SearchLogEntry } from '@/types/catalogue';
import { createSlice, none } from './slice';

const log = createSlice(
  {
    fetching: false,
    fetchingPopularSearch: false,
    err: null as string | null,
    success: false,
    data: null as unknown,
    popularSearch: null as string[] | null,
  },
  (define) => ({
    logCreateRequest: define((data: SearchLogEntry) => ({ data }), { fetching: true }),
    logCreateSuccess: define(
      (data: unknown) => ({ data }),
      (_, { data }) => ({ fetching: false, success: true, data }),
    ),
    logCreateFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetching: false, err }),
    ),
    logUpdateSuccess: define((data?: unknown) => ({ data }), { fetching: false, success: true }),

    popularSearchRequest: define(none, { fetchingPopularSearch: true }),
    popularSearchSuccess: define(
      (data: string[]) => ({ data }),
      (_, { data }) => ({ fetchingPopularSearch: false, popularSearch: data }),
    ),
    popularSearchFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingPopularSearch: false, err }),
    ),
  }),
);

export const { INITIAL_STATE, reducer, types: LogTypes } = log;
export default log.creators;
