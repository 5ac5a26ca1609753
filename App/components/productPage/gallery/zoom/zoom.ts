/** In points from the middle of the screen. */
export interface Point {
  x: number;
  y: number;
}

/** How large a picture is, and how far its middle lies from that of the screen. */
export interface Zoom extends Point {
  scale: number;
}

export interface Size {
  width: number;
  height: number;
}

export const REST: Zoom = { scale: 1, x: 0, y: 0 };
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
export function zoomed(zoom: Zoom, by: number, around: Point): Zoom {
  const scale = between(REST.scale, zoom.scale * by, LARGEST);
  const grown = scale / zoom.scale;
  return {
    scale,
    x: around.x - (around.x - zoom.x) * grown,
    y: around.y - (around.y - zoom.y) * grown,
  };
}

/** The zoom after fingers have dragged the picture from the points `from` to the points `to`. */
export function pulled(zoom: Zoom, from: Point[], to: Point[]): Zoom {
  const [before, now] = [middleOf(from), middleOf(to)];
  const moved = { ...zoom, x: zoom.x + now.x - before.x, y: zoom.y + now.y - before.y };
  const spread = spreadOf(from);
  return spread ? zoomed(moved, spreadOf(to) / spread, now) : moved;
}

/** A picture that is larger than the screen covers it; a smaller one stays in the middle. */
export function within(zoom: Zoom, { width, height }: Size): Zoom {
  const side = Math.min(width, height) * zoom.scale;
  const hold = (value: number, length: number) => {
    const room = Math.max(0, (side - length) / 2);
    return between(-room, value, room);
  };
  return { ...zoom, x: hold(zoom.x, width), y: hold(zoom.y, height) };
}
