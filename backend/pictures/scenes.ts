import { furniture } from './furniture';
import { at, box, ink, line, oval, shade, shape, tonesOf, words } from './shapes';

const draw = (kind: string, color: string) => furniture[kind]?.(tonesOf(color)) ?? '';

/** One thing on a lightly tinted ground, from the front. */
export const onGround = (kind: string, color: string) =>
  box(0, 0, 480, 480, 0, shade(color, 0.84)) +
  oval(240, 402, 190, 14, shade(color, 0.68)) +
  draw(kind, color);

/** The same thing at home. */
export const inRoom = (kind: string, color: string) =>
  box(0, 0, 480, 480, 0, '#F2EDE4') +
  box(0, 372, 480, 108, 0, '#E2CFB6') +
  line('M0 372h480', '#FFFFFF', 8) +
  at(330, 20, 0.34, draw('frame', '#7493AA')) +
  at(8, 176, 0.5, draw('plant', '#F4F1EA')) +
  oval(256, 424, 170, 12, '#D3BD9F') +
  at(62, 96, 0.82, draw(kind, color));

/** The same thing close up. */
export const closeUp = (kind: string, color: string) =>
  box(0, 0, 480, 480, 0, shade(color, 0.78)) + at(-190, -250, 1.8, draw(kind, color));

interface Banner {
  title: string;
  text: string;
  ground: string;
  things: [kind: string, color: string][];
}

const brightness = (color: string) =>
  [1, 3, 5]
    .map((from) => Number.parseInt(color.slice(from, from + 2), 16))
    .reduce((sum, channel, index) => sum + channel * ([0.3, 0.59, 0.11][index] ?? 0), 0);

/** A headline on the left, furniture on the right, in the proportions asked for. */
export function banner({ title, text, ground, things }: Banner, width: number, height: number) {
  const onDark = brightness(ground) < 150;
  const left = width * 0.05;
  const textRoom = width * 0.5;
  const size = Math.min(height * 0.17, textRoom / (title.length * 0.58));
  const textSize = Math.min(size * 0.52, textRoom / (text.length * 0.54));
  const room = width - left - textRoom;
  const scale = Math.min(height / 430, room / (things.length * 430));
  const start = left + textRoom + (room - things.length * 430 * scale) / 2 - 25 * scale;
  const glow = shade(ground, onDark ? 0.12 : 0.5);
  return (
    box(0, 0, width, height, 0, ground) +
    oval(left + textRoom + room / 2, height / 2, height * 0.62, height * 0.62, glow) +
    words(left, height * 0.48, title, { size, fill: onDark ? '#FFFFFF' : ink, weight: 800 }) +
    words(left, height * 0.48 + size * 0.95, text, {
      size: textSize,
      fill: onDark ? '#EAF2FA' : '#4A5B70',
      weight: 500,
    }) +
    things
      .map(([kind, color], index) =>
        at(start + index * 430 * scale, height * 0.93 - 400 * scale, scale, draw(kind, color)),
      )
      .join('')
  );
}

export const tile = (kind: string, color: string, ground: string) =>
  box(0, 0, 480, 480, 0, ground) +
  at(48, 40, 0.8, oval(240, 402, 170, 12, shade(ground, -0.08)) + draw(kind, color));

/** A small sign for couriers and ways of payment: its name on a plate of its colour. */
export const badge = (name: string, color: string) =>
  box(0, 0, 240, 120, 24, '#FFFFFF') +
  box(10, 10, 220, 100, 18, color) +
  words(120, 74, name.slice(0, 12), {
    size: Math.min(40, 330 / Math.max(name.length, 6)),
    fill: '#FFFFFF',
    weight: 800,
    anchor: 'middle',
  });

export const noPicture =
  box(0, 0, 480, 480, 0, '#EAEFF4') +
  shape('M130 330l76-92 52 58 34-38 62 72z', '#C9D5E1') +
  oval(296, 190, 24, 24, '#C9D5E1') +
  line('M112 140h256v210H112z', '#C9D5E1', 10);
