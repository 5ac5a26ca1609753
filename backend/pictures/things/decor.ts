import { box, line, oval, shape, type Tones } from '../shapes';
import {
  coral,
  type Drawing,
  designs,
  glass,
  leaf,
  leafDark,
  paper,
  rotateShape,
  steel,
  sun,
} from './drawing';

const bulb = '#FFF3CF';

const floorLamp = designs(
  (tones) =>
    box(234, 160, 12, 230, 4, steel) +
    oval(240, 390, 62, 10, steel) +
    oval(240, 170, 50, 12, bulb) +
    shape('M190 56h100l38 112H152z', tones.main) +
    shape('M200 56h28l-16 112h-44z', tones.light),
  (tones) =>
    line('M160 388V130c0-84 150-84 150 10', steel, 10) +
    oval(160, 390, 60, 10, steel) +
    oval(310, 206, 26, 14, bulb) +
    shape('M252 204c0-40 24-64 58-64s58 24 58 64z', tones.main) +
    shape('M268 198c2-24 14-40 30-46-6 14-8 28-8 46z', tones.light),
  (tones) =>
    line('M240 190l-70 206M240 190l70 206M240 190v200', tones.wood, 11) +
    oval(240, 192, 60, 12, bulb) +
    box(164, 78, 152, 112, 16, tones.main) +
    box(178, 88, 22, 92, 9, tones.light),
);

const pendant = designs(
  (tones) =>
    line('M240 0v130', steel, 6) +
    oval(240, 256, 36, 24, bulb) +
    shape('M138 250c0-80 40-124 102-124s102 44 102 124z', tones.main) +
    shape('M160 238c4-50 22-82 50-94-14 28-20 56-20 94z', tones.light) +
    box(132, 242, 216, 15, 7, tones.dark),
  (tones) =>
    line('M240 0v120', steel, 6) +
    oval(240, 206, 92, 92, tones.main) +
    oval(240, 206, 62, 92, tones.light) +
    oval(240, 206, 26, 92, tones.main) +
    box(212, 108, 56, 18, 7, tones.dark) +
    box(212, 288, 56, 14, 7, tones.dark),
  (tones) =>
    [124, 240, 356]
      .map((x, index) => {
        const y = 150 + (index % 2) * 60;
        return (
          line(`M${x} 0v${y}`, steel, 5) +
          oval(x, y + 78, 20, 14, bulb) +
          shape(`M${x - 16} ${y}h32l28 76h-88z`, index % 2 ? tones.light : tones.main)
        );
      })
      .join(''),
);

const fringe = (y: number, from: number, to: number, fill: string) =>
  Array.from({ length: 17 }, (_, index) => from + ((to - from) * index) / 16)
    .map((x) => line(`M${x} ${y}v9`, fill, 4))
    .join('');

const rug = designs(
  (tones) =>
    fringe(388, 52, 428, tones.dark) +
    shape('M104 214h272l60 174H44z', tones.main) +
    shape('M122 230h236l48 142H74z', tones.light) +
    shape('M136 244h208l40 114H96z', tones.main) +
    [192, 240, 288].map((x) => shape(`M${x} 272l20 28-20 28-20-28z`, '#FFFFFF')).join(''),
  (tones) =>
    fringe(388, 52, 428, tones.dark) +
    shape('M104 214h272l60 174H44z', tones.light) +
    shape('M98 232h284l9 26H89z', tones.main) +
    shape('M83 276h314l9 26H74z', '#FFFFFF') +
    shape('M68 320h344l9 26H59z', tones.main),
  (tones) =>
    oval(240, 310, 200, 84, tones.dark) +
    oval(240, 304, 200, 84, tones.main) +
    oval(240, 304, 154, 62, tones.light) +
    oval(240, 304, 104, 40, tones.main) +
    oval(240, 304, 52, 18, '#FFFFFF'),
);

const panel = (tones: Tones, x: number, turn: 1 | -1) =>
  box(x, 78, 92, 314, 8, tones.main) +
  [12, 40, 68].map((fold) => box(x + fold, 78, 12, 314, 5, tones.dark)).join('') +
  [26, 54].map((fold) => box(x + fold, 78, 8, 314, 4, tones.light)).join('') +
  rotateShape(6 * turn, x + 46, 256, box(x - 4, 246, 100, 16, 8, tones.dark));

const curtain: Drawing = (tones) =>
  box(132, 96, 216, 224, 6, '#FFFFFF') +
  box(142, 106, 92, 204, 2, glass) +
  box(246, 106, 92, 204, 2, glass) +
  oval(292, 150, 17, 17, sun) +
  shape('M142 310v-40c30-26 60-22 92 4v36zM246 310v-30c34-20 62-18 92-4v34z', leaf) +
  panel(tones, 72, 1) +
  panel(tones, 316, -1) +
  box(52, 66, 376, 11, 5, tones.woodDark) +
  oval(52, 71, 10, 10, tones.woodDark) +
  oval(428, 71, 10, 10, tones.woodDark);

const shine = shape('M192 296l84-184c14 10 22 22 26 38l-80 176z', '#FFFFFF');

