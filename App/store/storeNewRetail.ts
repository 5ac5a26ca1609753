import type { StoreNewRetailData } from '@/types/store';
import { createSlice } from './slice';

const storeNewRetail = createSlice(
  {
    /** The store the shopper is checked in to; null outside of a store. */
    data: null as StoreNewRetailData | null,
    fetching: false,
    err: null as string | null,
  },
  (define) => ({
    retrieveStoreNewRetail: define((data: string) => ({ data }), { fetching: true, err: null }),
    getStoreNewRetail: define((data?: unknown) => ({ data }), { fetching: true, err: null }),
    storeNewRetailSuccess: define(
      (data: StoreNewRetailData | null) => ({ data }),
      (_, { data }) => ({ fetching: false, data }),
    ),
    storeNewRetailFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetching: false, err, data: null }),
    ),
    setStoreNewRetail: define(
      (data: StoreNewRetailData | null) => ({ data }),
      (_, { data }) => ({ data }),
    ),
  }),
);

export const { INITIAL_STATE, reducer, types: StoreNewRetailTypes } = storeNewRetail;
export default storeNewRetail.creators;
