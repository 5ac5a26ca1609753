import type { Banner } from './banners';
import { draw } from './furniture';
import { at, box, brightness, fitting, ink, oval, shade, tornEdge, words } from './shapes';

/** The edges of things that banners show, and how large they are beside each other. */
const edges: Record<string, [left: number, right: number, top: number, size: number]> = {
  armchair: [142, 338, 188, 0.42],
  basket: [98, 382, 169, 0.26],
  bed: [44, 436, 146, 0.42],
  blender: [152, 346, 58, 0.12],
  desk: [60, 420, 132, 0.34],
  'dining-chair': [150, 330, 116, 0.32],
  'dining-table': [48, 432, 132, 0.42],
  'floor-lamp': [152, 328, 56, 0.46],
  'office-chair': [134, 346, 92, 0.38],
  pan: [42, 466, 262, 0.115],
  plant: [121, 359, 80, 0.3],
  pot: [92, 388, 150, 0.12],
  shelf: [126, 354, 72, 0.5],
  'sofa-3': [36, 444, 188, 0.5],
  'storage-box': [76, 404, 206, 0.26],
};

/** Things side by side on one floor, as large as the room allows. */
function row(things: Banner['things'], x: number, y: number, width: number, height: number) {
  const gap = 9;
  const sized = things.map(([kind, color]) => {
    const [left, right, top, size] = edges[kind] ?? [40, 440, 60, 0.4];
    return { kind, color, size, left: left * size, right: right * size, high: (400 - top) * size };
  });
  const wide = sized.reduce((sum, { left, right }) => sum + right - left + gap, -gap);
  const scale = Math.min(width / wide, height / Math.max(...sized.map(({ high }) => high)));
  let from = x + (width - wide * scale) / 2;
  return sized
    .map(({ kind, color, size, left, right }) => {
      const start = from - left * scale;
      from += (right - left + gap) * scale;
      return at(start, y - 400 * size * scale, size * scale, draw(kind, color));
    })
    .join('');
}

/** A headline and furniture in the proportions asked for: side by side, or one above the other. */
export function banner({ title, text, ground, things }: Banner, width: number, height: number) {
  const onDark = brightness(ground) < 150;
  const titleFill = onDark ? '#FFFFFF' : ink;
  const textFill = onDark ? '#EAF2FA' : '#4A5B70';
  const stage = shade(ground, onDark ? 0.12 : 0.5);
  const foot = height * 0.9;
  const floor =
    box(0, 0, width, height, 0, ground) +
    box(
      0,
      foot - height * 0.03,
      width,
      height * 0.13 + 1,
      0,
      shade(ground, onDark ? -0.18 : -0.07),
    );
  if (width / height < 1.6) {
    const side = width * 0.08;
    const size = fitting(title, width - 2 * side, width * 0.1);
    const textSize = fitting(text, width - 2 * side, size * 0.5);
    const line = side + size * 0.8;
    const under = line + size * 0.35 + textSize * 1.2;
    const room = foot - under - height * 0.06;
    return (
      floor +
      oval(width / 2, foot - room * 0.45, room * 0.62, room * 0.62, stage) +
      box(0, foot, width, height - foot, 0, shade(ground, onDark ? -0.18 : -0.07)) +
      words(side, line, title, { size, fill: titleFill, weight: 800 }) +
      words(side, under, text, { size: textSize, fill: textFill, weight: 500 }) +
      row(things, side, foot + height * 0.03, width - 2 * side, room)
    );
  }
  const left = width * 0.05;
  // A strip has room for one line.
  if (width / height > 8)
    return (
      floor +
      words(left, height * 0.65, `${title}: ${text.toLowerCase()}`, {
        size: height * 0.46,
        fill: titleFill,
        weight: 700,
      }) +
      row(things, width * 0.76, foot, width * 0.2, height * 0.84)
    );
  const textRoom = width * 0.46;
  const size = fitting(title, textRoom, height * 0.2);
  const textSize = fitting(text, textRoom, size * 0.56);
  const start = left + textRoom + width * 0.04;
  const room = width * 0.97 - start;
  return (
    floor +
    oval(start + room / 2, height * 0.46, height * 0.44, height * 0.44, stage) +
    words(left, height * 0.47, title, { size, fill: titleFill, weight: 800 }) +
    words(left, height * 0.47 + textSize * 1.7, text, {
      size: textSize,
      fill: textFill,
      weight: 500,
    }) +
    row(things, start, foot + height * 0.02, room, height * 0.8)
  );
}

/** Breaks a text into lines of about so many letters. */
function inLines(text: string, letters: number): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    const line = `${lines.at(-1)} ${word}`.trim();
    if (line.length > letters && lines.at(-1)) lines.push(word);
    else lines[lines.length - 1] = line;
  }
  return lines;
}

/**
 * A slide of the home page. The app lays its bar over the top and the points over the end, so words
 * and things keep to the middle.
 */
export function slide({ title, text, ground, things }: Banner, width: number, height: number) {
  const onDark = brightness(ground) < 150;
  const left = width * 0.055;
  const foot = height * 0.83;
  const size = width * 0.078;
  const textSize = width * 0.034;
  const titles = inLines(title, 11);
  const texts = inLines(text, 24);
  const first = height * 0.36;
  const under = first + (titles.length - 1) * size * 1.1 + textSize * 1.9;
  const button = under + (texts.length - 1) * textSize * 1.35 + textSize * 1.2;
  return [
    box(0, 0, width, height, 0, ground),
    oval(
      width * 0.74,
      height * 0.54,
      width * 0.25,
      width * 0.25,
      shade(ground, onDark ? 0.1 : 0.5),
    ),
    box(0, foot, width, height - foot, 0, shade(ground, onDark ? -0.18 : -0.07)),
    ...titles.map((line, index) =>
      words(left, first + index * size * 1.1, line, {
        size,
        fill: onDark ? '#FFFFFF' : ink,
        weight: 800,
      }),
    ),
    ...texts.map((line, index) =>
      words(left, under + index * textSize * 1.35, line, {
        size: textSize,
        fill: onDark ? '#EAF2FA' : '#4A5B70',
        weight: 500,
      }),
    ),
    box(left, button, width * 0.29, textSize * 2.1, textSize * 1.05, '#F4B930'),
    words(left + width * 0.145, button + textSize * 1.38, 'Belanja sekarang', {
      size: textSize * 0.88,
      fill: ink,
      anchor: 'middle',
    }),
    row(things, width * 0.5, foot + height * 0.025, width * 0.47, height * 0.55),
  ].join('');
}

/** Makes a voucher of a banner: a card has its notches, the head of a page is torn off below. */
export const notches = (width: number, height: number) =>
  width / height > 3
    ? [0, width].map((x) => oval(x, height / 2, height * 0.08, height * 0.08, '#FFFFFF')).join('')
    : tornEdge(width, height);
