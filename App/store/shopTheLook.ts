import type { ShopTheLook } from '@/types/content';
import { none, storeRecord, withData, withErr } from './storeRecord';

const initial = {
  fetching: false,
  data: null as ShopTheLook[] | null,
  success: false,
  err: null as string | null,
};

const shopTheLook = storeRecord(initial, (define) => ({
  stlRequest: define(none, { fetching: true, err: null, success: false }),
  stlSuccess: define(withData<ShopTheLook[]>, (_, { data }) => ({
    fetching: false,
    data,
    err: null,
    success: true,
  })),
  stlFailure: define(withErr, (_, { err }) => ({ fetching: false, err, success: false })),
  initStl: define(none, initial),
}));

export const { INITIAL_STATE, reducer, types: ShopTheLookTypes } = shopTheLook;
export default shopTheLook.creators;
