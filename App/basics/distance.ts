import type { Position } from '@/types/region';

/** The position used while the shopper's is unknown. */
export const DEFAULT_POSITION: Position = { latitude: -6.19, longitude: 106.74 };

/** "-6.2,106.7" as a position; none when it is no pair of numbers. */
export function positionFrom(geolocation?: string | null): Position | null {
  const [latitude = Number.NaN, longitude = Number.NaN] = (geolocation || 'x')
    .split(',')
    .map(Number);
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : null;
}

const EARTH_RADIUS = 6_371_000;

/** The distance between two places over the ground, in metres. */
export function distanceBetween(one: Position, other: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half =
    Math.sin(radians(other.latitude - one.latitude) / 2) ** 2 +
    Math.cos(radians(one.latitude)) *
      Math.cos(radians(other.latitude)) *
      Math.sin(radians(other.longitude - one.longitude) / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(half));
}
