import { box, line, oval, shape, type Tones } from './shapes';

type Drawing = (tones: Tones) => string;

/** Everything stands on the floor at y 400 of a square of 480, seen from the front. */
const legs = (tones: Tones, xs: number[], top: number, width = 12) =>
  xs.map((x) => box(x, top, width, 400 - top, 4, tones.woodDark)).join('');

const sofa =
  (left: number, width: number, seats: number): Drawing =>
  (tones) => {
    const seat = (width - 56) / seats;
    const cushions = Array.from({ length: seats }, (_, index) => {
      const x = left + 28 + index * seat;
      return (
        box(x + 3, 218, seat - 6, 92, 16, tones.light) +
        box(x + 2, 296, seat - 4, 46, 12, tones.main)
      );
    });
    return (
      legs(tones, [left + 22, left + width - 34], 360) +
      box(left + 14, 196, width - 28, 150, 26, tones.dark) +
      cushions.join('') +
      box(left, 258, 40, 112, 18, tones.main) +
      box(left + width - 40, 258, 40, 112, 18, tones.main) +
      box(left + 20, 336, width - 40, 34, 10, tones.dark)
    );
  };

const chair: Drawing = (tones) =>
  legs(tones, [166, 302], 290) +
  box(160, 120, 160, 130, 30, tones.main) +
  box(176, 136, 128, 98, 22, tones.light) +
  box(222, 246, 36, 34, 4, tones.woodDark) +
  box(150, 272, 180, 34, 16, tones.dark);

const officeChair: Drawing = (tones) =>
  box(170, 92, 140, 158, 34, tones.main) +
  box(186, 108, 108, 126, 24, tones.light) +
  box(150, 264, 180, 36, 18, tones.dark) +
  line('M150 222v44M330 222v44', '#4A5462', 10) +
  box(233, 300, 14, 52, 4, '#4A5462') +
  line('M240 350l-70 34M240 350l70 34M240 350v36', '#4A5462', 10) +
  [170, 240, 310].map((x) => oval(x, 392, 10, 8, '#2F3540')).join('');

const stool: Drawing = (tones) =>
  line('M192 274l-20 124M288 274l20 124M182 340h116', tones.woodDark, 12) +
  box(160, 236, 160, 44, 20, tones.main) +
  box(172, 242, 136, 14, 7, tones.light);

const table =
  (top: number): Drawing =>
  (tones) =>
    line(`M112 ${top + 16}L96 396M368 ${top + 16}L384 396`, tones.woodDark, 14) +
    box(64, top, 352, 26, 10, tones.main) +
    box(64, top, 352, 8, 4, tones.light);

const coffeeTable: Drawing = (tones) =>
  oval(240, 300, 150, 26, tones.main) +
  oval(240, 294, 150, 24, tones.light) +
  line('M160 316l-18 80M320 316l18 80M240 322v76', tones.woodDark, 12) +
  box(196, 268, 40, 22, 6, '#F4F1EA') +
  oval(276, 284, 26, 7, '#8dbba3');

const desk: Drawing = (tones) =>
  legs(tones, [84], 240) +
  box(66, 224, 348, 22, 8, tones.main) +
  box(288, 246, 112, 152, 8, tones.dark) +
  [256, 304, 352]
    .map((y) => box(298, y, 92, 38, 6, tones.light) + box(330, y + 16, 28, 5, 2, tones.woodDark))
    .join('') +
  line('M130 220v-50l34-30', '#f4b930', 7) +
  shape('M150 150l30-34 26 24-34 26z', '#f4b930');

const bed: Drawing = (tones) =>
  legs(tones, [60, 408], 350) +
  box(56, 150, 368, 160, 28, tones.dark) +
  box(74, 168, 332, 110, 20, tones.main) +
  box(96, 226, 132, 62, 20, '#FFFFFF') +
  box(252, 226, 132, 62, 20, '#FFFFFF') +
  box(50, 274, 380, 60, 18, '#F4F1EA') +
  box(44, 300, 392, 70, 18, tones.light) +
  box(44, 344, 392, 26, 10, tones.main);

