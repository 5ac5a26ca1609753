import { at, box, line, oval, shade, shape, words } from '../../../backend/pictures/shapes';
import { type Pictures, wide } from '../frames';
import { icon } from '../icons';
import { background, blue, faint, green, navy, red, sky, white, yellow } from '../palette';

/** A mattress from above, labelled with its size in centimetres. */
const bedSize = (width: number, cover: string) => {
  const w = width * 0.56;
  const x = 75 - w / 2;
  const pillows = width > 130 ? 2 : 1;
  const pillow = (w - 8 - pillows * 4) / pillows;
  return wide(
    150,
    200,
    box(0, 0, 150, 200, 12, background) +
      box(x - 4, 20, w + 8, 14, 5, '#A87B4C') +
      box(x, 28, w, 118, 8, white) +
      Array.from({ length: pillows }, (_, n) =>
        box(x + 6 + n * (pillow + 4), 36, pillow, 22, 7, '#DCE6F0'),
      ).join('') +
      shape(`M${x} 72h${w}v66a8 8 0 0 1-8 8H${x + 8}a8 8 0 0 1-8-8z`, cover) +
      box(x, 66, w, 16, 4, shade(cover, 0.35)) +
      words(75, 179, `${width} × 200`, { size: 19, fill: blue, weight: 800, anchor: 'middle' }),
    450,
  );
};

type Layer = 'foam' | 'memory' | 'latex' | 'coco' | 'pocket' | 'minipocket' | 'bonnel';

const row = (count: number, draw: (x: number) => string) =>
  Array.from({ length: count }, (_, n) => draw(26 + ((n + 0.5) * 148) / count)).join('');

/** Repeats a drawing in as many rows as fit into the height. */
const rows = (y: number, h: number, step: number, draw: (y: number, n: number) => string) => {
  const count = Math.max(1, Math.round(h / step));
  return Array.from({ length: count }, (_, n) => draw(y + ((n + 0.5) * h) / count, n)).join('');
};

const coil = (x: number, y: number, h: number, w: number) => {
  const turns = Math.round(h / 7);
  const points = Array.from(
    { length: turns },
    (_, n) => `L${n % 2 ? x - w : x + w} ${y + ((n + 1) * h) / turns}`,
  );
  return line(`M${x - w} ${y}${points.join('')}`, navy, 2.4);
};

/** What the inside of a mattress looks like from the side. */
const fillings: Record<Layer, { fill: string; draw: (y: number, h: number) => string }> = {
  foam: {
    fill: '#FBE3A8',
    draw: (y, h) =>
      rows(y, h, 13, (at, n) =>
        row(12, (x) => oval(x + (n % 2 ? 3 : -3), at, 1.9, 1.9, '#E9C565')),
      ),
  },
  memory: {
    fill: '#A9D5EE',
    draw: (y, h) =>
      rows(y, h, 16, (at) =>
        line(
          `M31 ${at}q8.6-8 17.2 0t17.2 0 17.2 0 17.2 0 17.2 0 17.2 0 17.2 0 17.2 0`,
          '#6FB3D8',
          2.6,
        ),
      ),
  },
  latex: {
    fill: '#F6F1E4',
    draw: (y, h) => rows(y, h, 26, (at) => row(9, (x) => oval(x, at, 3.4, 8, '#DACFAF'))),
  },
  coco: {
    fill: '#C99A68',
    draw: (y, h) => row(16, (x) => line(`M${x - 4} ${y + h * 0.75}l8-${h * 0.5}`, '#A87B4C', 2)),
  },
  pocket: {
    fill: '#DCE6F0',
    draw: (y, h) =>
      row(7, (x) => box(x - 9, y + 4, 18, h - 8, 6, white) + coil(x, y + 9, h - 18, 5)),
  },
  minipocket: {
    fill: '#DCE6F0',
    draw: (y, h) =>
      row(12, (x) => box(x - 5.4, y + 4, 10.8, h - 8, 4, white) + coil(x, y + 9, h - 18, 3)),
  },
  bonnel: {
    fill: '#DCE6F0',
    draw: (y, h) =>
      row(6, (x) => coil(x, y + 8, h - 16, 8)) +
      line(`M31 ${y + 6}h138M31 ${y + h - 6}h138`, navy, 2.6),
  },
};

