import type { ReactNode } from 'react';
import type { Point, Size } from './zoom';

export interface TouchSurfaceProps {
  size: Size;
  /** The fingers on the surface, whenever one comes, moves or goes. */
  onTouch: (points: Point[]) => void;
  /** The wheel of a mouse, where there is one. */
  onWheel: (by: number, around: Point) => void;
  children: ReactNode;
}

/** From the corner of the surface to its middle. */
export const fromMiddle = (x: number, y: number, { width, height }: Size): Point => ({
  x: x - width / 2,
  y: y - height / 2,
});
