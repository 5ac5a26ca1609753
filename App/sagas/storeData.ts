import { GENERAL_FAILURE, succeeded } from '@/library/http/outcome';
import { storage } from '@/platform/storage';
import StoreDataActions from '@/store/storeData';
import { baseListen, orSay } from './workers';

const HOURS_TRUSTED = 2;

export const storeDataWatchers = [
  baseListen(StoreDataActions.storeDataRequest, {
    ask: async (api, { data }, { storeNewRetail }) => {
      const response = orSay(
        await api.getStoreData({ ...data, store: storeNewRetail.data }),
        GENERAL_FAILURE,
      );
      const visit = response.data?.data;
      if (!succeeded(response) || !visit?.is_valid) return { ...response, ok: false };
      const time_expire = new Date(Date.now() + HOURS_TRUSTED * 3_600_000).toISOString();
      const trusted = { ...visit, time_expire };
      await storage.setItem('store_new_retail_data', JSON.stringify(trusted));
      return { ...response, data: { ...response.data, data: trusted } };
    },
    success: StoreDataActions.storeDataSuccess,
    failure: StoreDataActions.storeDataFailure,
  }),
];
