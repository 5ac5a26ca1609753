import { GENERAL_FAILURE, refusalWith, succeeded, successWith } from '@/http/outcome';
import { keptValues } from '@/store/kept';
import StoreDataActions, { VISIT_MS } from '@/store/storeData';
import { baseListen, overrideFailureText } from './workers';

/** The check-in that the phone remembers, with its end. */
const { storeVisit } = keptValues;

export const storeDataWatchers = [
  baseListen(
    StoreDataActions.storeDataRequest,
    {
      ask: async (api, { data }, { storeNewRetail }) => {
        const knownVisit = await storeVisit.read();
        if (knownVisit?.store_code === data.store_code && knownVisit.time_expire)
          return successWith(knownVisit);
        const response = overrideFailureText(
          await api.getStoreData({ ...data, store: storeNewRetail.data }),
          GENERAL_FAILURE,
        );
        const visit = response.data?.data;
        if (!succeeded(response)) return response;
        if (!visit?.is_valid) return refusalWith(GENERAL_FAILURE);
        const time_expire = new Date(Date.now() + VISIT_MS).toISOString();
        const visitWithEnd = { ...visit, time_expire };
        await storeVisit.write(visitWithEnd);
        return { ...response, data: { ...response.data, data: visitWithEnd } };
      },
      success: StoreDataActions.storeDataSuccess,
      failure: StoreDataActions.storeDataFailure,
      // Without it, the visit would never end.
      isRetried: true,
    },
    [StoreDataActions.removeStoreData],
  ),
];
