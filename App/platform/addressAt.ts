import * as Location from 'expo-location';
import type { Position } from './deviceServices';

/** The address that the phone knows for a place; null when it knows none. */
export async function addressAt(place: Position, _key: string): Promise<string | null> {
  try {
    const [foundAddress] = await Location.reverseGeocodeAsync(place);
    if (!foundAddress) return null;
    const { formattedAddress, street, streetNumber, district, city, region } = foundAddress;
    const parts = [[street, streetNumber].filter(Boolean).join(' '), district, city, region];
    return formattedAddress || parts.filter(Boolean).join(', ') || null;
  } catch {
    return null;
  }
}

/** Whether the place of an address can be found. */
export const findsPlaces = (_key: string) => true;

/** Where an address is; null when the phone doesn't know it, or may not tell. */
export async function positionOf(address: string, _key: string): Promise<Position | null> {
  try {
    const { granted } = await Location.requestForegroundPermissionsAsync();
    const [foundPlace] = granted ? await Location.geocodeAsync(address) : [];
    return foundPlace ? { latitude: foundPlace.latitude, longitude: foundPlace.longitude } : null;
  } catch {
    return null;
  }
}
