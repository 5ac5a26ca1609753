import { distanceBetween, positionFrom } from '@/basics/distance';
import type { Position } from '@/types/region';
import type { StoreLocation } from '@/types/store';

export const storesNamed = (stores: StoreLocation[], text: string): StoreLocation[] =>
  stores.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));

/** The distance in metres, or infinity when a position is missing. */
function metresTo({ pickup_point }: StoreLocation, shopper: Position | null): number {
  const store = positionFrom(pickup_point?.geolocation);
  return store && shopper ? distanceBetween(shopper, store) : Number.POSITIVE_INFINITY;
}

/** The distance in kilometres: the back end's, or else measured from the shopper's position. */
export function distanceText(store: StoreLocation, shopper: Position | null): string {
  const { distance } = store;
  const metres = distance ? Number.POSITIVE_INFINITY : metresTo(store, shopper);
  if (Number.isFinite(metres)) return `${Math.ceil(metres / 10) / 100} km`;
  return distance === undefined ? '- km' : `${Math.round(distance * 10) / 10} km`;
}

export const nearestFirst = (stores: StoreLocation[], shopper: Position | null) =>
  [...stores].sort((one, other) => metresTo(one, shopper) - metresTo(other, shopper) || 0);
