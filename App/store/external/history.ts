import { noFields, storeRecord, withData } from '../storeRecord';

/** The search history that the back end keeps. The app shows the phone's own, `prevSearch`. */
const history = storeRecord(
  { fetching: false, data: null as string[] | null, saving: false },
  (define) => ({
    searchHistoryRequest: define(noFields, { fetching: true, data: null }),
    searchHistorySuccess: define(withData<string[]>, (_, { data }) => ({ fetching: false, data })),
    searchHistoryFailure: define(noFields, { fetching: false }),
    saveSearchHistoryRequest: define(withData<string>, { saving: true }),
    saveSearchHistorySuccess: define(noFields, { saving: false }),
    saveSearchHistoryFailure: define(noFields, { saving: false }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: SearchHistoryTypes } = history;
export default history.creators;
