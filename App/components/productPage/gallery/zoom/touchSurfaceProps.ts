import type { ReactNode } from 'react';
import type { Point, Size } from './zoom';

export interface TouchSurfaceProps {
  size: Size;
  /** Called with the positions of all fingers whenever one touches, moves or lifts. */
  onTouch: (points: Point[]) => void;
  /** Called when a mouse wheel turns, with the zoom factor and the position of the pointer. */
  onWheel: (by: number, around: Point) => void;
  children: ReactNode;
}

/** Turns coordinates from the surface's corner into coordinates from its middle. */
export const fromMiddle = (x: number, y: number, { width, height }: Size): Point => ({
  x: x - width / 2,
  y: y - height / 2,
});
