import type { ShopTheLook } from '@/types/content';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

const initialState = {
  fetching: false,
  data: null as ShopTheLook[] | null,
  success: false,
  err: null as string | null,
};

const shopTheLook = storeRecord(initialState, (define) => ({
  stlRequest: define(noFields, { fetching: true, err: null, success: false }),
  stlSuccess: define(withData<ShopTheLook[]>, (_, { data }) => ({
    fetching: false,
    data,
    err: null,
    success: true,
  })),
  stlFailure: define(withErr, (_, { err }) => ({ fetching: false, err, success: false })),
  initStl: define(noFields, initialState),
}));

export const { INITIAL_STATE, reducer, types: ShopTheLookTypes } = shopTheLook;
export default shopTheLook.creators;
