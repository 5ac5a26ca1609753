import type { StoreNewRetailData } from '@/types/store';
import { storeRecord, withCallback, withData } from './storeRecord';

const storeNewRetail = storeRecord(
  {
    /** The store the shopper is checked in to; null outside of a store. */
    data: null as StoreNewRetailData | null,
    fetching: false,
    err: null as string | null,
    /** The request for the store got no usable answer, so another try may work. */
    isUnanswered: false,
  },
  (define) => ({
    retrieveStoreNewRetail: define(withCallback<string, StoreNewRetailData>, {
      fetching: true,
      err: null,
      isUnanswered: false,
    }),
    getStoreNewRetail: define((data?: unknown) => ({ data }), { fetching: true, err: null }),
    storeNewRetailSuccess: define(withData<StoreNewRetailData | null>, (_, { data }) => ({
      fetching: false,
      data,
    })),
    storeNewRetailFailure: define(
      (err: string, isUnanswered = false) => ({ err, isUnanswered }),
      (_, { err, isUnanswered }) => ({ fetching: false, err, isUnanswered, data: null }),
    ),
    setStoreNewRetail: define(withData<StoreNewRetailData | null>, (_, { data }) => ({ data })),
  }),
);

export const { INITIAL_STATE, reducer, types: StoreNewRetailTypes } = storeNewRetail;
export default storeNewRetail.creators;
