import type { Banner } from './banners';
import { draw } from './furniture';
import { at, box, brightness, ink, oval, shade, tornEdge, words } from './shapes';

/** The edges of each drawing in its square of 480, and its size relative to the others. */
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
  const sizedThings = things.map(([kind, color]) => {
    const [left, right, top, size] = edges[kind] ?? [40, 440, 60, 0.4];
    return { kind, color, size, left: left * size, right: right * size, high: (400 - top) * size };
  });
  const totalWidth = sizedThings.reduce((sum, { left, right }) => sum + right - left + gap, -gap);
  const scale = Math.min(
    width / totalWidth,
    height / Math.max(...sizedThings.map(({ high }) => high)),
  );
  let nextX = x + (width - totalWidth * scale) / 2;
  return sizedThings
    .map(({ kind, color, size, left, right }) => {
      const start = nextX - left * scale;
      nextX += (right - left + gap) * scale;
      return at(start, y - 400 * size * scale, size * scale, draw(kind, color));
    })
    .join('');
}

/** Breaks a text into lines of about the same length, with at most `maxLetters` letters. */
function inLines(text: string, maxLetters: number): string[] {
  const letters = Math.min(maxLetters, text.length / Math.ceil(text.length / maxLetters) + 3);
  const lines = [''];
  for (const word of text.split(' ')) {
    const line = `${lines.at(-1)} ${word}`.trim();
    if (line.length > letters && lines.at(-1)) lines.push(word);
    else lines[lines.length - 1] = line;
  }
  return lines;
}

const isDark = ({ background }: Banner) => brightness(background) < 150;

/** The average width of a letter, as a fraction of the font size. */
const LETTER = 0.56;

interface Headline {
  banner: Banner;
  x: number;
  /** The room that each line has. */
  width: number;
  size: number;
  /** The size of the text below the title; 0 leaves out a text that would be too small to read. */
  textSize: number;
}

/** The title and text of a banner: their height, and a function that draws them. */
function headline({ banner, x, width, size, textSize }: Headline) {
  const { title, text } = banner;
  const onDark = isDark(banner);
  const titles = inLines(title, width / (size * LETTER));
  const texts = textSize ? inLines(text, width / (textSize * LETTER)) : [];
  const titleHeight = titles.length * size * 1.1 + textSize * 0.2;
  return {
    height: titleHeight + texts.length * textSize * 1.35,
    /** Draws the title and the text, from `top` downwards. */
    from: (top: number) =>
      [
        ...titles.map((line, index) =>
          words(x, top + size * (0.85 + index * 1.1), line, {
            size,
            fill: onDark ? '#FFFFFF' : ink,
            weight: 800,
          }),
        ),
        ...texts.map((line, index) =>
          words(x, top + titleHeight + textSize * (1 + index * 1.35), line, {
            size: textSize,
            fill: onDark ? '#EAF2FA' : '#4A5B70',
            weight: 500,
          }),
        ),
      ].join(''),
  };
}

/** Banners up to this width are shown beside others. */
const SMALL = 640;

interface Frame {
  content: Banner;
  width: number;
  height: number;
  /** The height of the floor, counted from the top. */
  foot: number;
}

const floorColor = (content: Banner) => shade(content.background, isDark(content) ? -0.18 : -0.07);

const emptyRoom = (content: Banner, width: number, height: number) =>
  box(0, 0, width, height, 0, content.background) +
  box(0, height * 0.87, width, height * 0.13 + 1, 0, floorColor(content));

/** A light disc behind the things. */
const stage = (content: Banner, x: number, y: number, radius: number) =>
  oval(x, y, radius, radius, shade(content.background, isDark(content) ? 0.12 : 0.5));

/** Words above things. */
function poster({ content, width, height, foot }: Frame) {
  const x = width * 0.08;
  const top = x * 0.6;
  const size = width * 0.078;
  const textSize = width > SMALL ? size * 0.6 : 0;
  const head = headline({ banner: content, x, width: width - 2 * x, size, textSize });
  const room = foot - top - head.height - height * 0.06;
  return (
    stage(content, width / 2, foot - room * 0.45, room * 0.62) +
    box(0, foot, width, height - foot, 0, floorColor(content)) +
    head.from(top) +
    row(content.things, x, foot + height * 0.03, width - 2 * x, room)
  );
}

/** A flat banner: one line of words beside things. */
function strip({ content, width, height, foot }: Frame, left: number) {
  const { title, text, things } = content;
  return (
    words(left, height * 0.65, `${title}: ${text.toLowerCase()}`, {
      size: height * 0.46,
      fill: isDark(content) ? '#FFFFFF' : ink,
      weight: 700,
    }) + row(things, width * 0.76, foot, width * 0.2, height * 0.84)
  );
}

/** Words beside things. */
function billboard({ content, width, height, foot }: Frame, left: number) {
  const isSmall = width <= SMALL;
  const textRoom = width * 0.46;
  const size = Math.min(width * (isSmall ? 0.07 : 0.056), height * 0.21);
  const textSize = !isSmall && height > width * 0.4 ? size * 0.56 : 0;
  const head = headline({ banner: content, x: left, width: textRoom, size, textSize });
  const start = left + textRoom + width * 0.04;
  const room = width * 0.97 - start;
  return (
    stage(content, start + room / 2, height * 0.46, height * 0.44) +
    head.from(height * 0.45 - head.height / 2) +
    row(content.things, start, foot + height * 0.02, room, height * 0.8)
  );
}

/**
 * A headline and furniture in any proportions. Banners of the same width and height have letters of
 * the same size. `margin` is a fraction of the width.
 */
export function banner(content: Banner, width: number, height: number, margin = 0.05) {
  const frame = { content, width, height, foot: height * 0.9 };
  const draw = width / height < 1.8 ? poster : width / height > 8 ? strip : billboard;
  return emptyRoom(content, width, height) + draw(frame, width * margin);
}

/**
 * The picture of a voucher. In lists it is flat, with room for the app's text on the right. On the
 * voucher's own page it has a torn lower edge.
 */
export const voucher = (content: Banner, width: number, height: number) =>
  width / height > 3
    ? emptyRoom(content, width, height) +
      stage(content, width * 0.255, height * 0.5, height * 0.36) +
      row(content.things, width * 0.05, height * 0.92, width * 0.41, height * 0.7)
    : banner(content, width, height) + tornEdge(width, height);

/**
 * A slide of the home page. The app's bar covers its top and the slider's dots its bottom, so the
 * text and the things are in the middle.
 */
export function slide(content: Banner, width: number, height: number) {
  const left = width * 0.055;
  const foot = height * 0.83;
  const textSize = width * 0.034;
  const size = width * 0.078;
  const head = headline({ banner: content, x: left, width: width * 0.49, size, textSize });
  const top = height * 0.27;
  const button = top + head.height + textSize * 0.9;
  return [
    box(0, 0, width, height, 0, content.background),
    stage(content, width * 0.74, height * 0.54, width * 0.25),
    box(0, foot, width, height - foot, 0, floorColor(content)),
    head.from(top),
    box(left, button, width * 0.29, textSize * 2.1, textSize * 1.05, '#F4B930'),
    words(left + width * 0.145, button + textSize * 1.38, 'Belanja sekarang', {
      size: textSize * 0.88,
      fill: ink,
      anchor: 'middle',
    }),
    row(content.things, width * 0.5, foot + height * 0.025, width * 0.47, height * 0.55),
  ].join('');
}
