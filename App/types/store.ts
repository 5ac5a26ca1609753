/** The store that the shopper is checked in to. */
export interface StoreNewRetailData {
  store_code: string;
  store_name: string;
  is_valid?: boolean;
}

/** One store on the map and in lists. */
export interface StoreLocation {
  store_id?: number;
  name: string;
  /** The name as lists show it. */
  modified_name?: string;
  store_code: string;
  address?: string;
  city?: string;
  phone?: string;
  /** "latitude,longitude" */
  geolocation?: string;
  opening_hours?: string;
  /** In kilometres from the position that was asked for. */
  distance?: number;
  pickup_point?: { address_line_2?: string; geolocation?: string };
}
