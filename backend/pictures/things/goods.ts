import { box, line, oval, shape } from '../shapes';
import {
  coal,
  coral,
  type Drawing,
  designs,
  glass,
  leaf,
  paper,
  rotateShape,
  steel,
  sun,
} from './drawing';

const pot = designs(
  (tones) =>
    line('M116 290H92M364 290h24', steel, 16) +
    shape('M120 250h240v102a44 44 0 0 1-44 44H164a44 44 0 0 1-44-44z', tones.main) +
    shape('M138 262h26v112a26 26 0 0 1-26-26z', tones.light) +
    shape('M128 236c10-42 54-62 112-62s102 20 112 62z', '#B4CBDC') +
    line('M166 222c10-16 28-26 50-29', '#FFFFFF', 6) +
    box(106, 234, 268, 22, 11, tones.dark) +
    box(220, 150, 40, 28, 11, steel),
  (tones) =>
    line('M116 286c-34-6-34 44 2 40M364 286c34-6 34 44-2 40', tones.dark, 13) +
    shape('M112 252h256v88a56 56 0 0 1-56 56H168a56 56 0 0 1-56-56z', tones.main) +
    shape('M130 264h24v102a40 40 0 0 1-24-36z', tones.light) +
    shape('M116 240c8-40 56-56 124-56s116 16 124 56z', tones.dark) +
    box(102, 236, 276, 20, 10, tones.light) +
    oval(240, 176, 22, 15, sun),
);

const pan: Drawing = (tones) =>
  box(316, 300, 150, 22, 11, tones.woodDark) +
  box(316, 300, 30, 22, 6, steel) +
  shape('M44 290h288l-24 82a32 32 0 0 1-30 24H98a32 32 0 0 1-30-24z', tones.main) +
  shape('M66 320h24l16 62h-8a20 20 0 0 1-20-16z', tones.light) +
  oval(188, 288, 146, 26, tones.dark) +
  oval(188, 290, 126, 19, steel) +
  oval(172, 288, 54, 11, '#FFFFFF') +
  oval(178, 284, 18, 7, sun) +
  oval(258, 290, 15, 5, leaf);

const plates: Drawing = (tones) =>
  oval(190, 262, 136, 136, tones.dark) +
  oval(190, 258, 136, 136, tones.main) +
  oval(190, 258, 112, 112, '#FFFFFF') +
  oval(190, 258, 84, 84, tones.light) +
  line('M436 318c30-6 30 46-2 42', tones.main, 11) +
  shape('M340 290h102v72a36 36 0 0 1-36 36h-30a36 36 0 0 1-36-36z', tones.main) +
  box(352, 304, 13, 56, 6, tones.light) +
  oval(391, 290, 51, 10, tones.dark) +
  oval(391, 291, 42, 6, '#9A6B4B');

const glasses: Drawing = (tones) =>
  [82, 190, 298]
    .map(
      (x) =>
        shape(`M${x} 214h100l-10 174a12 12 0 0 1-12 10H${x + 22}a12 12 0 0 1-12-10z`, '#FFFFFF') +
        shape(`M${x + 6} 282h88l-7 98a8 8 0 0 1-8 8H${x + 21}a8 8 0 0 1-8-8z`, tones.main) +
        oval(x + 50, 282, 44, 8, tones.light) +
        line(`M${x + 20} 236l7 118`, tones.light, 6),
    )
    .join('') + rotateShape(18, 330, 220, box(328, 150, 8, 140, 4, coral));

const blender: Drawing = (tones) =>
  line('M312 130c50-6 44 96-12 92', tones.dark, 13) +
  shape('M168 92h144l-16 182H184z', '#FFFFFF') +
  shape('M175 164h130l-10 110H185z', '#F2917D') +
  oval(214, 206, 7, 7, '#F9C3B6') +
  oval(252, 232, 9, 9, '#F9C3B6') +
  line('M192 112l8 130', glass, 7) +
  box(160, 74, 160, 24, 11, tones.dark) +
  box(214, 58, 52, 20, 8, tones.dark) +
  shape('M180 274h120l28 112a10 10 0 0 1-10 12H162a10 10 0 0 1-10-12z', tones.main) +
  oval(240, 340, 24, 24, paper) +
  line('M240 340v-15', coal, 6);

