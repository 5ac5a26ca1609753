import { box, line, oval, shape, type Tones } from '../shapes';
import {
  clay,
  coal,
  coral,
  type Drawing,
  designs,
  glass,
  leaf,
  leafDark,
  legs,
  paper,
  steel,
  sun,
} from './drawing';

const wardrobe = designs(
  (tones) =>
    legs(tones, [112, 356], 384) +
    box(98, 62, 284, 328, 12, tones.dark) +
    [108, 294].map((x) => box(x, 74, 78, 304, 6, tones.main)).join('') +
    box(194, 74, 92, 304, 6, glass) +
    shape('M206 250l56-140v64l-56 140z', '#FFFFFF') +
    [174, 300].map((x) => box(x, 208, 6, 44, 3, paper)).join(''),
  (tones) =>
    box(92, 66, 296, 330, 8, tones.dark) +
    box(102, 78, 142, 302, 4, tones.main) +
    box(236, 78, 142, 302, 4, tones.light) +
    [118, 136, 154, 172, 190, 208].map((x) => line(`M${x} 92v274`, tones.dark, 3)).join('') +
    box(246, 196, 7, 60, 3, steel) +
    box(84, 58, 312, 14, 5, tones.main),
  (tones) =>
    legs(tones, [104, 364], 386) +
    box(90, 62, 300, 330, 10, tones.dark) +
    box(100, 72, 134, 234, 5, tones.main) +
    box(216, 168, 6, 44, 3, paper) +
    box(246, 72, 134, 234, 5, paper) +
    line('M256 92h114', steel, 5) +
    [coral, '#7493AA', sun, leaf]
      .map((fill, index) => shape(`M${262 + index * 27} 100h20l5 112h-30z`, fill))
      .join('') +
    box(100, 316, 280, 28, 4, tones.main) +
    box(100, 350, 280, 30, 4, tones.main) +
    line('M222 330h36M222 365h36', paper, 5),
);

const bookRow = (x: number, foot: number) =>
  ['#193E6D', coral, sun, leaf, '#7493AA']
    .map((fill, index) =>
      box(x + index * 15, foot - 46 + (index % 3) * 6, 13, 46 - (index % 3) * 6, 2, fill),
    )
    .join('');

const smallPlant = (x: number, foot: number) =>
  oval(x - 10, foot - 32, 12, 16, leafDark) +
  oval(x + 10, foot - 34, 12, 17, leaf) +
  box(x - 15, foot - 22, 30, 22, 6, clay);

const crate = (x: number, foot: number, fill = '#E3D3B8') =>
  box(x - 34, foot - 38, 68, 38, 6, fill) + box(x - 10, foot - 28, 20, 7, 3, '#FFFFFF');

const shelf = designs(
  (tones) =>
    box(126, 72, 14, 326, 4, tones.dark) +
    box(340, 72, 14, 326, 4, tones.dark) +
    [84, 160, 236, 312, 380].map((y) => box(126, y, 228, 12, 3, tones.main)).join('') +
    bookRow(152, 160) +
    smallPlant(302, 160) +
    crate(190, 236) +
    oval(296, 214, 22, 22, sun) +
    bookRow(238, 312) +
    oval(182, 290, 18, 22, '#7493AA') +
    crate(188, 380, '#7493AA') +
    crate(288, 380),
  (tones) =>
    box(92, 96, 296, 302, 8, tones.dark) +
    [0, 1, 2]
      .flatMap((row) => [0, 1, 2].map((column) => [104 + column * 92, 108 + row * 96]))
      .map(([x = 0, y = 0]) => box(x, y, 86, 88, 4, tones.light))
      .join('') +
    bookRow(110, 196) +
    smallPlant(239, 196) +
    crate(331, 196) +
    crate(147, 292, coral) +
    bookRow(204, 292) +
    oval(331, 270, 18, 22, '#7493AA') +
    smallPlant(147, 388) +
    crate(239, 388, '#7493AA') +
    bookRow(296, 388),
  (tones) =>
    line('M166 70l-40 326M314 70l40 326', tones.dark, 12) +
    [
      { y: 124, half: 88 },
      { y: 206, half: 98 },
      { y: 288, half: 108 },
      { y: 368, half: 118 },
    ]
      .map(({ y, half }) => box(240 - half, y, 2 * half, 12, 4, tones.main))
      .join('') +
    smallPlant(212, 124) +
    bookRow(176, 206) +
    oval(288, 188, 16, 18, coral) +
    crate(200, 288) +
    bookRow(246, 288) +
    crate(240, 368, '#7493AA'),
);

const screen =
  box(126, 106, 228, 136, 8, coal) +
  box(134, 114, 212, 120, 4, '#5C86B0') +
  shape('M134 234v-30l58-48 46 44 40-30 68 52v12z', leaf) +
  oval(304, 146, 13, 13, sun) +
  box(222, 240, 36, 12, 3, coal) +
  box(188, 250, 104, 7, 3, coal);

