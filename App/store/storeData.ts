import type { StoreVisit, StoreVisitQuery } from '@/types/misc';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

/** How long a check-in is trusted. */
export const VISIT_MS = 2 * 3_600_000;

const storeData = storeRecord(
  { data: null as StoreVisit | null, fetching: false, err: null as string | null },
  (define) => ({
    storeDataRequest: define(withData<StoreVisitQuery>, { fetching: true, err: null }),
    storeDataSuccess: define(withData<StoreVisit>, (_, { data }) => ({ fetching: false, data })),
    storeDataFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
    removeStoreData: define(noFields, { data: null, fetching: false }),

    // Offered to code added by a build: the app itself uses none of these.
    saveStoreData: define(withData<StoreVisit>, (_, { data }) => ({ data })),
    checkStoreData: define(noFields, { data: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: StoreDataTypes } = storeData;
export default storeData.creators;
