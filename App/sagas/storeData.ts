import { readRecord } from '@/basics/readRecord';
import { answered, GENERAL_FAILURE, succeeded } from '@/http/outcome';
import { storage } from '@/platform/storage';
import StoreDataActions from '@/store/storeData';
import type { StoreVisit } from '@/types/misc';
import { baseListen, orSay } from './workers';

const HOURS_TRUSTED = 2;

/** The check-in that the phone remembers, with its end. */
export const STORE_VISIT = 'store_new_retail_data';

export const storeDataWatchers = [
  baseListen(StoreDataActions.storeDataRequest, {
    ask: async (api, { data }, { storeNewRetail }) => {
      const known = readRecord(await storage.getItem(STORE_VISIT)) as StoreVisit | null;
      if (known?.store_code === data.store_code && known.time_expire) return answered(known);
      const response = orSay(
        await api.getStoreData({ ...data, store: storeNewRetail.data }),
        GENERAL_FAILURE,
      );
      const visit = response.data?.data;
      if (!succeeded(response) || !visit?.is_valid) return { ...response, ok: false };
      const time_expire = new Date(Date.now() + HOURS_TRUSTED * 3_600_000).toISOString();
      const trusted = { ...visit, time_expire };
      await storage.setItem(STORE_VISIT, JSON.stringify(trusted));
      return { ...response, data: { ...response.data, data: trusted } };
    },
    success: StoreDataActions.storeDataSuccess,
    failure: StoreDataActions.storeDataFailure,
  }),
];