/** A mattress cut open. */
const inside = (...layers: Layer[]) => {
  const height = 78 / layers.length;
  return wide(
    200,
    200,
    box(0, 0, 200, 200, 12, background) +
      oval(100, 160, 84, 6, shade(background, -0.1)) +
      box(16, 40, 168, 118, 16, white) +
      layers
        .map((layer, n) => {
          const y = 62 + n * height;
          const { fill, draw } = fillings[layer];
          return box(26, y, 148, height, 0, fill) + draw(y, height);
        })
        .join('') +
      line('M30 51h140', sky, 4),
    600,
  );
};

const grid = (draw: (x: number, y: number) => string) =>
  [0, 1, 2, 3].flatMap((c) => [0, 1, 2, 3].map((r) => draw(58 + c * 28, 58 + r * 28))).join('');

const leaves = grid((x, y) => at(x - 9, y - 9, 0.75, icon('leaf', white)));
const waves = [52, 74, 96, 118, 140]
  .map((y) => line(`M46 ${y}q13.5-12 27 0t27 0 27 0 27 0`, white, 5))
  .join('');

/** A folded cover with the sign of its fabric. */
const fabric = (fill: string, pattern: string) =>
  wide(
    200,
    200,
    box(0, 0, 200, 200, 12, background) +
      box(36, 44, 132, 128, 12, shade(fill, -0.16)) +
      box(32, 34, 136, 128, 12, fill) +
      pattern +
      shape('M168 128v22a12 12 0 0 1-12 12h-22z', shade(fill, 0.5)),
    600,
  );

/** How deep a ball sinks into the mattress, from 0 (not at all) to 5. */
const firmness = (depth: number) => {
  const r = 25;
  const sink = 3 + depth * 4.2;
  const half = Math.sqrt(r * r - (r - sink) ** 2);
  return wide(
    150,
    200,
    box(0, 0, 150, 200, 12, background) +
      oval(75, 152, 62, 5, shade(background, -0.1)) +
      shape(
        `M22 92H${75 - half}A${r} ${r} 0 0 0 ${75 + half} 92H128a8 8 0 0 1 8 8v38a12 12 0 0 1-12 12H26a12 12 0 0 1-12-12v-38a8 8 0 0 1 8-8z`,
        white,
      ) +
      oval(75, 92 + sink - r, r, r, red) +
      oval(67, 84 + sink - r, 6, 6, '#EE8A7A') +
      line('M24 136h102', sky, 4) +
      [0, 1, 2, 3, 4, 5]
        .map((n) => oval(30 + n * 18, 176, 5.5, 5.5, n <= 5 - depth ? blue : faint))
        .join(''),
    450,
  );
};

export const mattresses: Pictures = {
  'single-bed': bedSize(90, sky),
  'queen-bed': bedSize(160, green),
  'king-bed': bedSize(180, yellow),
  'super-king-bed': bedSize(200, red),
  foam: inside('foam'),
  'memory-foam': inside('memory'),
  latex: inside('latex'),
  hybrid: inside('memory', 'pocket'),
  'foam-memory-foam': inside('memory', 'foam'),
  'foam-latex': inside('latex', 'foam'),
  'foam-coco-fiber': inside('foam', 'coco'),
  'memory-foam-latex': inside('memory', 'latex'),
  pocket: inside('pocket'),
  'mini-pocket': inside('minipocket'),
  bonnel: inside('bonnel'),
  tencel: fabric(green, leaves),
  'cooling-fabric': fabric(
    sky,
    grid((x, y) => at(x - 10, y - 10, 0.84, icon('drop', white))),
  ),
  viscous: fabric(navy, waves),
  'knitted-fabric': fabric(
    yellow,
    grid((x, y) => line(`M${x - 9} ${y - 6}l9 9 9-9M${x - 9} ${y + 3}l9 9 9-9`, white, 4)),
  ),
  'tencel-viscous': fabric(
    '#6FA3A0',
    grid((x, y) =>
      (x + y) % 56 === 4
        ? at(x - 9, y - 9, 0.75, icon('leaf', white))
        : line(`M${x - 10} ${y}q5-6 10 0t10 0`, white, 4),
    ),
  ),
  'extra-firm': firmness(0),
  firm: firmness(1),
  'medium-firm': firmness(2),
  medium: firmness(3),
  'medium-soft': firmness(4),
  soft: firmness(5),
  'single-bed1-mobile': bedSize(90, green),
  'single-bed2-mobile': bedSize(90, yellow),
  'single-bed3-mobile': bedSize(120, sky),
  'double-bed1-mobile': bedSize(160, yellow),
  'double-bed2-mobile': bedSize(180, sky),
  'double-bed3-mobile': bedSize(200, green),
};
