import { dimensions } from './dimensions';

/** The width of the screen that the designs are drawn on. */
const DESIGN = 390;

const shortSide = Math.min(dimensions.width, dimensions.height);
const scale = Math.min(Math.max(shortSide / DESIGN, 0.85), 1.2);

/** Converts a size of the designs to this screen. */
export const Normalize = (size: number): number => size * scale;
