import type { Product, ProductListItem } from '@/types/product';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

const fetchingState = { fetching: true, err: null };

const productLastSeen = storeRecord(
  {
    fetching: false,
    /** The newest first. */
    data: null as ProductListItem[] | null,
    err: null as string | null,
  },
  (define) => ({
    productLastSeenRequest: define(noFields, fetchingState),
    productLastSeenSuccess: define(withData<ProductListItem[]>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
    })),
    productLastSeenFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
    productLastSeenUpdateRequest: define(
      (item: Product | ProductListItem) => ({ item }),
      fetchingState,
    ),
  }),
);

export const { INITIAL_STATE, reducer, types: ProductLastSeenTypes } = productLastSeen;
export default productLastSeen.creators;
