import LocationActions from '@/store/location';
import StoreLocationActions from '@/store/storeLocation';
import { baseListen } from './workers';

export const locationWatchers = [
  baseListen(LocationActions.ipLocationRequest, {
    ask: (api) => api.getIpLocation(),
    success: LocationActions.ipLocationSuccess,
    failure: LocationActions.ipLocationFailure,
  }),
  baseListen(LocationActions.longLatLocationRequest, {
    ask: (api, { data }) => api.getNearbyStores(data),
    success: LocationActions.longLatLocationSuccess,
    failure: LocationActions.longLatLocationFailure,
  }),
  baseListen(StoreLocationActions.storeLocationRequest, {
    ask: (api) => api.getStoreLocations(),
    success: StoreLocationActions.storeLocationSuccess,
    failure: StoreLocationActions.storeLocationFailure,
  }),
];
