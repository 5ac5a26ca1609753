import type { City, Kecamatan, NearbyStoresQuery, Position, Province } from '@/types/region';
import type { StoreLocation } from '@/types/store';
import { createSlice, none } from './slice';

/** Where the shopper wants things delivered, and where the shopper may be. */
const location = createSlice(
  {
    city: null as City | null,
    kecamatan: null as Kecamatan | null,
    province: null as Province | null,
    ipLocation: null as Position | null,
    fetchingIpLocation: false,
    errIpLocation: null as string | null,
    longLatLocation: null as StoreLocation[] | null,
    fetchingLongLatLocation: false,
    errLongLatLocation: null as string | null,
  },
  (define) => ({
    setProvinceRequest: define(
      (data: Province) => ({ data }),
      (_, { data }) => ({ province: { ...data } }),
    ),
    setCityRequest: define(
      (data: City) => ({ data }),
      (_, { data }) => ({ city: { ...data } }),
    ),
    setKecamatanRequest: define(
      (data: Kecamatan) => ({ data }),
      (_, { data }) => ({ kecamatan: { ...data } }),
    ),

    ipLocationRequest: define(none, {
      fetchingIpLocation: true,
      errIpLocation: null,
      ipLocation: null,
    }),
    ipLocationSuccess: define(
      (data: Position) => ({ data }),
      (_, { data }) => ({ fetchingIpLocation: false, errIpLocation: null, ipLocation: data }),
    ),
    ipLocationFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingIpLocation: false, errIpLocation: err }),
    ),

    longLatLocationRequest: define((data: NearbyStoresQuery) => ({ data }), {
      longLatLocation: null,
      fetchingLongLatLocation: true,
      errLongLatLocation: null,
    }),
    longLatLocationSuccess: define(
      (data: StoreLocation[]) => ({ data }),
      (_, { data }) => ({
        longLatLocation: data,
        fetchingLongLatLocation: false,
        errLongLatLocation: null,
      }),
    ),
    longLatLocationFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetchingLongLatLocation: false, errLongLatLocation: err }),
    ),
  }),
);

export const { INITIAL_STATE, reducer, types: LocationDataTypes } = location;
export default location.creators;
