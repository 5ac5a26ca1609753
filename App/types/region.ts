import { id, maybe, needed, number, type Read, record, text } from './readers';

/** Names are in capitals. */
export const Province = record({
  province_id: id,
  province_name: text,
});
export type Province = Read<typeof Province>;

export const City = record({
  city_id: id,
  city_name: text,
});
export type City = Read<typeof City>;

export const Kecamatan = record({
  kecamatan_id: id,
  kecamatan_name: text,
  kecamatan_code: maybe(text),
  /** "latitude,longitude" */
  geolocation: maybe(text),
});
export type Kecamatan = Read<typeof Kecamatan>;

export const Position = record({
  latitude: needed(number),
  longitude: needed(number),
});
export type Position = Read<typeof Position>;

/** "1" when the district has the service. */
export const ExpressDelivery = record({
  same_day: text,
  instant_delivery: text,
});
export type ExpressDelivery = Read<typeof ExpressDelivery>;

export interface NearbyStoresQuery extends Position {
  store: string;
  /** In kilometres. */
  radius: number;
  limit: number;
}
