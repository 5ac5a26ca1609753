import * as Location from 'expo-location';
import type { Position } from './deviceServices';

/** The address that the phone knows for a place; null when it knows none. */
export async function addressAt(place: Position, _key: string): Promise<string | null> {
  try {
    const [found] = await Location.reverseGeocodeAsync(place);
    if (!found) return null;
    const { formattedAddress, street, streetNumber, district, city, region } = found;
    const parts = [[street, streetNumber].filter(Boolean).join(' '), district, city, region];
    return formattedAddress || parts.filter(Boolean).join(', ') || null;
  } catch {
    return null;
  }
}