const mattress: Drawing = (tones) =>
  box(40, 266, 400, 104, 26, '#FFFFFF') +
  box(40, 300, 400, 36, 0, tones.light) +
  line('M64 318h352', tones.main, 5) +
  [100, 170, 240, 310, 380].map((x) => oval(x, 282, 8, 4, tones.light)).join('') +
  box(40, 370, 400, 26, 8, tones.dark);

const wardrobe: Drawing = (tones) =>
  legs(tones, [112, 356], 384) +
  box(100, 66, 280, 324, 12, tones.dark) +
  [110, 202, 294].map((x) => box(x, 78, 76, 300, 6, tones.main)).join('') +
  box(202, 78, 76, 300, 6, '#DCE9F2') +
  shape('M214 250l50-120v60l-50 120z', '#FFFFFF') +
  [176, 302].map((x) => box(x, 216, 5, 40, 2, tones.woodDark)).join('');

const shelf: Drawing = (tones) => {
  const boards = [84, 160, 236, 312, 384];
  return (
    box(132, 78, 14, 322, 4, tones.dark) +
    box(334, 78, 14, 322, 4, tones.dark) +
    boards.map((y) => box(132, y, 216, 12, 3, tones.main)).join('') +
    ['#193E6D', '#dd4a35', '#f4b930', '#8dbba3']
      .map((fill, index) => box(156 + index * 18, 108, 14, 52, 2, fill))
      .join('') +
    box(262, 122, 56, 38, 8, '#F4F1EA') +
    box(164, 196, 70, 40, 6, '#E3D3B8') +
    oval(290, 214, 24, 22, '#8dbba3') +
    box(274, 218, 32, 18, 5, '#F4F1EA') +
    box(248, 266, 74, 46, 6, '#7493AA') +
    oval(186, 290, 20, 22, '#dd4a35') +
    box(160, 344, 160, 40, 8, '#E3D3B8')
  );
};

const cabinet: Drawing = (tones) =>
  legs(tones, [72, 396], 356) +
  box(52, 256, 376, 106, 10, tones.dark) +
  [62, 306].map((x) => box(x, 266, 112, 86, 6, tones.main)).join('') +
  box(184, 266, 112, 38, 6, tones.light) +
  box(184, 312, 112, 40, 6, tones.light) +
  box(130, 112, 220, 132, 8, '#2F3540') +
  box(138, 120, 204, 116, 4, '#5C7FA3') +
  shape('M138 236l70-62 44 36 40-30 50 56z', '#8dbba3') +
  box(226, 244, 28, 12, 2, '#2F3540');

const drawers: Drawing = (tones) =>
  legs(tones, [130, 338], 372) +
  box(116, 172, 248, 206, 12, tones.dark) +
  [184, 248, 312]
    .map((y) => box(128, y, 224, 56, 6, tones.main) + box(216, y + 22, 48, 8, 4, tones.light))
    .join('') +
  oval(168, 150, 22, 22, '#8dbba3') +
  box(152, 152, 32, 20, 5, '#F4F1EA');

const floorLamp: Drawing = (tones) =>
  shape('M186 78h108l34 96H152z', tones.main) +
  shape('M186 78h40l-24 96h-50z', tones.light) +
  box(235, 174, 10, 214, 3, '#4A5462') +
  oval(240, 392, 56, 10, '#4A5462') +
  oval(240, 184, 66, 12, '#FFF3CF');

const pendant: Drawing = (tones) =>
  line('M240 20v120', '#4A5462', 5) +
  shape('M150 256c0-64 40-112 90-112s90 48 90 112z', tones.main) +
  shape('M166 246c4-52 32-86 62-92-18 26-26 56-26 92z', tones.light) +
  oval(240, 258, 90, 12, tones.dark) +
  oval(240, 266, 34, 20, '#FFF3CF');