const mirror = designs(
  (tones) => box(148, 58, 184, 340, 92, tones.main) + box(162, 72, 156, 312, 78, glass) + shine,
  (tones) =>
    line('M196 320l-34 78M284 320l34 78', tones.dark, 12) +
    box(146, 60, 188, 322, 12, tones.main) +
    box(160, 74, 160, 294, 5, glass) +
    shine,
  (tones) =>
    line('M240 50l-70 84M240 50l70 84', tones.dark, 8) +
    oval(240, 232, 132, 132, tones.main) +
    oval(240, 232, 114, 114, glass) +
    shape('M176 290l84-152c18 4 32 12 42 22l-86 152c-16-4-30-12-40-22z', '#FFFFFF'),
);

const hands = line('M240 230v-66M240 230l46 26', '#193E6D', 9) + oval(240, 230, 9, 9, coral);

const clock = designs(
  (tones) =>
    oval(240, 230, 130, 130, tones.main) +
    oval(240, 230, 108, 108, '#FFFFFF') +
    line('M240 138v14M240 308v14M148 230h14M318 230h14', tones.dark, 8) +
    hands,
  (tones) =>
    box(114, 104, 252, 252, 46, tones.main) +
    box(136, 126, 208, 208, 30, '#FFFFFF') +
    Array.from({ length: 12 }, (_, index) =>
      rotateShape(index * 30, 240, 230, oval(240, 146, 5, 5, tones.dark)),
    ).join('') +
    hands,
  (tones) =>
    Array.from({ length: 12 }, (_, index) =>
      rotateShape(
        index * 30,
        240,
        230,
        line('M240 88v50', index % 3 ? tones.light : tones.dark, 12),
      ),
    ).join('') +
    oval(240, 230, 82, 82, tones.main) +
    oval(240, 230, 70, 70, '#FFFFFF') +
    line('M240 230v-48M240 230l32 18', '#193E6D', 8) +
    oval(240, 230, 8, 8, coral),
);

const planter = (tones: Tones) =>
  shape('M166 300h148l-16 86a14 14 0 0 1-14 12h-88a14 14 0 0 1-14-12z', tones.main) +
  shape('M184 312h20l8 76h-14a8 8 0 0 1-8-7z', tones.light) +
  box(156, 284, 168, 28, 11, tones.dark);

const plant = designs(
  (tones) =>
    shape('M240 300c-96-20-126-94-118-158 66 12 112 66 118 158z', leafDark) +
    shape('M240 300c96-20 126-94 118-158-66 12-112 66-118 158z', leaf) +
    shape('M240 304c-36-72-32-166 0-224 32 58 36 152 0 224z', '#7FB095') +
    line('M240 296V130', '#5E8E74', 5) +
    planter(tones),
  (tones) =>
    [-34, -17, 0, 17, 34]
      .map((turn, index) =>
        rotateShape(
          turn,
          240,
          310,
          shape('M226 310c-14-80-8-150 14-214 22 64 28 134 14 214z', index % 2 ? leaf : leafDark) +
            line('M240 290V150', index % 2 ? leafDark : leaf, 4),
        ),
      )
      .join('') + planter(tones),
  (tones) =>
    line('M240 300V170M240 260l-56-50M240 240l58-56', '#5E8E74', 7) +
    [
      { x: 240, y: 132, fill: leaf },
      { x: 176, y: 190, fill: leafDark },
      { x: 306, y: 164, fill: leafDark },
      { x: 204, y: 250, fill: leaf },
      { x: 284, y: 246, fill: leaf },
    ]
      .map(({ x, y, fill }) => oval(x, y, 42, 42, fill))
      .join('') +
    planter(tones),
);

const inFrame = (tones: Tones, picture: string) =>
  box(106, 82, 268, 308, 8, tones.wood) +
  box(122, 98, 236, 276, 4, '#FFFFFF') +
  box(148, 124, 184, 224, 2, tones.light) +
  picture;

const frame = designs(
  (tones) =>
    inFrame(
      tones,
      oval(288, 176, 25, 25, sun) + shape('M148 348v-74l56-58 52 56 30-28 46 48v56z', tones.dark),
    ),
  (tones) =>
    inFrame(
      tones,
      oval(206, 210, 46, 46, coral) +
        box(216, 226, 92, 92, 46, tones.dark) +
        line('M168 316c40-24 60 20 140-8', paper, 9),
    ),
  (tones) =>
    inFrame(
      tones,
      line('M240 336V164', tones.dark, 6) +
        [0, 1, 2, 3]
          .map(
            (row) =>
              shape(`M240 ${226 + row * 30}c-40 0-56-22-58-44 32 0 54 14 58 44z`, tones.dark) +
              shape(`M240 ${226 + row * 30}c40 0 56-22 58-44-32 0-54 14-58 44z`, tones.main),
          )
          .join(''),
    ),
);

export const decor = {
  'floor-lamp': floorLamp,
  pendant,
  rug,
  curtain,
  mirror,
  clock,
  plant,
  frame,
};
