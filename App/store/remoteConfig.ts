import { noFields, storeRecord, withData } from './storeRecord';

const remoteConfig = storeRecord(
  { fetching: false, err: null, data: null as Record<string, unknown> | null },
  (define) => ({
    RemoteConfigSetup: define(withData<Record<string, unknown>>, (_, { data }) => ({
      fetching: false,
      err: null,
      data,
    })),

    // Offered to code added by a build: the app itself uses none of these.
    RemoteConfigReset: define(noFields, { fetching: false, err: null, data: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: RemoteConfigTypes } = remoteConfig;
export default remoteConfig.creators;
