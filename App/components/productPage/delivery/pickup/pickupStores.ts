import { distanceBetween, positionFrom } from '@/basics/distance';
import type { StockLocation } from '@/types/product';
import type { Position } from '@/types/region';

export interface PickupStore {
  place: StockLocation;
  /** In kilometres; absent when the store's position isn't known. */
  distance?: number;
}

/** The stores that may be shown, nearest first; those without a position come last. */
export function filterData(places: StockLocation[], shopper: Position): PickupStore[] {
  return places
    .filter(({ show_store }) => show_store)
    .map((place) => {
      const position = positionFrom(place.pickup_data?.geolocation);
      const distance = position && Math.round(distanceBetween(shopper, position) / 10) / 100;
      return { place, distance: distance ?? undefined };
    })
    .sort(
      (one, other) =>
        (one.distance ?? Number.POSITIVE_INFINITY) - (other.distance ?? Number.POSITIVE_INFINITY),
    );
}

const simplify = (text?: string) => (text ?? '').toLowerCase().replace(/\s/g, '');

/** "Jl. Puri Agung No. 1, Kec. Kembangan" → "kembangan" */
const findKecamatan = (address?: string) => simplify(address).replace(/^.*?kec\./, '');

/** The stores whose name or district contains the text, ignoring case and spaces. */
export const filterBySearchTerm = (places: StockLocation[], searchText: string): StockLocation[] =>
  places.filter(({ store, pickup_data }) =>
    [simplify(store?.name), findKecamatan(pickup_data?.address_line_2)].some((text) =>
      text.includes(simplify(searchText)),
    ),
  );
