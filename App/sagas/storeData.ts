import { answered, GENERAL_FAILURE, succeeded } from '@/http/outcome';
import { keptValues } from '@/store/kept';
import StoreDataActions, { VISIT_MS } from '@/store/storeData';
import { baseListen, overrideFailureText } from './workers';

/** The check-in that the phone remembers, with its end. */
const { storeVisit } = keptValues;

export const storeDataWatchers = [
  baseListen(StoreDataActions.storeDataRequest, {
    ask: async (api, { data }, { storeNewRetail }) => {
      const known = await storeVisit.read();
      if (known?.store_code === data.store_code && known.time_expire) return answered(known);
      const response = overrideFailureText(
        await api.getStoreData({ ...data, store: storeNewRetail.data }),
        GENERAL_FAILURE,
      );
      const visit = response.data?.data;
      if (!succeeded(response) || !visit?.is_valid) return { ...response, ok: false };
      const time_expire = new Date(Date.now() + VISIT_MS).toISOString();
      const trusted = { ...visit, time_expire };
      await storeVisit.write(trusted);
      return { ...response, data: { ...response.data, data: trusted } };
    },
    success: StoreDataActions.storeDataSuccess,
    failure: StoreDataActions.storeDataFailure,
  }),
];