const rug: Drawing = (tones) =>
  shape('M96 250h288l52 140H44z', tones.main) +
  shape('M118 266h244l38 108H80z', tones.light) +
  shape('M150 286h180l24 68H126z', tones.main) +
  shape('M190 302h100l12 36H178z', '#FFFFFF') +
  [60, 110, 160, 210, 260, 310, 360, 410].map((x) => line(`M${x} 392v10`, tones.dark, 4)).join('');

const curtain: Drawing = (tones) =>
  box(134, 96, 212, 240, 4, '#DCEBF5') +
  line('M240 96v240M134 216h212', '#FFFFFF', 8) +
  box(64, 66, 352, 10, 5, tones.woodDark) +
  [0, 1, 2, 3]
    .map(
      (fold) =>
        box(80 + fold * 24, 74, 24, 318, 8, fold % 2 ? tones.main : tones.dark) +
        box(304 + fold * 24, 74, 24, 318, 8, fold % 2 ? tones.dark : tones.main),
    )
    .join('');

const mirror: Drawing = (tones) =>
  box(152, 62, 176, 332, 88, tones.wood) +
  box(164, 74, 152, 308, 76, '#DCEBF5') +
  shape('M186 300l88-190c14 10 24 24 28 40l-86 186z', '#FFFFFF');

const clock: Drawing = (tones) =>
  oval(240, 230, 130, 130, tones.main) +
  oval(240, 230, 110, 110, '#FFFFFF') +
  line('M240 138v12M240 310v12M148 230h12M320 230h12', tones.dark, 7) +
  line('M240 230V164M240 230l46 26', '#193E6D', 9) +
  oval(240, 230, 9, 9, '#dd4a35');

const pot: Drawing = (tones) =>
  line('M120 286H96M360 286h24', '#4A5462', 16) +
  shape('M120 250h240v86a44 44 0 0 1-44 44H164a44 44 0 0 1-44-44z', tones.main) +
  shape('M136 250h28v108a28 28 0 0 1-28-28z', tones.light) +
  box(108, 234, 264, 22, 11, tones.dark) +
  shape('M132 232c12-38 56-56 108-56s96 18 108 56z', '#DCE3EA') +
  box(222, 152, 36, 26, 10, '#4A5462');

const pan: Drawing = (tones) =>
  box(318, 300, 146, 20, 10, tones.wood) +
  shape('M56 282h276l-26 68a30 30 0 0 1-28 20H110a30 30 0 0 1-28-20z', tones.main) +
  oval(194, 282, 138, 22, tones.dark) +
  oval(194, 284, 116, 15, '#4A5462') +
  oval(180, 280, 48, 9, '#FFFFFF') +
  oval(184, 277, 16, 6, '#f4b930');

const plates: Drawing = (tones) =>
  oval(200, 250, 132, 132, tones.main) +
  oval(200, 250, 108, 108, '#FFFFFF') +
  oval(200, 250, 84, 84, tones.light) +
  box(352, 286, 92, 100, 20, tones.main) +
  box(364, 286, 14, 100, 6, tones.light) +
  line('M442 312c26-4 26 44 0 42', tones.main, 10);

const glasses: Drawing = (tones) =>
  [96, 200, 304]
    .map(
      (x) =>
        shape(`M${x} 230h84l-10 152a10 10 0 0 1-10 8h-44a10 10 0 0 1-10-8z`, '#E4F0F7') +
        shape(`M${x + 5} 296h74l-6 82h-62z`, tones.main) +
        line(`M${x + 16} 246l6 110`, '#FFFFFF', 6),
    )
    .join('');

const storageBox: Drawing = (tones) =>
  shape('M96 234h288l-18 150a14 14 0 0 1-14 12H128a14 14 0 0 1-14-12z', tones.main) +
  box(80, 204, 320, 40, 14, tones.dark) +
  box(196, 284, 88, 26, 13, tones.light) +
  box(206, 292, 68, 10, 5, tones.dark);

const basket: Drawing = (tones) =>
  line('M176 226c0-70 128-70 128 0', tones.woodDark, 12) +
  shape('M112 224h256l-26 160a16 16 0 0 1-16 12H154a16 16 0 0 1-16-12z', tones.wood) +
  [250, 282, 314, 346]
    .map((y, row) => line(`M${122 + row * 5} ${y}h${236 - row * 10}`, tones.woodDark, 5))
    .join('') +
  box(104, 212, 272, 24, 12, tones.main);

