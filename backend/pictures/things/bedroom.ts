import { box, line, oval, shape, type Tones } from '../shapes';
import { type Drawing, designs, legs, paper } from './drawing';

/** Pillows, sheet and blanket: the same on every bed. */
const bedding = (tones: Tones, cover = tones.light) =>
  box(92, 226, 134, 62, 22, '#FFFFFF') +
  box(254, 226, 134, 62, 22, '#FFFFFF') +
  line('M112 270h94M274 270h94', '#DDE5EC', 4) +
  box(54, 272, 372, 60, 20, paper) +
  box(46, 296, 388, 74, 18, cover) +
  line('M66 318h348', tones.main, 4);

const bed = designs(
  (tones) =>
    legs(tones, [60, 408], 360) +
    box(54, 146, 372, 180, 30, tones.dark) +
    box(70, 162, 340, 130, 20, tones.main) +
    line('M155 166v90M240 166v90M325 166v90', tones.dark, 4) +
    bedding(tones) +
    box(44, 350, 392, 28, 10, tones.dark),
  (tones) =>
    legs(tones, [52, 414], 150, 14) +
    box(52, 144, 376, 26, 10, tones.wood) +
    [96, 144, 192, 240, 288, 336, 384].map((x) => box(x - 5, 166, 10, 90, 3, tones.wood)).join('') +
    bedding(tones) +
    box(46, 352, 388, 24, 8, tones.wood),
  (tones) =>
    legs(tones, [60, 408], 366) +
    box(44, 104, 392, 230, 58, tones.main) +
    [150, 196].map((y) => line(`M82 ${y}h316`, tones.dark, 3)).join('') +
    [120, 180, 240, 300, 360]
      .map((x) => oval(x, 150, 5, 5, tones.dark) + oval(x, 196, 5, 5, tones.dark))
      .join('') +
    bedding(tones, paper) +
    shape('M46 332h388v26a14 14 0 0 1-14 14H60a14 14 0 0 1-14-14z', tones.light) +
    box(42, 356, 396, 24, 10, tones.dark),
);

const mattress: Drawing = (tones) =>
  box(52, 378, 376, 20, 8, tones.dark) +
  box(40, 252, 400, 130, 34, '#FFFFFF') +
  box(40, 300, 400, 44, 0, tones.light) +
  line('M44 300h392M44 344h392', tones.main, 6) +
  [84, 136, 188, 240, 292, 344, 396]
    .map((x) => line(`M${x - 18} 270q18 16 36 0`, '#D5DFE8', 4))
    .join('') +
  box(196, 308, 88, 28, 6, '#FFFFFF') +
  line('M212 322h56', tones.main, 5) +
  line('M92 322h44M344 322h44', tones.dark, 7);

const pillow: Drawing = (tones) => {
  const cushion = (x: number, y: number, fill: string, seam: string) =>
    `<g transform="translate(${x} ${y})">${shape(
      'M18 6c50 12 202 12 252 0 20-4 26 10 22 30-6 30-6 54 0 84 4 20-2 34-22 30-50-12-202-12-252 0-20 4-26-10-22-30 6-30 6-54 0-84C-8 16-2 2 18 6z',
      fill,
    )}${line('M34 30c60 8 160 8 220 0M34 126c60-8 160-8 220 0', seam, 4)}</g>`;
  return cushion(112, 132, tones.dark, tones.main) + cushion(80, 244, tones.main, tones.light);
};

const blanket: Drawing = (tones) =>
  box(92, 336, 296, 62, 28, tones.dark) +
  box(92, 286, 296, 62, 28, tones.main) +
  box(92, 236, 296, 62, 28, tones.light) +
  line('M128 266h224M128 316h224M128 368h224', '#FFFFFF', 4) +
  shape('M292 236h62v118H292z', tones.main) +
  Array.from({ length: 6 }, (_, index) =>
    line(`M${297 + index * 10.5} 356v16`, tones.main, 4),
  ).join('') +
  line('M308 250v90M323 250v90M338 250v90', tones.light, 4);

const towels: Drawing = (tones) =>
  [
    { y: 342, fill: tones.dark, edge: tones.main },
    { y: 286, fill: tones.main, edge: tones.dark },
    { y: 230, fill: tones.light, edge: tones.main },
  ]
    .map(
      ({ y, fill, edge }) =>
        box(104, y, 272, 56, 26, fill) +
        line(`M360 ${y + 20}h-210a8 8 0 0 0 0 16h210`, edge, 4) +
        box(306, y, 22, 56, 0, '#FFFFFF'),
    )
    .join('');

export const bedroom = { bed, mattress, pillow, blanket, towels };
