import type { Position } from './deviceServices';

const SERVICE = 'https://maps.googleapis.com/maps/api/geocode/json';

/** The first result of the maps service for an address or a place. */
async function ask(question: Record<string, string>) {
  const answer = await fetch(`${SERVICE}?${new URLSearchParams({ ...question, language: 'id' })}`);
  const { results } = await answer.json();
  return results[0];
}

/** The address that a maps service knows for a place; null without a key for the service. */
export async function addressAt(place: Position, key: string): Promise<string | null> {
  if (!key) return null;
  try {
    const firstResult = await ask({ latlng: `${place.latitude},${place.longitude}`, key });
    return firstResult.formatted_address || null;
  } catch {
    return null;
  }
}

export const findsPlaces = (key: string) => Boolean(key);

export async function positionOf(address: string, key: string): Promise<Position | null> {
  try {
    const { lat, lng } = (await ask({ address, region: 'id', key })).geometry.location;
    return { latitude: lat, longitude: lng };
  } catch {
    return null;
  }
}
