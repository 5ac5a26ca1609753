import { box, line, oval, shape, type Tones } from '../shapes';
import { coal, type Drawing, designs, legs, paper, rotateShape, steel, sun } from './drawing';

/** The places of the cushions of a sofa between its arms. */
const places = (left: number, width: number, seats: number, arm: number) => {
  const room = (width - 2 * arm) / seats;
  return Array.from({ length: seats }, (_, index) => ({ x: left + arm + index * room, room }));
};

const throwPillow = (x: number, fill: string) =>
  rotateShape(-9, x + 26, 272, box(x, 246, 52, 50, 13, fill));

const sofa = (left: number, width: number, seats: number): Drawing => {
  const right = left + width;
  const pillows = (tones: Tones, from = 50) =>
    seats > 1 ? throwPillow(left + from, tones.main === sun ? paper : sun) : '';

  const withArms: Drawing = (tones) =>
    legs(tones, [left + 26, right - 38], 364) +
    box(left + 16, 188, width - 32, 160, 30, tones.dark) +
    places(left, width, seats, 38)
      .map(
        ({ x, room }) =>
          box(x + 2, 206, room - 4, 106, 20, tones.light) +
          box(x + 1, 294, room - 2, 46, 13, tones.main),
      )
      .join('') +
    pillows(tones) +
    box(left + 20, 332, width - 40, 40, 10, tones.dark) +
    box(left, 246, 46, 128, 22, tones.main) +
    box(right - 46, 246, 46, 128, 22, tones.main);

  const onWood: Drawing = (tones) =>
    line(`M${left + 34} 352l-8 44M${right - 34} 352l8 44`, tones.woodDark, 12) +
    places(left, width, seats, 20)
      .map(
        ({ x, room }) =>
          box(x + 2, 196, room - 4, 112, 16, tones.main) +
          box(x + 12, 208, room - 24, 10, 5, tones.light) +
          box(x + 1, 294, room - 2, 46, 12, tones.light),
      )
      .join('') +
    pillows(tones) +
    box(left + 6, 338, width - 12, 16, 7, tones.wood) +
    box(left + 2, 250, 18, 104, 8, tones.wood) +
    box(right - 20, 250, 18, 104, 8, tones.wood);

  const arm = Math.min(62, width * 0.23);
  const rounded: Drawing = (tones) =>
    legs(tones, [left + 40, right - 52], 376) +
    box(left + 8, 180, width - 16, 190, 74, tones.main) +
    places(left, width, seats, arm - 18)
      .map(({ x, room }, index) => {
        const seam = index ? line(`M${x} 206v92`, tones.dark, 4) : '';
        return seam + oval(x + room / 2, 244, 5, 5, tones.dark);
      })
      .join('') +
    pillows(tones, arm + 8) +
    box(left + arm - 26, 296, width - 2 * arm + 52, 56, 26, tones.light) +
    box(left, 250, arm, 126, arm / 2, tones.dark) +
    box(right - arm, 250, arm, 126, arm / 2, tones.dark) +
    box(left + 40, 346, width - 80, 34, 12, tones.dark);

  return designs(withArms, onWood, rounded);
};

const chairLegs = (tones: Tones) =>
  line('M198 300l-4 80M282 300l4 80', tones.woodDark, 10) +
  line('M172 300l-10 96M308 300l10 96', tones.wood, 13);

const seat = (tones: Tones) =>
  box(150, 272, 180, 36, 16, tones.main) + box(164, 278, 152, 9, 4, tones.light);

const chair = designs(
  (tones) =>
    chairLegs(tones) +
    line('M182 226v54M298 226v54', tones.wood, 13) +
    box(158, 116, 164, 126, 32, tones.main) +
    box(174, 132, 132, 94, 22, tones.light) +
    seat(tones),
  (tones) =>
    chairLegs(tones) +
    line('M168 118l6 160M312 118l-6 160', tones.wood, 13) +
    line('M204 140v134M240 140v134M276 140v134', tones.woodDark, 8) +
    box(156, 106, 168, 38, 16, tones.wood) +
    seat(tones),
  (tones) =>
    line('M214 300l-42 96M266 300l42 96', tones.wood, 12) +
    line('M190 352h100', steel, 6) +
    shape(
      'M150 292c-10-40 8-66 14-108 6-44 34-66 76-66s70 22 76 66c6 42 24 68 14 108z',
      tones.main,
    ) +
    shape('M184 270c-6-34 4-60 8-88 4-26 22-40 48-40s44 14 48 40c4 28 14 54 8 88z', tones.light) +
    box(148, 274, 184, 34, 17, tones.dark),
);

const castors =
  line('M240 350l-74 32M240 350l74 32M240 344v40', steel, 10) +
  [166, 240, 314].map((x) => oval(x, 390, 11, 10, coal)).join('');

const officeChair = designs(
  (tones) =>
    box(233, 296, 14, 58, 4, steel) +
    castors +
    box(168, 92, 144, 166, 36, tones.main) +
    box(184, 108, 112, 134, 24, tones.light) +
    [134, 160, 186, 212].map((y) => line(`M200 ${y}h80`, tones.main, 4)).join('') +
    line('M146 214v56M334 214v56', steel, 10) +
    line('M134 212h26M320 212h26', coal, 14) +
    box(148, 264, 184, 38, 19, tones.dark),
  (tones) =>
    box(233, 296, 14, 58, 4, steel) +
    castors +
    box(198, 50, 84, 44, 18, tones.dark) +
    box(162, 84, 156, 180, 30, tones.main) +
    line('M240 100v148', tones.dark, 4) +
    line('M184 132h112M184 176h112M184 220h112', tones.light, 5) +
    box(126, 216, 36, 18, 9, coal) +
    box(318, 216, 36, 18, 9, coal) +
    line('M144 232v44M336 232v44', coal, 10) +
    box(144, 262, 192, 42, 20, tones.dark),
  (tones) =>
    box(233, 290, 14, 64, 4, steel) +
    castors +
    line('M240 214v62', steel, 14) +
    box(176, 134, 128, 96, 40, tones.main) +
    box(192, 150, 96, 40, 20, tones.light) +
    box(156, 262, 168, 36, 18, tones.main) +
    box(170, 268, 140, 9, 4, tones.light),
);

const stool = designs(
  (tones) =>
    line('M188 272l-18 124M292 272l18 124', tones.woodDark, 13) +
    line('M180 342h120', tones.woodDark, 9) +
    box(158, 236, 164, 42, 20, tones.main) +
    box(172, 243, 136, 11, 5, tones.light),
  (tones) =>
    line('M196 178l-26 218M284 178l26 218', steel, 10) +
    line('M180 316h120', steel, 9) +
    box(170, 144, 140, 42, 21, tones.main) +
    box(184, 151, 112, 11, 5, tones.light),
  (tones) =>
    line('M204 210l-22 186M276 210l22 186M190 330h100', tones.wood, 12) +
    box(180, 112, 120, 46, 20, tones.main) +
    line('M194 150v50M286 150v50', tones.wood, 10) +
    box(170, 194, 140, 30, 14, tones.dark),
);

export const seats = {
  'sofa-3': sofa(36, 408, 3),
  'sofa-2': sofa(84, 312, 2),
  armchair: sofa(142, 196, 1),
  'dining-chair': chair,
  'office-chair': officeChair,
  stool,
};
