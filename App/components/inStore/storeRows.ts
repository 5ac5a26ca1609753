import { distanceBetween, positionFrom } from '@/basics/distance';
import type { Position } from '@/types/region';
import type { StoreLocation } from '@/types/store';

export const storesNamed = (stores: StoreLocation[], text: string): StoreLocation[] =>
  stores.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));

/** The distance in metres, or infinity when a position is missing. */
function metresTo({ pickup_point }: StoreLocation, shopper?: Position | null): number {
  const store = positionFrom(pickup_point?.geolocation);
  return store && shopper ? distanceBetween(shopper, store) : Number.POSITIVE_INFINITY;
}

/**
 * The distance in kilometres: the back end's, or else measured from the shopper's position, which
 * is null while it is unknown. Only without that argument, a distance of 0 counts as the back end's.
 */
export function distanceText(store: StoreLocation, shopper?: Position | null): string {
  const { distance } = store;
  if (distance || (distance === 0 && shopper === undefined))
    return `${Math.round(distance * 10) / 10} km`;
  const metres = metresTo(store, shopper);
  return Number.isFinite(metres) ? `${Math.ceil(metres / 10) / 100} km` : '- km';
}

export const nearestFirst = (stores: StoreLocation[], shopper: Position | null) =>
  [...stores].sort((one, other) => metresTo(one, shopper) - metresTo(other, shopper) || 0);
