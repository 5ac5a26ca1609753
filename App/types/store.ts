import { id, maybe, number, type Read, record, text } from './readers';

/** The store that the shopper is checked in to. */
export const StoreNewRetailData = record({
  store_code: text,
  store_name: text,
});
export type StoreNewRetailData = Read<typeof StoreNewRetailData>;

/** One store on the map and in lists. */
export const StoreLocation = record({
  store_id: maybe(id),
  name: text,
  /** The name as lists show it. */
  modified_name: maybe(text),
  store_code: text,
  address: maybe(text),
  city: maybe(text),
  phone: maybe(text),
  /** "latitude,longitude" */
  geolocation: maybe(text),
  opening_hours: maybe(text),
  /** In kilometres from the requested position. */
  distance: maybe(number),
  pickup_point: maybe(
    record({
      address_line_2: maybe(text),
      geolocation: maybe(text),
    }),
  ),
});
export type StoreLocation = Read<typeof StoreLocation>;
