import { distanceBetween, positionFrom } from '@/library/distance';
import type { Position } from '@/types/region';
import type { StoreLocation } from '@/types/store';

export const storesNamed = (stores: StoreLocation[] | null, text: string): StoreLocation[] =>
  (stores ?? []).filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));

/** In kilometres: as the back end tells it, else from where the shopper is. */
export function distanceText({ distance, pickup_point }: StoreLocation, shopper?: Position | null) {
  if (distance) return `${Math.round(distance * 10) / 10} km`;
  const store = positionFrom(pickup_point?.geolocation);
  if (!store || !shopper) return '- km';
  return `${Math.ceil(distanceBetween(shopper, store) / 10) / 100} km`;
}
