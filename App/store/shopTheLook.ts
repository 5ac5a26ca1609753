import type { ShopTheLook } from '@/types/content';
import { createSlice, none, withData, withErr } from './slice';

const initial = {
  fetching: false,
  data: null as ShopTheLook[] | null,
  success: false,
  err: null as string | null,
};

const shopTheLook = createSlice(initial, (define) => ({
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