const plant: Drawing = (tones) =>
  shape('M240 300c-90-20-120-90-112-150 62 10 106 60 112 150z', '#6FA287') +
  shape('M240 300c90-20 120-90 112-150-62 10-106 60-112 150z', '#8dbba3') +
  shape('M240 304c-34-70-30-160 0-216 30 56 34 146 0 216z', '#7FB095') +
  line('M240 300V150', '#5E8E74', 5) +
  shape('M168 296h144l-16 92a12 12 0 0 1-12 10h-88a12 12 0 0 1-12-10z', tones.main) +
  box(158, 282, 164, 26, 10, tones.dark);

const towels: Drawing = (tones) =>
  [
    { y: 346, fill: tones.dark },
    { y: 294, fill: tones.main },
    { y: 242, fill: tones.light },
  ]
    .map(
      ({ y, fill }) =>
        box(110, y, 260, 50, 22, fill) +
        line(`M140 ${y + 34}h200`, '#FFFFFF', 4) +
        oval(352, y + 25, 9, 16, tones.dark),
    )
    .join('');

const pillow: Drawing = (tones) =>
  shape(
    'M112 196c40 14 216 14 256 0 16 40 16 140 0 180-40-14-216-14-256 0-16-40-16-140 0-180z',
    tones.main,
  ) +
  shape(
    'M148 224c40 8 144 8 184 0 8 30 8 94 0 124-40-8-144-8-184 0-8-30-8-94 0-124z',
    tones.light,
  ) +
  line('M200 286h80M240 250v72', tones.main, 6);

const blanket: Drawing = (tones) =>
  box(96, 262, 288, 132, 26, tones.main) +
  box(96, 262, 288, 46, 22, tones.light) +
  line('M120 336h240M120 364h240', tones.dark, 5) +
  shape('M250 262h88v96l-44-20-44 20z', tones.dark);

const fan: Drawing = (tones) =>
  box(232, 270, 16, 116, 4, '#4A5462') +
  oval(240, 392, 70, 12, tones.dark) +
  oval(240, 176, 116, 116, tones.main) +
  oval(240, 176, 100, 100, '#F3F7FA') +
  [0, 120, 240]
    .map(
      (turn) =>
        `<g transform="rotate(${turn} 240 176)">${shape('M240 176c-40-30-34-80 4-88 34 20 30 60-4 88z', tones.light)}</g>`,
    )
    .join('') +
  oval(240, 176, 18, 18, tones.dark);

const blender: Drawing = (tones) =>
  shape('M176 92h128l-14 178H190z', '#E4F0F7') +
  shape('M182 170h116l-8 100H190z', '#F6B7A6') +
  box(170, 74, 140, 24, 10, tones.dark) +
  shape('M184 270h112l24 118a10 10 0 0 1-10 10H170a10 10 0 0 1-10-10z', tones.main) +
  oval(240, 340, 20, 20, tones.light) +
  line('M240 340v-13', tones.dark, 5);

const vacuum: Drawing = (tones) =>
  line('M196 110l80 210', '#4A5462', 14) +
  line('M176 96l34 40', tones.dark, 18) +
  box(214, 180, 64, 110, 26, tones.main) +
  box(228, 196, 20, 60, 10, tones.light) +
  shape('M232 352h136a20 20 0 0 1 20 20v26H212v-26a20 20 0 0 1 20-20z', tones.main) +
  line('M276 320l22 34', '#4A5462', 14);

const rack: Drawing = (tones) =>
  line('M150 90v306M330 90v306M150 110h180', tones.dark, 12) +
  ['#dd4a35', tones.main, '#f4b930', '#8dbba3']
    .map((fill, index) => {
      const x = 172 + index * 38;
      return line(`M${x + 12} 112v16`, '#4A5462', 4) + shape(`M${x - 4} 128h32l8 118h-48z`, fill);
    })
    .join('') +
  box(130, 352, 220, 14, 6, tones.dark) +
  box(176, 326, 46, 26, 8, '#4A5462') +
  box(252, 326, 46, 26, 8, '#4A5462');

