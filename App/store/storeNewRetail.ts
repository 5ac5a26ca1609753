import type { StoreNewRetailData } from '@/types/store';
import { storeRecord, withCallback, withData, withErr } from './storeRecord';

const storeNewRetail = storeRecord(
  {
    /** The store the shopper is checked in to; null outside of a store. */
    data: null as StoreNewRetailData | null,
    fetching: false,
    err: null as string | null,
  },
  (define) => ({
    retrieveStoreNewRetail: define(withCallback<string, StoreNewRetailData>, {
      fetching: true,
      err: null,
    }),
    getStoreNewRetail: define((data?: unknown) => ({ data }), { fetching: true, err: null }),
    storeNewRetailSuccess: define(withData<StoreNewRetailData | null>, (_, { data }) => ({
      fetching: false,
      data,
    })),
    storeNewRetailFailure: define(withErr, (_, { err }) => ({ fetching: false, err, data: null })),
    setStoreNewRetail: define(withData<StoreNewRetailData | null>, (_, { data }) => ({ data })),
  }),
);

export const { INITIAL_STATE, reducer, types: StoreNewRetailTypes } = storeNewRetail;
export default storeNewRetail.creators;
