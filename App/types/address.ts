export interface ProvincePart {
  province_id: number | string;
  province_name?: string;
}

export interface CityPart {
  city_id: number | string;
  city_name?: string;
}

export interface KecamatanPart {
  kecamatan_id: number | string;
  kecamatan_name?: string;
  kecamatan_code?: string;
}

/** A saved delivery address. */
export interface CustomerAddress {
  address_id: number;
  /** The shopper's own label for it. */
  address_name: string;
  first_name: string;
  last_name?: string;
  phone: string;
  full_address: string;
  post_code: string;
  province: ProvincePart;
  city: CityPart;
  /** The district. */
  kecamatan: KecamatanPart;
  /** The pinpoint for couriers, "-6.2,106.8", and its address. */
  geolocation: string;
  geolocation_address: string;
  /** "1" for the primary address. */
  is_default: string;
}

/** An address as its form saves it; with `address_id` it changes that one. */
export interface AddressDraft extends Omit<CustomerAddress, 'address_id' | 'is_default'> {
  address_id?: number;
  customer_id: number | string;
  /** Stands for a customer who isn't signed in; else empty. */
  token: string;
}
