import type { City, Kecamatan, NearbyStoresQuery, Position, Province } from '@/types/region';
import type { StoreLocation } from '@/types/store';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

/** Where the shopper wants things delivered, and where the shopper may be. */
const location = storeRecord(
  {
    city: null as City | null,
    kecamatan: null as Kecamatan | null,
    province: null as Province | null,
    ipLocation: null as Position | null,
    fetchingIpLocation: false,
    errIpLocation: null as string | null,
    /** The stores near a position. */
    longLatLocation: null as StoreLocation[] | null,
    fetchingLongLatLocation: false,
    errLongLatLocation: null as string | null,
  },
  (define) => ({
    setProvinceRequest: define(withData<Province>, (_, { data }) => ({ province: { ...data } })),
    setCityRequest: define(withData<City>, (_, { data }) => ({ city: { ...data } })),
    setKecamatanRequest: define(withData<Kecamatan>, (_, { data }) => ({ kecamatan: { ...data } })),

    ipLocationRequest: define(noFields, {
      fetchingIpLocation: true,
      errIpLocation: null,
      ipLocation: null,
    }),
    ipLocationSuccess: define(withData<Position>, (_, { data }) => ({
      fetchingIpLocation: false,
      errIpLocation: null,
      ipLocation: data,
    })),
    ipLocationFailure: define(withErr, (_, { err }) => ({
      fetchingIpLocation: false,
      errIpLocation: err,
    })),

    longLatLocationRequest: define(withData<NearbyStoresQuery>, {
      longLatLocation: null,
      fetchingLongLatLocation: true,
      errLongLatLocation: null,
    }),
    longLatLocationSuccess: define(withData<StoreLocation[]>, (_, { data }) => ({
      longLatLocation: data,
      fetchingLongLatLocation: false,
      errLongLatLocation: null,
    })),
    longLatLocationFailure: define(withErr, (_, { err }) => ({
      fetchingLongLatLocation: false,
      errLongLatLocation: err,
    })),
  }),
);

export const { INITIAL_STATE, reducer, types: LocationDataTypes } = location;
export default location.creators;
