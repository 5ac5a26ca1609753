import { distanceBetween, positionFrom } from '@/basics/distance';
import { UpperFirst } from '@/basics/format';
import type { Kecamatan, Position } from '@/types/region';

/** Names the nearest district for a place without a known address: "Sekitar Kembangan". */
export function nearbyDistrict(place: Position, districts: Kecamatan[] | null): string {
  let nearest = { name: '', distance: Number.POSITIVE_INFINITY };
  for (const { kecamatan_name: name, geolocation } of districts ?? []) {
    const position = positionFrom(geolocation);
    const distance = position ? distanceBetween(place, position) : Number.POSITIVE_INFINITY;
    if (distance < nearest.distance) nearest = { name, distance };
  }
  return nearest.name ? `Sekitar ${UpperFirst(nearest.name)}` : 'Lokasi di peta';
}
