import { box, line, oval, shape } from '../shapes';
import { clay, coal, coral, designs, leaf, leafDark, legs, paper, steel, sun } from './drawing';

const vase = (x: number, foot: number) =>
  shape(`M${x} ${foot - 36}c-22-10-30-34-28-54 20 6 30 26 28 54z`, leafDark) +
  shape(`M${x} ${foot - 36}c22-10 30-34 28-54-20 6-30 26-28 54z`, leaf) +
  line(`M${x} ${foot - 34}v-50`, leafDark, 4) +
  box(x - 14, foot - 40, 28, 40, 9, clay);

const fruit = (x: number, foot: number) =>
  oval(x - 14, foot - 26, 13, 13, coral) +
  oval(x + 12, foot - 27, 13, 13, sun) +
  shape(`M${x - 36} ${foot - 24}h72c-2 16-16 24-36 24s-34-8-36-24z`, '#7493AA');

const cup = (x: number, foot: number) =>
  line(`M${x + 12} ${foot - 16}c12-2 12 12 0 11`, '#7493AA', 4) +
  box(x - 12, foot - 22, 25, 22, 6, '#7493AA');

const books = (x: number, foot: number) =>
  box(x - 34, foot - 10, 68, 10, 3, '#193E6D') +
  box(x - 28, foot - 20, 58, 10, 3, coral) +
  box(x - 30, foot - 29, 54, 9, 3, paper);

const diningTable = designs(
  (tones) =>
    vase(176, 222) +
    fruit(268, 222) +
    line('M104 246L88 394M376 246l16 148', tones.dark, 16) +
    box(48, 220, 384, 28, 10, tones.main) +
    box(48, 220, 384, 9, 4, tones.light),
  (tones) =>
    fruit(240, 222) +
    line('M96 250l56 144M152 250L96 394M328 250l56 144M384 250l-56 144', tones.dark, 12) +
    line('M124 322h232', tones.dark, 10) +
    box(44, 220, 392, 30, 6, tones.main) +
    line('M60 238h120M220 238h190', tones.dark, 3),
  (tones) =>
    vase(240, 226) +
    shape('M222 246h36l10 120h-56z', tones.dark) +
    box(160, 362, 160, 32, 16, tones.dark) +
    box(64, 222, 352, 28, 14, tones.main) +
    box(78, 226, 324, 8, 4, tones.light),
);

const coffeeTable = designs(
  (tones) =>
    line('M164 312l-22 82M316 312l22 82M240 322v74', tones.woodDark, 13) +
    oval(240, 302, 156, 26, tones.dark) +
    oval(240, 294, 156, 25, tones.main) +
    oval(240, 292, 138, 19, tones.light) +
    cup(200, 296) +
    books(278, 300),
  (tones) =>
    books(176, 272) +
    cup(296, 272) +
    legs(tones, [92, 376], 292) +
    box(96, 350, 288, 14, 5, tones.dark) +
    books(240, 350) +
    box(72, 270, 336, 26, 9, tones.main) +
    box(72, 270, 336, 8, 4, tones.light),
  (tones) =>
    vase(176, 250) +
    line('M108 266l-12 130M252 266l12 130', steel, 8) +
    box(76, 248, 208, 20, 10, tones.main) +
    cup(336, 310) +
    line('M270 326l-8 70M392 326l8 70', steel, 8) +
    box(244, 308, 172, 20, 10, tones.light),
);

const lamp = (x: number, foot: number) =>
  line(`M${x} ${foot - 4}v-50l30-28`, steel, 6) +
  box(x - 20, foot - 8, 40, 8, 4, steel) +
  shape(`M${x + 14} ${foot - 92}l32 32-34 8-12-12z`, sun);

const laptop = (x: number, foot: number) =>
  box(x - 42, foot - 58, 84, 54, 6, coal) +
  box(x - 36, foot - 52, 72, 42, 3, '#A9CBE4') +
  box(x - 52, foot - 7, 104, 7, 3, '#A9B1BC');

const desk = designs(
  (tones) =>
    lamp(124, 224) +
    laptop(224, 224) +
    legs(tones, [82], 244) +
    box(292, 244, 108, 154, 8, tones.dark) +
    [252, 300, 348]
      .map((y) => box(300, y, 92, 42, 6, tones.main) + box(332, y + 18, 28, 6, 3, paper))
      .join('') +
    box(60, 222, 360, 24, 8, tones.main) +
    box(60, 222, 360, 8, 4, tones.light),
  (tones) =>
    laptop(240, 224) +
    cup(332, 224) +
    line('M106 260L88 394M374 260l18 134', tones.woodDark, 13) +
    box(78, 244, 324, 40, 6, tones.dark) +
    box(88, 250, 148, 28, 5, tones.main) +
    box(244, 250, 148, 28, 5, tones.main) +
    oval(162, 264, 6, 6, paper) +
    oval(318, 264, 6, 6, paper) +
    box(62, 222, 356, 24, 8, tones.main) +
    box(62, 222, 356, 8, 4, tones.light),
  (tones) =>
    line('M304 112v110M412 112v110', steel, 8) +
    box(296, 108, 124, 12, 4, tones.main) +
    box(296, 164, 124, 12, 4, tones.main) +
    ['#193E6D', coral, leaf]
      .map((fill, index) => box(314 + index * 16, 128, 13, 36, 2, fill))
      .join('') +
    vase(388, 108) +
    laptop(176, 224) +
    line('M80 246v148M400 246v148M80 390h30M370 390h30', steel, 11) +
    box(58, 222, 364, 24, 6, tones.main) +
    box(58, 222, 364, 8, 4, tones.light),
);

export const tables = { 'dining-table': diningTable, 'coffee-table': coffeeTable, desk };