const toy: Drawing = (tones) =>
  oval(176, 128, 34, 34, tones.dark) +
  oval(304, 128, 34, 34, tones.dark) +
  oval(240, 170, 86, 78, tones.main) +
  oval(240, 318, 96, 84, tones.main) +
  oval(240, 326, 60, 56, tones.light) +
  oval(140, 300, 26, 44, tones.dark) +
  oval(340, 300, 26, 44, tones.dark) +
  oval(240, 196, 36, 28, '#F4F1EA') +
  oval(240, 186, 12, 9, '#2F3540') +
  oval(208, 156, 8, 9, '#2F3540') +
  oval(272, 156, 8, 9, '#2F3540');

const blocks: Drawing = (tones) =>
  box(92, 308, 92, 92, 12, '#dd4a35') +
  box(194, 308, 92, 92, 12, '#f4b930') +
  box(296, 308, 92, 92, 12, tones.main) +
  box(144, 206, 92, 92, 12, '#8dbba3') +
  box(246, 206, 92, 92, 12, '#008ED1') +
  shape('M240 110l58 86H182z', '#193E6D');

const drill: Drawing = (tones) =>
  box(60, 178, 72, 12, 4, '#7B8794') +
  box(124, 160, 40, 48, 8, '#4A5462') +
  box(156, 140, 206, 88, 24, tones.main) +
  box(176, 152, 120, 18, 9, tones.light) +
  shape('M272 220h74l18 116h-74z', tones.dark) +
  box(262, 330, 128, 56, 14, '#2F3540') +
  line('M272 246l-18 22', '#2F3540', 12);

const toolbox: Drawing = (tones) =>
  line('M186 214v-34a16 16 0 0 1 16-16h76a16 16 0 0 1 16 16v34', '#4A5462', 16) +
  box(80, 208, 320, 182, 18, tones.main) +
  box(80, 208, 320, 56, 18, tones.dark) +
  [140, 306].map((x) => box(x, 244, 34, 44, 8, '#F4F1EA')).join('') +
  box(196, 316, 88, 34, 8, tones.light);

const trash: Drawing = (tones) =>
  shape('M140 170h200l-16 210a18 18 0 0 1-18 18H174a18 18 0 0 1-18-18z', tones.main) +
  box(122, 138, 236, 38, 16, tones.dark) +
  box(206, 116, 68, 28, 12, tones.dark) +
  line('M204 210l8 140M276 210l-8 140', tones.light, 8);

const frame: Drawing = (tones) =>
  box(110, 86, 260, 300, 8, tones.wood) +
  box(128, 104, 224, 264, 4, '#FFFFFF') +
  box(152, 128, 176, 216, 2, tones.light) +
  oval(284, 178, 26, 26, '#f4b930') +
  shape('M152 344v-70l54-56 50 54 30-28 42 46v54z', tones.dark);

/** What the shop sells, by the name that its pictures' paths use. */
export const furniture: Record<string, Drawing> = {
  'sofa-3': sofa(36, 408, 3),
  'sofa-2': sofa(84, 312, 2),
  armchair: sofa(142, 196, 1),
  'dining-chair': chair,
  'office-chair': officeChair,
  stool,
  'dining-table': table(222),
  'coffee-table': coffeeTable,
  desk,
  bed,
  mattress,
  wardrobe,
  shelf,
  'tv-cabinet': cabinet,
  drawers,
  'floor-lamp': floorLamp,
  pendant,
  rug,
  curtain,
  mirror,
  clock,
  pot,
  pan,
  plates,
  glasses,
  'storage-box': storageBox,
  basket,
  plant,
  towels,
  pillow,
  blanket,
  fan,
  blender,
  vacuum,
  rack,
  toy,
  blocks,
  drill,
  toolbox,
  trash,
  frame,
};
