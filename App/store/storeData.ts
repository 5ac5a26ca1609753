import type { StoreVisit, StoreVisitQuery } from '@/types/misc';
import { createSlice, none } from './slice';

const storeData = createSlice(
  { data: null as StoreVisit | null, fetching: false, err: null as string | null },
  (define) => ({
    storeDataRequest: define((data: StoreVisitQuery) => ({ data }), { fetching: true, err: null }),
    storeDataSuccess: define(
      (data: StoreVisit) => ({ data }),
      (_, { data }) => ({ fetching: false, data }),
    ),
    storeDataFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetching: false, err }),
    ),
    saveStoreData: define(
      (data: StoreVisit) => ({ data }),
      (_, { data }) => ({ data }),
    ),
    removeStoreData: define(none, { data: null }),
    checkStoreData: define(none, { data: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: StoreDataTypes } = storeData;
export default storeData.creators;
