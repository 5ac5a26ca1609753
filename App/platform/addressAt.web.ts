import type { Position } from './deviceServices';

const SERVICE = 'https://maps.googleapis.com/maps/api/geocode/json';

/** The address that a maps service knows for a place; without a key nobody is asked. */
export async function addressAt(place: Position, key: string): Promise<string | null> {
  if (!key) return null;
  try {
    const latlng = `${place.latitude},${place.longitude}`;
    const answer = await fetch(
      `${SERVICE}?${new URLSearchParams({ latlng, language: 'id', key })}`,
    );
    const { results } = await answer.json();
    return results[0].formatted_address || null;
  } catch {
    return null;
  }
}
