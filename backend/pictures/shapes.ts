/** The colours of a thing: its own, a darker and a lighter tone of it, and those of its wood. */
export interface Tones {
  main: string;
  dark: string;
  light: string;
  wood: string;
  woodDark: string;
}

export const ink = '#193E6D';
const wood = '#C99A68';
const woodDark = '#A87B4C';

/** Mixes a colour with black (below 0) or white (above 0). */
export function shade(color: string, amount: number): string {
  const target = amount < 0 ? 0 : 255;
  const channels = [1, 3, 5].map((from) => Number.parseInt(color.slice(from, from + 2), 16));
  return `#${channels
    .map((channel) => Math.round(channel + (target - channel) * Math.abs(amount)))
    .map((channel) => channel.toString(16).padStart(2, '0'))
    .join('')}`;
}

/** The brightness that people perceive, from 0 for black to 255 for white. */
export const brightness = (color: string) =>
  [1, 3, 5]
    .map((from) => Number.parseInt(color.slice(from, from + 2), 16))
    .reduce((sum, channel, index) => sum + channel * ([0.3, 0.59, 0.11][index] ?? 0), 0);

export const tonesOf = (main: string): Tones => ({
  main,
  dark: shade(main, -0.16),
  light: shade(main, 0.32),
  wood,
  woodDark,
});

export const box = (x: number, y: number, w: number, h: number, r: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`;

export const oval = (cx: number, cy: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

/** Holes along the foot of a picture, through which the white page below it shows. */
export const tornEdge = (width: number, height: number, holes = 18) =>
  Array.from({ length: holes }, (_, hole) => {
    const step = width / holes;
    return oval((hole + 0.5) * step, height, step * 0.28, step * 0.28, '#FFFFFF');
  }).join('');

export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const line = (d: string, stroke: string, width = 6) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const at = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

const escapeText = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

interface Lettering {
  size: number;
  fill: string;
  weight?: number;
  anchor?: 'start' | 'middle';
}

export const words = (
  x: number,
  y: number,
  text: string,
  { size, fill, weight = 700, anchor = 'start' }: Lettering,
) =>
  `<text x="${x}" y="${y}" font-family="'Plus Jakarta Sans','Helvetica Neue',Arial,sans-serif" font-size="${size}" font-weight="${weight}" fill="${fill}" text-anchor="${anchor}">${escapeText(text)}</text>`;

/** The font size with which a line of text fits into a width, but at most `maxSize`. */
export const fittingSize = (text: string, width: number, maxSize: number) =>
  Math.min(maxSize, width / (text.length * 0.56));
