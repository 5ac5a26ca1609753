/** The store that the shopper is checked in to. */
export interface StoreNewRetailData {
  store_code: string;
  store_name: string;
  is_valid?: boolean;
}

/** One store on the map and in lists. */
export interface StoreLocation {
  name: string;
  store_code: string;
  address?: string;
  city?: string;
  phone?: string;
  /** "latitude,longitude" */
  geolocation?: string;
  opening_hours?: string;
  distance?: number;
}
