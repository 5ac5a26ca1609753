import { draw } from './furniture';
import { standing } from './rooms';
import { box, line, oval, shade } from './shapes';

export interface Thing {
  /** The kind, colour and design, as in the paths of product pictures. */
  kind: string;
  color: string;
  design: string;
  /** The middle of its foot, and its size relative to a picture of the product alone. */
  x: number;
  foot: number;
  scale: number;
}

interface Look {
  wall: string;
  background: string;
  /** From the back to the front. */
  things: Thing[];
}

export const LOOK = { width: 640, height: 480 };

const thing = (picture: string, x: number, foot: number, scale: number): Thing => {
  const [kind = '', color = '', design = ''] = picture.split(/[/-](?=[0-9a-f]{6}|[abc]$)/);
  return { kind, color, design, x, foot, scale };
};

/** How high the middle of a thing is above its foot, in a picture of the product alone. */
const middles: Record<string, number> = {
  'floor-lamp': 250,
  frame: 180,
  'sofa-3': 120,
  plant: 170,
  'coffee-table': 90,
  wardrobe: 180,
  bed: 110,
  pendant: 200,
  'dining-chair': 150,
  'dining-table': 120,
  shelf: 190,
  clock: 200,
  desk: 130,
  'office-chair': 160,
  drawers: 125,
  pot: 90,
  blender: 170,
  plates: 90,
  'storage-box': 100,
  basket: 100,
};

export const middleOf = ({ kind, foot, scale }: Thing): number =>
  foot - (middles[kind] ?? 0) * scale;

/** Furnished rooms, by the name that their paths use. */
export const looks: Record<string, Look> = {
  'ruang-tamu': {
    wall: '#E8EFF7',
    background: '#DFC7A6',
    things: [
      thing('floor-lamp/f0b93b-a', 92, 388, 0.84),
      thing('frame/3f6fa5-a', 330, 226, 0.42),
      thing('sofa-3/3f6fa5-b', 330, 400, 0.92),
      thing('plant/d2533f-b', 556, 396, 0.56),
      thing('coffee-table/c99a68-a', 300, 458, 0.62),
    ],
  },
  'kamar-tidur': {
    wall: '#F3E9E4',
    background: '#D9C3A8',
    things: [
      thing('wardrobe/c99a68-a', 104, 388, 0.66),
      thing('frame/7fa68f-b', 356, 190, 0.36),
      thing('bed/3f6fa5-b', 356, 412, 0.8),
      thing('floor-lamp/f0b93b-a', 576, 396, 0.7),
    ],
  },
  'ruang-makan': {
    wall: '#E6EFE9',
    background: '#D5B48C',
    things: [
      thing('pendant/f0b93b-c', 320, 226, 0.56),
      thing('dining-chair/d2533f-b', 140, 416, 0.78),
      thing('dining-chair/d2533f-b', 500, 416, 0.78),
      thing('dining-table/c99a68-a', 320, 424, 0.86),
      thing('plant/f1ede4-a', 582, 396, 0.46),
    ],
  },
  'ruang-kerja': {
    wall: '#EEF1E4',
    background: '#D9C3A8',
    things: [
      thing('shelf/c99a68-a', 112, 394, 0.86),
      thing('clock/d2533f-a', 344, 204, 0.4),
      thing('desk/f1ede4-c', 392, 406, 0.86),
      thing('office-chair/3f6fa5-c', 314, 452, 0.74),
      thing('plant/3f6fa5-a', 580, 398, 0.5),
    ],
  },
  dapur: {
    wall: '#F9E8E3',
    background: '#DFC7A6',
    things: [
      thing('pendant/3f6fa5-a', 320, 174, 0.43),
      thing('drawers/f1ede4-a', 196, 400, 0.86),
      thing('drawers/f1ede4-a', 444, 400, 0.86),
      thing('pot/d2533f-a', 140, 196, 0.3),
      thing('blender/d2533f-b', 236, 196, 0.32),
      thing('plates/3f6fa5-b', 440, 196, 0.28),
    ],
  },
  penyimpanan: {
    wall: '#E8EFF7',
    background: '#DFC7A6',
    things: [
      thing('shelf/c99a68-a', 150, 392, 0.9),
      thing('drawers/f1ede4-a', 400, 396, 0.76),
      thing('storage-box/3f6fa5-a', 300, 452, 0.42),
      thing('basket/e3d3b8-a', 560, 440, 0.46),
    ],
  },
};

/** A room with several things, each drawn as the picture of its product. */
export function drawLook({ wall, background, things }: Look): string {
  const { width, height } = LOOK;
  return (
    box(0, 0, width, height, 0, wall) +
    box(0, 366, width, height - 366, 0, background) +
    line(`M0 364h${width}`, '#FFFFFF', 9) +
    oval(width / 2, 430, 240, 30, shade(background, 0.4)) +
    things
      .map(({ kind, color, design, x, foot, scale }) =>
        standing(x, foot, scale, draw(kind, `#${color}`, 'abc'.indexOf(design))),
      )
      .join('')
  );
}
