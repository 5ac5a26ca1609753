/** In points from the middle of the screen. */
export interface Point {
  x: number;
  y: number;
}

/** How large a picture is, and how far its middle lies from that of the screen. */
export interface Place extends Point {
  scale: number;
}

export interface Size {
  width: number;
  height: number;
}

export const REST: Place = { scale: 1, x: 0, y: 0 };
const LARGEST = 8;

const middleOf = (points: Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

const spreadOf = ([one, other]: Point[]): number =>
  one && other ? Math.hypot(one.x - other.x, one.y - other.y) : 0;

const between = (least: number, value: number, most: number) =>
  Math.min(Math.max(value, least), most);

/** Zooms by a factor. The point `around` stays where it is. */
export function zoomed(place: Place, by: number, around: Point): Place {
  const scale = between(REST.scale, place.scale * by, LARGEST);
  const grown = scale / place.scale;
  return {
    scale,
    x: around.x - (around.x - place.x) * grown,
    y: around.y - (around.y - place.y) * grown,
  };
}

/** Where fingers take the picture that came down at `from` and are at `to` now. */
export function pulled(place: Place, from: Point[], to: Point[]): Place {
  const [before, now] = [middleOf(from), middleOf(to)];
  const moved = { ...place, x: place.x + now.x - before.x, y: place.y + now.y - before.y };
  const spread = spreadOf(from);
  return spread ? zoomed(moved, spreadOf(to) / spread, now) : moved;
}

/** A picture that is larger than the screen covers it; a smaller one stays in the middle. */
export function within(place: Place, { width, height }: Size): Place {
  const side = Math.min(width, height) * place.scale;
  const hold = (value: number, length: number) => {
    const room = Math.max(0, (side - length) / 2);
    return between(-room, value, room);
  };
  return { ...place, x: hold(place.x, width), y: hold(place.y, height) };
}
