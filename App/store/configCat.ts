import { noFields, storeRecord, withData } from './storeRecord';

const configCat = storeRecord(
  { fetching: false, err: null, data: null as Record<string, unknown> | null },
  (define) => ({
    ConfigCatSetup: define(withData<Record<string, unknown>>, (_, { data }) => ({
      fetching: false,
      err: null,
      data,
    })),

    // Offered to code added by a build: the app itself uses none of these.
    ConfigCatReset: define(noFields, { fetching: false, err: null, data: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: ConfigCatTypes } = configCat;
export default configCat.creators;
