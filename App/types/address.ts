import { type Id, id, maybe, type Read, record, text } from './readers';

export const ProvincePart = record({
  province_id: id,
  province_name: maybe(text),
});
export type ProvincePart = Read<typeof ProvincePart>;

export const CityPart = record({
  city_id: id,
  city_name: maybe(text),
});
export type CityPart = Read<typeof CityPart>;

export const KecamatanPart = record({
  kecamatan_id: id,
  kecamatan_name: maybe(text),
  kecamatan_code: maybe(text),
});
export type KecamatanPart = Read<typeof KecamatanPart>;

/** A saved delivery address. */
export const CustomerAddress = record({
  address_id: id,
  /** The shopper's own label for it. */
  address_name: text,
  first_name: text,
  last_name: maybe(text),
  phone: text,
  full_address: text,
  post_code: text,
  province: ProvincePart,
  city: CityPart,
  /** The district. */
  kecamatan: KecamatanPart,
  /** The pinpoint for couriers, "-6.2,106.8", and its address. */
  geolocation: text,
  geolocation_address: text,
  /** "1" for the primary address. */
  is_default: text,
});
export type CustomerAddress = Read<typeof CustomerAddress>;

/** An address as it is sent; with `address_id` it changes that one. */
export interface AddressToSave extends Omit<CustomerAddress, 'address_id' | 'is_default'> {
  address_id?: Id;
  customer_id: Id;
  /** Identifies a customer who isn't signed in; else empty. */
  token: string;
}
