import StoreNewRetailActions from '@/store/storeNewRetail';
import { answered, baseListen } from './workers';

export const storeNewRetailWatchers = [
  baseListen(StoreNewRetailActions.retrieveStoreNewRetail, {
    ask: (api, { data }) => api.getStoreNewRetail(data),
    success: StoreNewRetailActions.storeNewRetailSuccess,
    failure: StoreNewRetailActions.storeNewRetailFailure,
  }),
  // The store that is kept holds until the shopper leaves it; a moment without network is no exit.
  baseListen(StoreNewRetailActions.getStoreNewRetail, {
    ask: async (_api, _request, { storeNewRetail }) => answered(storeNewRetail.data),
    success: StoreNewRetailActions.storeNewRetailSuccess,
    failure: StoreNewRetailActions.storeNewRetailFailure,
  }),
];
