import type { Id } from '@/types/readers';
import type { City, Kecamatan, Province } from '@/types/region';

export type Level = 'province' | 'city' | 'kecamatan';

export interface Place {
  id: Id;
  /** In capitals, as the back end writes it. */
  name: string;
  /** "latitude,longitude" of a district. */
  geolocation?: string;
}

/** A level has a place only when those above it have one. */
export type Region = Partial<Record<Level, Place>>;

/** The ids of the chosen places. An empty text means that nothing is chosen. */
export type RegionIds = Record<Level, Id>;

export const levels: Level[] = ['province', 'city', 'kecamatan'];

export const levelNames: Record<Level, string> = {
  province: 'Provinsi',
  city: 'Kota',
  kecamatan: 'Kecamatan',
};

/** The level whose chosen place decides which places this level offers. */
export const levelAbove = (level: Level): Level | undefined => levels[levels.indexOf(level) - 1];
export const levelBelow = (level: Level): Level | undefined => levels[levels.indexOf(level) + 1];

/** A new place clears the choice on the levels below it. */
export const withPlace = (ids: RegionIds, level: Level, id: Id): RegionIds => ({
  province: ids.province,
  city: level === 'province' ? '' : ids.city,
  kecamatan: '',
  [level]: id,
});

/** An address as the back end sends it, and as the store's `location` has it. */
export interface AddressParts {
  province?: { province_id: Id; province_name?: string } | null;
  city?: { city_id: Id; city_name?: string } | null;
  kecamatan?: { kecamatan_id: Id; kecamatan_name?: string; geolocation?: string } | null;
}

const placeOf = (id?: Id, name = '', geolocation?: string): Place | undefined =>
  id ? { id, name, geolocation } : undefined;

export const regionOf = (address?: AddressParts | ''): Region => {
  const { province, city, kecamatan } = address || {};
  return {
    province: placeOf(province?.province_id, province?.province_name),
    city: placeOf(city?.city_id, city?.city_name),
    kecamatan: placeOf(kecamatan?.kecamatan_id, kecamatan?.kecamatan_name, kecamatan?.geolocation),
  };
};

export function idsOf(address?: AddressParts | ''): RegionIds {
  const { province, city, kecamatan } = regionOf(address);
  return { province: province?.id ?? '', city: city?.id ?? '', kecamatan: kecamatan?.id ?? '' };
}

/** The lists in the store; null while a list is not loaded. */
export interface RegionLists {
  province: Province[] | null;
  city: City[] | null;
  kecamatan: Kecamatan[] | null;
}

export const placesOf = ({
  province,
  city,
  kecamatan,
}: RegionLists): Record<Level, Place[] | null> => ({
  province: province?.map((each) => ({ id: each.province_id, name: each.province_name })) ?? null,
  city: city?.map((each) => ({ id: each.city_id, name: each.city_name })) ?? null,
  kecamatan:
    kecamatan?.map(({ kecamatan_id, kecamatan_name, geolocation }) => ({
      id: kecamatan_id,
      name: kecamatan_name,
      geolocation,
    })) ?? null,
});
