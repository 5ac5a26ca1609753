import { succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import type { ApiResponse } from '@/types/api';

export type Level = 'province' | 'city' | 'kecamatan';

export interface Place {
  id: string;
  /** In capitals, as the back end writes it. */
  name: string;
  /** "latitude,longitude" of a district. */
  geolocation?: string;
}

/** What is chosen so far; a level has a place only when those above it have one. */
export type Region = Partial<Record<Level, Place>>;

export const levels: Level[] = ['province', 'city', 'kecamatan'];

export const levelNames: Record<Level, string> = {
  province: 'Provinsi',
  city: 'Kota',
  kecamatan: 'Kecamatan',
};

/** The level above; a list of places belongs to a place there. */
export const above = (level: Level): Level | undefined => levels[levels.indexOf(level) - 1];
export const below = (level: Level): Level | undefined => levels[levels.indexOf(level) + 1];

/** A new place ends what was chosen below it. */
export function choose(region: Region, level: Level, place: Place): Region {
  const kept = levels.slice(0, levels.indexOf(level)).map((each) => [each, region[each]]);
  return { ...Object.fromEntries(kept), [level]: place };
}

type Id = string | number;

/** An address as the back end and the store's `location` know it. */
export interface AddressParts {
  province?: { province_id: Id; province_name?: string } | null;
  city?: { city_id: Id; city_name?: string } | null;
  kecamatan?: { kecamatan_id: Id; kecamatan_name?: string; geolocation?: string } | null;
}

const placeOf = (id?: Id, name = '', geolocation?: string): Place | undefined =>
  id ? { id: String(id), name, geolocation } : undefined;

export const regionOf = ({ province, city, kecamatan }: AddressParts = {}): Region => ({
  province: placeOf(province?.province_id, province?.province_name),
  city: placeOf(city?.city_id, city?.city_name),
  kecamatan: placeOf(kecamatan?.kecamatan_id, kecamatan?.kecamatan_name, kecamatan?.geolocation),
});

const listOf = async <Item>(asked: Promise<ApiResponse<Item[]>>, place: (item: Item) => Place) => {
  const response = await asked;
  return succeeded(response) ? (response.data?.data ?? []).map(place) : null;
};

/** The places of a level below the given one; null when the back end didn't tell. */
export const askFor: Record<Level, (parent: string) => Promise<Place[] | null>> = {
  province: () =>
    listOf(send(requests.getProvince), ({ province_id, province_name }) => ({
      id: province_id,
      name: province_name,
    })),
  city: (province) =>
    listOf(send(requests.getCity, province), ({ city_id, city_name }) => ({
      id: city_id,
      name: city_name,
    })),
  kecamatan: (city) =>
    listOf(send(requests.getKecamatan, city), ({ kecamatan_id, kecamatan_name, geolocation }) => ({
      id: kecamatan_id,
      name: kecamatan_name,
      geolocation,
    })),
};
