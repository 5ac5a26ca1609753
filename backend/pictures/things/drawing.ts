import { box, type Tones } from '../shapes';

/**
 * One thing in its colour, from the front. It stands on the floor at y 400 of a square of 480. Some
 * things come in several designs, counted from 0.
 */
export type Drawing = (tones: Tones, design?: number) => string;

export const designs =
  (...drawings: Drawing[]): Drawing =>
  (tones, design = 0) =>
    drawings[design % drawings.length]?.(tones) ?? '';

export const steel = '#4A5462';
export const coal = '#2F3540';
export const paper = '#F4F1EA';
export const clay = '#D08F6E';
export const glass = '#DCEBF5';
export const leaf = '#8dbba3';
export const leafDark = '#6FA287';
export const sun = '#f4b930';
export const coral = '#dd4a35';

/** Straight legs down to the floor. */
export const legs = (tones: Tones, xs: number[], top: number, width = 12) =>
  xs.map((x) => box(x, top, width, 400 - top, 4, tones.woodDark)).join('');

export const rotateShape = (degrees: number, x: number, y: number, content: string) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${content}</g>`;
