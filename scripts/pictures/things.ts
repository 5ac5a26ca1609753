import { draw as thing } from '../../backend/pictures/furniture';
import { at, box, line, oval, shade, shape } from '../../backend/pictures/shapes';
import { icon, starShape } from './icons';
import { blue, faint, green, ink, red, sky, white, yellow } from './palette';

export { thing };

/** Draws a piece of furniture with the middle of its foot at this point. */
export const standing = (kind: string, color: string, x: number, floor: number, scale: number) =>
  at(x - 240 * scale, floor - 400 * scale, scale, thing(kind, color));

/** Furniture side by side against a wall. */
export const room = (
  width: number,
  height: number,
  wall: string,
  ...items: [kind: string, color: string, x: number, scale: number][]
) => {
  const floor = height * 0.86;
  return (
    box(0, 0, width, height, 0, wall) +
    box(0, floor, width, height - floor, 0, shade(wall, -0.08)) +
    items
      .map(([kind, color, x, scale]) => standing(kind, color, x, floor + height * 0.04, scale))
      .join('')
  );
};

export const phone = (screen: string) =>
  box(170, 44, 140, 274, 26, blue) +
  box(180, 54, 120, 254, 18, white) +
  box(222, 62, 36, 7, 3.5, faint) +
  screen;

export const check = (x: number, y: number, r = 30) =>
  oval(x, y, r + 6, r + 6, white) +
  oval(x, y, r, r, green) +
  line(
    `M${x - r * 0.42} ${y + r * 0.04}l${r * 0.3} ${r * 0.32} ${r * 0.54}-${r * 0.62}`,
    white,
    r * 0.2,
  );

export const warn = (x: number, y: number, r = 30) =>
  oval(x, y, r + 6, r + 6, white) +
  oval(x, y, r, r, yellow) +
  line(`M${x} ${y - r * 0.45}v${r * 0.5}M${x} ${y + r * 0.45}v0.1`, white, r * 0.22);

export const cross = (x: number, y: number, r = 30) =>
  oval(x, y, r + 6, r + 6, white) +
  oval(x, y, r, r, red) +
  line(
    `M${x - r * 0.35} ${y - r * 0.35}l${r * 0.7} ${r * 0.7}M${x + r * 0.35} ${y - r * 0.35}l-${r * 0.7} ${r * 0.7}`,
    white,
    r * 0.2,
  );

export const star = (x: number, y: number, size: number, fill: string) =>
  at(x - size / 2, y - size / 2, size / 24, shape(starShape, fill) + line(starShape, fill, 1.6));

/** A point of the rewards: a coin with a star. */
export const coin = (x: number, y: number, r: number) =>
  oval(x, y + r * 0.1, r, r, shade(yellow, -0.18)) +
  oval(x, y, r, r, yellow) +
  oval(x, y, r * 0.78, r * 0.78, shade(yellow, 0.35)) +
  star(x, y, r * 1.05, shade(yellow, -0.1));

/** Confetti around good news. */
export const confetti = (points: [x: number, y: number][]) =>
  points
    .map(([x, y], n) =>
      n % 2
        ? oval(x, y, 7, 7, [sky, red, green][n % 3] ?? sky)
        : at(
            x,
            y,
            1,
            `<g transform="rotate(${n * 37})">${box(-9, -4, 18, 8, 4, n % 4 ? red : yellow)}</g>`,
          ),
    )
    .join('');

export const envelope =
  box(130, 110, 220, 150, 16, white) +
  line('M132 250l74-60M348 250l-74-60', faint, 6) +
  line('M138 122l102 84 102-84', sky, 8);

export const parcel = (x: number, y: number, w = 130) =>
  box(x, y, w, w * 0.8, 8, '#D9AE7C') +
  box(x + w * 0.4, y, w * 0.2, w * 0.8, 0, '#EBCFA9') +
  box(x + w * 0.1, y + w * 0.55, w * 0.22, w * 0.12, 3, white);

export const van =
  box(70, 150, 210, 130, 16, blue) +
  shape('M280 184h60a16 16 0 0 1 14 8l36 50a16 16 0 0 1 4 10v28H280z', sky) +
  shape('M296 200h40l30 42h-70z', '#DCEBF5') +
  box(60, 276, 340, 16, 8, ink) +
  [130, 330].map((x) => oval(x, 296, 28, 28, ink) + oval(x, 296, 12, 12, white)).join('') +
  at(136, 176, 3, icon('home'));

