import type { Position } from '@/types/region';
import type { StoreLocation } from '@/types/store';
import { type Answers, Refusal } from '../answer';
import { stores } from '../catalogue';

const locations: StoreLocation[] = stores.map((store, index) => ({
  ...store,
  store_id: index + 1,
  modified_name: store.name,
  pickup_point: { address_line_2: store.address, geolocation: store.geolocation },
}));

/** The first letters of the store codes of each brand. */
const BRANDS: Record<string, RegExp> = { NWK: /^[HJ]/, ZBT: /^A/ };

const storesOf = (brand: string) =>
  locations.filter(({ store_code }) => BRANDS[brand]?.test(store_code));

const EARTH_RADIUS = 6371;

/** In kilometres, in a straight line. */
function distance({ latitude, longitude }: Position, geolocation = ''): number {
  const [otherLatitude = 0, otherLongitude = 0] = geolocation.split(',').map(Number);
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half =
    Math.sin(radians(otherLatitude - latitude) / 2) ** 2 +
    Math.cos(radians(latitude)) *
      Math.cos(radians(otherLatitude)) *
      Math.sin(radians(otherLongitude - longitude) / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(half));
}

export const storeAnswers = {
  getStoreNewRetail: ({ values: [code] }) => {
    const store = stores.find(({ store_code }) => store_code === code);
    if (!store) throw new Refusal('Toko tidak ditemukan');
    return store;
  },
  getStoreData: ({ values: [{ store_code }] }) => {
    const store = stores.find((each) => each.store_code === store_code);
    if (!store) throw new Refusal('Toko tidak ditemukan');
    return { ...store, is_valid: true };
  },
  getStoreLocations: () => storesOf('NWK'),
  getNearbyStores: ({ values: [{ store: brand, radius, limit, ...position }] }) =>
    storesOf(brand)
      .map((store) => ({
        ...store,
        distance: Number(distance(position, store.geolocation).toFixed(1)),
      }))
      .filter((store) => store.distance <= radius)
      .sort((one, other) => one.distance - other.distance)
      .slice(0, limit),
} satisfies Answers;
