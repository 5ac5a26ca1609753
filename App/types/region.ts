/** Names are in capitals. */
export interface Province {
  province_id: string;
  province_name: string;
}

export interface City {
  city_id: string;
  city_name: string;
}

export interface Kecamatan {
  kecamatan_id: string;
  kecamatan_name: string;
  kecamatan_code?: string;
  /** "latitude,longitude" */
  geolocation?: string;
}

export interface Position {
  latitude: number;
  longitude: number;
}

/** "1" when the district has the service. */
export interface ExpressDelivery {
  same_day: string;
  instant_delivery: string;
}

export interface NearbyStoresQuery extends Position {
  store: string;
  /** In kilometres. */
  radius: number;
  limit: number;
}
