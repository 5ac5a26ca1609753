import { at, box, oval, words } from '../../backend/pictures/shapes';
import { icon } from './icons';
import { blue, white } from './palette';

export interface Picture {
  /** The size of the drawing, and the width of the file: three times the size on the screen. */
  width: number;
  height: number;
  pixels: number;
  content: string;
}

export type Pictures = Record<string, Picture>;

export const wide = (width: number, height: number, content: string, pixels = width): Picture => ({
  width,
  height,
  pixels,
  content,
});

/** An icon on its grid of 24. */
export const sign = (content: string, pixels = 78) => wide(24, 24, content, pixels);

/** An illustration of an alert or an empty page. */
export const spot = (content: string) => wide(480, 360, content, 720);

/** A white icon on a disc. */
export const disc = (name: string, fill: string, pixels = 120, color = white) =>
  wide(48, 48, oval(24, 24, 23, 23, fill) + at(9.6, 9.6, 1.2, icon(name, color)), pixels);

/** A name on a plate. */
export const plate = (
  name: string,
  background: string,
  fill = white,
  width = 399,
  height = 132,
  size = Math.min(44, (width * 1.42) / name.length),
) =>
  wide(
    width,
    height,
    box(2, 2, width - 4, height - 4, 20, background) +
      words(width / 2, height / 2 + (size * 15) / 44, name, {
        size,
        fill,
        weight: 800,
        anchor: 'middle',
      }),
  );

/** A heading with a line of text below it. */
export const heading = (
  x: number,
  y: number,
  title: string,
  text: string,
  size: number,
  fill = blue,
  /** Choose it so that the text is at least 11 points high on a narrow phone. */
  textSize = size * 0.55,
) =>
  words(x, y, title, { size, fill, weight: 800 }) +
  words(x, y + size * 0.4 + textSize, text, { size: textSize, fill, weight: 500 });