const cabinet = designs(
  (tones) =>
    screen +
    legs(tones, [72, 396], 356) +
    box(44, 256, 392, 108, 10, tones.dark) +
    [54, 312].map((x) => box(x, 266, 114, 88, 6, tones.main)).join('') +
    box(178, 266, 124, 40, 6, tones.light) +
    box(178, 314, 124, 40, 6, tones.light) +
    line('M226 286h28M226 334h28M150 300v22M330 300v22', paper, 6),
  (tones) =>
    screen +
    line('M84 362l-10 34M396 362l10 34', tones.woodDark, 12) +
    box(36, 256, 408, 110, 14, tones.main) +
    box(50, 270, 152, 82, 5, tones.dark) +
    Array.from({ length: 9 }, (_, index) => box(56 + index * 16, 270, 9, 82, 3, tones.light)).join(
      '',
    ) +
    box(214, 270, 216, 36, 5, coal) +
    box(230, 288, 70, 12, 3, '#7B8794') +
    box(214, 314, 216, 38, 5, tones.light),
  (tones) =>
    screen +
    box(40, 256, 400, 22, 6, tones.main) +
    box(40, 374, 400, 20, 6, tones.main) +
    box(48, 278, 14, 98, 0, tones.dark) +
    box(418, 278, 14, 98, 0, tones.dark) +
    box(170, 278, 12, 98, 0, tones.dark) +
    box(298, 278, 12, 98, 0, tones.dark) +
    crate(116, 374) +
    bookRow(202, 374) +
    crate(364, 374, '#7493AA'),
);

const chest = (left: number, width: number, columns: number, rows: number) => (tones: Tones) => {
  const room = (width - 20) / columns;
  const height = 208 / rows;
  return Array.from({ length: columns * rows }, (_, index) => {
    const x = left + 10 + (index % columns) * room;
    const y = 168 + Math.floor(index / columns) * height;
    return (
      box(x + 3, y + 3, room - 6, height - 6, 6, tones.main) +
      box(x + room / 2 - 16, y + height / 2 - 4, 32, 7, 3, tones.dark)
    );
  }).join('');
};

const drawers = designs(
  (tones) =>
    smallPlant(164, 160) +
    legs(tones, [126, 342], 380) +
    box(114, 158, 252, 228, 12, tones.dark) +
    chest(114, 252, 1, 3)(tones),
  (tones) =>
    smallPlant(340, 160) +
    bookRow(120, 160) +
    line('M96 384l-8 14M384 384l8 14', tones.woodDark, 12) +
    box(70, 158, 340, 228, 12, tones.dark) +
    chest(70, 340, 2, 3)(tones),
  (tones) =>
    smallPlant(240, 160) +
    legs(tones, [152, 316], 380) +
    box(140, 158, 200, 228, 12, tones.dark) +
    chest(140, 200, 1, 4)(tones),
);

const storageBox: Drawing = (tones) =>
  shape('M92 238h296l-18 146a16 16 0 0 1-16 14H126a16 16 0 0 1-16-14z', tones.main) +
  shape('M112 254h30l14 126h-26a10 10 0 0 1-10-8z', tones.light) +
  box(76, 206, 328, 38, 14, tones.dark) +
  box(92, 212, 296, 9, 4, tones.main) +
  [92, 356].map((x) => box(x, 232, 32, 34, 7, paper)).join('') +
  box(192, 296, 96, 40, 8, '#FFFFFF') +
  line('M208 316h64', tones.main, 6);

const basket: Drawing = (tones) =>
  line('M172 226c0-76 136-76 136 0', tones.woodDark, 13) +
  shape('M108 224h264l-26 160a16 16 0 0 1-16 14H150a16 16 0 0 1-16-14z', '#DDB889') +
  [0, 1, 2, 3, 4]
    .flatMap((row) =>
      Array.from({ length: 9 - (row % 2) }, (_, index) => {
        const x = 138 + (row % 2) * 12 + index * 24;
        return line(`M${x - 8} ${256 + row * 28}h16`, '#B98D5B', 9);
      }),
    )
    .join('') +
  box(98, 208, 284, 30, 14, tones.main) +
  box(110, 213, 260, 8, 4, tones.light);

const rack: Drawing = (tones) =>
  line('M128 84v312M352 84v312M112 396h32M336 396h32', tones.main, 11) +
  line('M112 96h256', tones.main, 11) +
  [coral, '#7493AA', sun, leaf, paper]
    .map((fill, index) => {
      const x = 164 + index * 38;
      return (
        line(`M${x} 98v14`, steel, 4) +
        shape(`M${x} 110l24 16v${104 + (index % 2) * 36}h-48V126z`, fill)
      );
    })
    .join('') +
  box(118, 350, 244, 13, 5, tones.dark) +
  box(138, 330, 50, 20, 9, steel) +
  box(194, 330, 50, 20, 9, steel) +
  crate(294, 350);

const trash: Drawing = (tones) =>
  shape('M146 170h188l-10 212a16 16 0 0 1-16 16H172a16 16 0 0 1-16-16z', tones.main) +
  shape('M168 186h22l8 196h-20a8 8 0 0 1-8-8z', tones.light) +
  shape('M132 170c0-44 44-62 108-62s108 18 108 62z', tones.dark) +
  box(126, 162, 228, 18, 9, steel) +
  box(204, 384, 72, 16, 6, coal);

export const storage = {
  wardrobe,
  shelf,
  'tv-cabinet': cabinet,
  drawers,
  'storage-box': storageBox,
  basket,
  rack,
  trash,
};
