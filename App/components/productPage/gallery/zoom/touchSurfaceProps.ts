import type { ReactNode } from 'react';
import type { Point, Size } from './zoom';

export interface TouchSurfaceProps {
  size: Size;
  /** Gets the positions of all fingers whenever one touches the surface, moves or lifts. */
  onTouch: (points: Point[]) => void;
  /** The wheel of a mouse, where there is one. */
  onWheel: (by: number, around: Point) => void;
  children: ReactNode;
}

/** Turns coordinates from the surface's corner into coordinates from its middle. */
export const fromMiddle = (x: number, y: number, { width, height }: Size): Point => ({
  x: x - width / 2,
  y: y - height / 2,
});
