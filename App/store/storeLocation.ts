import type { StoreLocation } from '@/types/store';
import { storeRecord, withData, withErr } from './storeRecord';

const storeLocation = storeRecord(
  { fetching: false, data: null as StoreLocation[] | null, err: null as string | null },
  (define) => ({
    storeLocationRequest: define((data?: unknown) => ({ data }), { fetching: true, err: null }),
    storeLocationSuccess: define(withData<StoreLocation[]>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
    })),
    storeLocationFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
  }),
);

export const { INITIAL_STATE, reducer, types: StoreLocationTypes } = storeLocation;
export default storeLocation.creators;
