import { get, post } from '@/http/define';
import { StoreVisit, type StoreVisitQuery } from '@/types/misc';
import { list } from '@/types/readers';
import type { NearbyStoresQuery } from '@/types/region';
import { StoreLocation, StoreNewRetailData } from '@/types/store';

export const store = {
  getStoreNewRetail: get(() => StoreNewRetailData)<[storeCode: string]>(
    '/store/check-in/:store_code',
  ),
  getStoreData: post(() => StoreVisit)<
    [visit: StoreVisitQuery & { store: StoreNewRetailData | null }]
  >('/store/visit'),
  getStoreLocations: get(() => list(StoreLocation))('/store/list'),
  getNearbyStores: post(() => list(StoreLocation))<[query: NearbyStoresQuery]>('/store/nearby'),
};
