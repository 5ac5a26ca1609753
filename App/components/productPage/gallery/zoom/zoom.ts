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

const clamp = (min: number, value: number, max: number) => Math.min(Math.max(value, min), max);

/** Zooms by a factor. The fixed point stays where it is. */
export function withZoom(zoom: Zoom, factor: number, fixedPoint: Point): Zoom {
  const scale = clamp(REST.scale, zoom.scale * factor, LARGEST);
  const growth = scale / zoom.scale;
  return {
    scale,
    x: fixedPoint.x - (fixedPoint.x - zoom.x) * growth,
    y: fixedPoint.y - (fixedPoint.y - zoom.y) * growth,
  };
}

/** The zoom after fingers have dragged the picture. */
export function dragZoom(zoom: Zoom, startPoints: Point[], endPoints: Point[]): Zoom {
  const [start, end] = [middleOf(startPoints), middleOf(endPoints)];
  const movedZoom = { ...zoom, x: zoom.x + end.x - start.x, y: zoom.y + end.y - start.y };
  const startSpread = spreadOf(startPoints);
  return startSpread ? withZoom(movedZoom, spreadOf(endPoints) / startSpread, end) : movedZoom;
}

/** A picture that is larger than the screen covers it; a smaller one stays in the middle. */
export function keepInside(zoom: Zoom, { width, height }: Size): Zoom {
  const side = Math.min(width, height) * zoom.scale;
  const hold = (value: number, length: number) => {
    const maxShift = Math.max(0, (side - length) / 2);
    return clamp(-maxShift, value, maxShift);
  };
  return { ...zoom, x: hold(zoom.x, width), y: hold(zoom.y, height) };
}
