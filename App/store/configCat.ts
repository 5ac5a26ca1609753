import { createSlice, none } from './slice';

const configCat = createSlice(
  { fetching: false, err: null, data: null as Record<string, unknown> | null },
  (define) => ({
    ConfigCatSetup: define(
      (data: Record<string, unknown>) => ({ data }),
      (_, { data }) => ({ fetching: false, err: null, data }),
    ),
    ConfigCatReset: define(none, { fetching: false, err: null, data: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: ConfigCatTypes } = configCat;
export default configCat.creators;