const fan: Drawing = (tones) =>
  box(232, 280, 16, 108, 4, steel) +
  box(166, 382, 148, 16, 8, tones.dark) +
  oval(240, 176, 124, 124, tones.dark) +
  oval(240, 176, 112, 112, '#FFFFFF') +
  [0, 120, 240]
    .map((turn) =>
      rotateShape(
        turn,
        240,
        176,
        shape('M240 176c-50-30-46-84 0-96 40 16 38 66 0 96z', tones.main),
      ),
    )
    .join('') +
  Array.from({ length: 12 }, (_, index) =>
    rotateShape(index * 30, 240, 176, line('M240 70v72', tones.dark, 2)),
  ).join('') +
  oval(240, 176, 22, 22, tones.dark) +
  box(222, 300, 36, 30, 9, tones.main);

const vacuum: Drawing = (tones) =>
  line('M262 176l38 186', steel, 13) +
  rotateShape(
    -12,
    250,
    170,
    box(206, 86, 66, 150, 26, tones.main) +
      box(218, 104, 14, 60, 7, tones.light) +
      box(206, 186, 66, 50, 16, glass) +
      line('M238 88c0-44-56-34-56 6v62', tones.dark, 15),
  ) +
  shape('M238 358h124a20 20 0 0 1 20 20v20H218v-20a20 20 0 0 1 20-20z', tones.main) +
  box(218, 384, 164, 14, 6, coal);

const toy: Drawing = (tones) =>
  [172, 308]
    .map((x) => oval(x, 116, 34, 34, tones.dark) + oval(x, 118, 19, 19, tones.light))
    .join('') +
  oval(146, 298, 26, 52, tones.dark) +
  oval(334, 298, 26, 52, tones.dark) +
  oval(240, 318, 92, 80, tones.main) +
  oval(240, 326, 56, 52, tones.light) +
  oval(184, 378, 36, 24, tones.dark) +
  oval(296, 378, 36, 24, tones.dark) +
  oval(240, 172, 92, 80, tones.main) +
  oval(240, 204, 40, 30, paper) +
  oval(240, 192, 13, 9, coal) +
  line('M228 212q12 10 24 0', coal, 4) +
  oval(204, 162, 8, 9, coal) +
  oval(276, 162, 8, 9, coal) +
  shape('M240 254l-38-18v36zM240 254l38-18v36z', coral) +
  oval(240, 254, 9, 9, coral);

const block = (x: number, y: number, fill: string, letter: string) =>
  box(x, y, 92, 92, 13, fill) +
  box(x + 11, y + 11, 70, 70, 8, '#FFFFFF') +
  `<text x="${x + 46}" y="${y + 66}" font-family="Arial,sans-serif" font-size="56" font-weight="800" fill="${fill}" text-anchor="middle">${letter}</text>`;

const blocks: Drawing = (tones) =>
  block(92, 306, coral, 'A') +
  block(194, 306, sun, 'B') +
  block(296, 306, tones.main, 'C') +
  block(143, 206, leaf, '1') +
  block(245, 206, '#008ED1', '2') +
  shape('M240 108l62 92H178z', '#193E6D');

const drill: Drawing = (tones) =>
  box(44, 184, 84, 11, 4, '#9AA6B2') +
  shape('M118 168l40-10v62l-40-10z', steel) +
  shape('M270 220h76l18 120h-78z', tones.dark) +
  box(152, 138, 214, 92, 28, tones.main) +
  box(174, 152, 112, 16, 8, tones.light) +
  line('M316 160v46M332 160v46M348 164v38', tones.dark, 5) +
  shape('M262 232h22l4 40c-16-4-26-20-26-40z', coal) +
  box(254, 336, 136, 62, 14, coal) +
  box(272, 354, 52, 12, 6, sun);

const toolbox: Drawing = (tones) =>
  line('M180 214v-36a18 18 0 0 1 18-18h84a18 18 0 0 1 18 18v36', steel, 17) +
  box(76, 206, 328, 192, 20, tones.main) +
  shape('M96 206h288a20 20 0 0 1 20 20v46H76v-46a20 20 0 0 1 20-20z', tones.dark) +
  [132, 312]
    .map((x) => box(x, 250, 36, 46, 8, paper) + box(x + 11, 262, 14, 9, 4, steel))
    .join('') +
  box(186, 322, 108, 42, 9, tones.light) +
  line('M206 343h68', '#FFFFFF', 6);

export const goods = {
  pot,
  pan,
  plates,
  glasses,
  blender,
  fan,
  vacuum,
  toy,
  blocks,
  drill,
  toolbox,
};
