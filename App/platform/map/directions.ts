import type { Position } from '../deviceServices';

const SERVICE = 'https://maps.googleapis.com/maps/api/directions/json';

/** The service packs a line into text: differences in 1/100000 degree, five bits a character. */
function unpack(line: string): Position[] {
  const numbers: number[] = [];
  let value = 0;
  let shift = 0;
  for (const character of line) {
    const bits = character.charCodeAt(0) - 63;
    value |= (bits & 31) << shift;
    shift += 5;
    if (bits >= 32) continue;
    numbers.push(value & 1 ? ~(value >> 1) : value >> 1);
    value = 0;
    shift = 0;
  }
  const positions: Position[] = [];
  let latitude = 0;
  let longitude = 0;
  for (let index = 0; index + 1 < numbers.length; index += 2) {
    latitude += numbers[index] ?? 0;
    longitude += numbers[index + 1] ?? 0;
    positions.push({ latitude: latitude / 1e5, longitude: longitude / 1e5 });
  }
  return positions;
}

const textOf = ({ latitude, longitude }: Position) => `${latitude},${longitude}`;

/** The way between two places on the streets; a straight line when the service names none. */
export async function routeBetween(from: Position, to: Position, key: string): Promise<Position[]> {
  try {
    const query = new URLSearchParams({ origin: textOf(from), destination: textOf(to), key });
    const answer = await fetch(`${SERVICE}?${query}`, { credentials: 'omit' });
    const { routes } = await answer.json();
    const line = unpack(routes[0].overview_polyline.points);
    return line.length > 1 ? line : [from, to];
  } catch {
    return [from, to];
  }
}