export const ticket = (fill: string, sign: string) =>
  shape(
    'M110 120h260a14 14 0 0 1 14 14v32a22 22 0 0 0 0 44v32a14 14 0 0 1-14 14H110a14 14 0 0 1-14-14v-32a22 22 0 0 0 0-44v-32a14 14 0 0 1 14-14z',
    fill,
  ) +
  line('M290 136v104', white, 5) +
  at(142, 140, 4, icon(sign)) +
  line('M316 170h36M316 204h24', white, 8);

const awning = [0, 1, 2, 3, 4, 5, 6]
  .map((n) => shape(`M${100 + n * 40} 104h40v44a20 20 0 0 1-40 0z`, n % 2 ? '#DCEBF5' : blue))
  .join('');

export const shopFront =
  box(112, 130, 256, 188, 6, white) +
  awning +
  box(94, 92, 292, 18, 9, sky) +
  box(134, 192, 124, 92, 8, '#DCEBF5') +
  standing('sofa-2', yellow, 196, 280, 0.3) +
  box(282, 192, 64, 126, 8, sky) +
  box(292, 204, 44, 60, 6, '#DCEBF5') +
  oval(334, 276, 5, 5, white);

export const bankCard = (fill: string) =>
  box(110, 110, 250, 156, 18, fill) +
  box(134, 138, 44, 32, 6, yellow) +
  box(134, 206, 130, 14, 7, white) +
  box(134, 232, 70, 12, 6, shade(fill, 0.4)) +
  oval(324, 236, 16, 16, shade(fill, 0.4));

/** A picture of a QR code, which can't be scanned. */
export const code = (x: number, y: number, size: number, fill = blue) => {
  const unit = size / 11;
  const eye = (column: number, row: number) =>
    box(x + column * unit, y + row * unit, unit * 3, unit * 3, unit * 0.6, fill) +
    box(
      x + (column + 0.7) * unit,
      y + (row + 0.7) * unit,
      unit * 1.6,
      unit * 1.6,
      unit * 0.3,
      white,
    ) +
    box(x + (column + 1.1) * unit, y + (row + 1.1) * unit, unit * 0.8, unit * 0.8, 0, fill);
  const dots = [
    '00001010000',
    '00010110000',
    '00001010000',
    '01011001101',
    '10100110010',
    '01011010110',
    '00101101001',
    '00001001101',
    '00010110010',
    '00001011011',
    '00010100101',
  ];
  return (
    eye(0, 0) +
    eye(8, 0) +
    eye(0, 8) +
    dots
      .flatMap((row, r) =>
        [...row].map((dot, c) =>
          dot === '1' ? box(x + c * unit, y + r * unit, unit, unit, 0, fill) : '',
        ),
      )
      .join('')
  );
};

/** The four corners around the area that a scanner reads. */
export const viewfinder = (x: number, y: number, w: number, h: number, color = red) => {
  const a = Math.min(w, h) * 0.22;
  return line(
    `M${x} ${y + a}V${y}h${a}M${x + w - a} ${y}h${a}v${a}M${x + w} ${y + h - a}v${a}h-${a}M${x + a} ${y + h}H${x}v-${a}`,
    color,
    8,
  );
};

export const bars = (x: number, y: number, w: number, h: number, fill = ink) =>
  [0, 2, 3, 5, 8, 9, 11, 13, 14]
    .map((n) => box(x + (n * w) / 15, y, w / (n % 3 ? 26 : 17), h, 0, fill))
    .join('');

/** A dotted line, like the one along which a ticket is torn. */
export const dots = (x: number, top: number, bottom: number, fill: string) =>
  Array.from({ length: Math.floor((bottom - top) / 16) + 1 }, (_, n) =>
    oval(x, top + n * 16, 3, 3, fill),
  ).join('');

export const giftBox = (x: number, y: number, scale: number, fill = red) =>
  at(
    x,
    y,
    scale,
    box(10, 44, 100, 66, 8, fill) +
      box(2, 28, 116, 26, 8, shade(fill, 0.18)) +
      box(50, 28, 20, 82, 0, yellow) +
      line('M60 28C34 28 26 4 42 4s18 12 18 24c0-12 4-24 18-24S86 28 60 28z', yellow, 8),
  );
