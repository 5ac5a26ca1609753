import { draw } from './furniture';
import { at, box, line, oval, shade } from './shapes';

/**
 * Places a drawing so that the middle of its foot, at 240, 400 in the drawing, is at `x`, `foot`.
 */
export const standing = (x: number, foot: number, scale: number, content: string) =>
  at(x - 240 * scale, foot - 400 * scale, scale, content);

/** A floor in front of a wall, and what stands and hangs there. */
const floorRoom = (wall: string, floor: string, decor: string) =>
  box(0, 0, 480, 480, 0, wall) +
  box(0, 366, 480, 114, 0, floor) +
  line('M0 364h480', '#FFFFFF', 9) +
  line('M0 410h180M230 410h250M0 448h320M370 448h110', shade(floor, -0.06), 3) +
  decor;

/** A worktop in front of a tiled wall, for small things. */
const worktopRoom = (wall: string, front: string, decor: string) =>
  box(0, 0, 480, 480, 0, wall) +
  [60, 120, 180, 240, 300].map((y) => line(`M0 ${y}h480`, shade(wall, 0.45), 3)).join('') +
  [80, 160, 240, 320, 400].map((x) => line(`M${x} 0v350`, shade(wall, 0.45), 3)).join('') +
  decor +
  box(0, 372, 480, 108, 0, front) +
  box(0, 352, 480, 26, 0, '#C99A68') +
  box(0, 352, 480, 8, 0, '#DDB889') +
  line('M160 388v92M320 388v92', shade(front, -0.1), 4) +
  line('M64 404h32M224 404h32M384 404h32', shade(front, -0.24), 6);

const lampAndPicture =
  standing(52, 408, 0.66, draw('floor-lamp', '#F0B93B')) +
  standing(438, 410, 0.4, draw('plant', '#F1EDE4', 1)) +
  at(268, 22, 0.27, draw('frame', '#7493AA')) +
  at(160, 22, 0.27, draw('frame', '#D2533F', 1));

const tools = [
  { x: 130, color: '#7493AA', head: 13 },
  { x: 170, color: '#D2533F', head: 10 },
  { x: 210, color: '#4A5462', head: 15 },
];

const utensils =
  line('M100 60h150', '#4A5462', 6) +
  tools
    .map(({ x, color, head }) => line(`M${x} 62v56`, color, 6) + oval(x, 128, head, 17, color))
    .join('') +
  standing(424, 354, 0.3, draw('plant', '#D2533F', 2));

type Room = (wall: string) => string;

const rooms = {
  living: (wall) => floorRoom(wall, '#DFC7A6', lampAndPicture),
  bedroom: (wall) =>
    floorRoom(
      wall,
      '#D9C3A8',
      at(186, 26, 0.225, draw('frame', '#7FA68F', 2)) +
        standing(446, 408, 0.42, draw('plant', '#D2533F')) +
        oval(240, 432, 220, 28, '#EFE6D8'),
    ),
  dining: (wall) =>
    floorRoom(
      wall,
      '#D5B48C',
      at(150, 0, 0.375, draw('pendant', '#193E6D')) +
        standing(440, 408, 0.5, draw('plant', '#F1EDE4')) +
        oval(240, 428, 216, 24, '#E6CDAC'),
    ),
  work: (wall) =>
    floorRoom(
      wall,
      '#D9C3A8',
      box(44, 128, 150, 9, 3, '#C99A68') +
        ['#193E6D', '#D2533F', '#F0B93B', '#7FA68F']
          .map((fill, index) => box(58 + index * 16, 86, 13, 42, 2, fill))
          .join('') +
        standing(162, 128, 0.17, draw('plant', '#F1EDE4', 1)) +
        at(300, 34, 0.26, draw('clock', '#193E6D')) +
        standing(438, 408, 0.4, draw('plant', '#F1EDE4', 2)),
    ),
  home: (wall) =>
    floorRoom(
      wall,
      '#DFC7A6',
      at(60, 30, 0.3, draw('frame', '#7493AA')) +
        standing(388, 384, 0.66, draw('drawers', '#C99A68')) +
        standing(56, 402, 0.5, draw('plant', '#F1EDE4', 1)),
    ),
  window: (wall) =>
    floorRoom(
      wall,
      '#DFC7A6',
      standing(34, 412, 0.5, draw('plant', '#D2533F', 2)) +
        standing(448, 412, 0.5, draw('plant', '#F1EDE4', 1)),
    ),
  /** Above a chest, for what hangs on the wall. */
  wall: (wall) =>
    floorRoom(
      wall,
      '#DFC7A6',
      standing(240, 424, 0.62, draw('drawers', '#C99A68', 1)) +
        standing(440, 414, 0.46, draw('plant', '#F1EDE4')),
    ),
  ceiling: (wall) =>
    floorRoom(
      wall,
      '#D5B48C',
      standing(240, 440, 0.8, draw('dining-table', '#C99A68')) +
        standing(56, 438, 0.66, draw('dining-chair', '#7493AA')) +
        standing(424, 438, 0.66, draw('dining-chair', '#7493AA')),
    ),
  kids: (wall) =>
    floorRoom(
      wall,
      '#E2CFB6',
      ['#dd4a35', '#f4b930', '#8dbba3', '#008ED1', '#dd4a35', '#f4b930', '#8dbba3']
        .map((fill, index) => `<path d="M${28 + index * 62} 52h46l-23 44z" fill="${fill}"/>`)
        .join('') +
        line('M10 52h460', '#FFFFFF', 5) +
        standing(92, 392, 0.56, draw('shelf', '#F1EDE4', 1)) +
        oval(260, 432, 190, 30, '#F6EFE3'),
    ),
  kitchen: (wall) => worktopRoom(wall, '#F4F1EA', utensils),
  bathroom: (wall) =>
    worktopRoom(
      wall,
      '#F4F1EA',
      at(284, 10, 0.5, draw('mirror', '#C99A68', 2)) +
        standing(70, 354, 0.4, draw('plant', '#F1EDE4', 1)),
    ),
  workshop: (wall) =>
    worktopRoom(
      wall,
      '#7493AA',
      line('M60 70v70M60 70h26M124 66v74', '#4A5462', 10) +
        line('M350 60l60 60M410 60l-60 60', '#7B8794', 9) +
        box(196, 64, 90, 60, 8, '#F4F1EA') +
        line('M212 84h58M212 104h36', '#A9B1BC', 5),
    ),
} satisfies Record<string, Room>;

/** The room of each thing, its size there, and the position of its foot. */
const homes: Record<string, [room: keyof typeof rooms, scale: number, foot?: number, x?: number]> =
  {
    'sofa-3': ['living', 0.84],
    'sofa-2': ['living', 0.84],
    armchair: ['living', 0.84],
    'coffee-table': ['living', 0.7],
    'tv-cabinet': ['living', 0.8],
    shelf: ['living', 0.86],
    rug: ['living', 0.9, 462],
    curtain: ['window', 0.94, 418],
    bed: ['bedroom', 0.86],
    mattress: ['bedroom', 0.82],
    wardrobe: ['bedroom', 0.88],
    drawers: ['bedroom', 0.72],
    mirror: ['living', 0.8],
    pillow: ['bathroom', 0.58, 356],
    blanket: ['bathroom', 0.7, 356],
    towels: ['bathroom', 0.7, 356],
    'dining-table': ['dining', 0.84],
    'dining-chair': ['dining', 0.78],
    stool: ['dining', 0.78],
    desk: ['work', 0.82],
    'office-chair': ['work', 0.84],
    'floor-lamp': ['home', 0.84, 436, 232],
    plant: ['home', 0.64, 436, 210],
    fan: ['home', 0.76, 436, 226],
    vacuum: ['home', 0.76, 436, 200],
    'storage-box': ['home', 0.6, 438, 190],
    basket: ['home', 0.6, 438, 190],
    trash: ['home', 0.56, 438, 200],
    rack: ['bedroom', 0.86],
    clock: ['wall', 0.54, 252],
    frame: ['wall', 0.56, 240],
    pendant: ['ceiling', 0.62, 248],
    toy: ['kids', 0.62, 440, 270],
    blocks: ['kids', 0.62, 440, 276],
    drill: ['workshop', 0.66, 356],
    toolbox: ['workshop', 0.72, 356],
    pot: ['kitchen', 0.68, 356],
    pan: ['kitchen', 0.68, 356, 220],
    plates: ['kitchen', 0.6, 356],
    glasses: ['kitchen', 0.52, 356],
    blender: ['kitchen', 0.66, 356, 250],
  };

const walls: Record<keyof typeof rooms, string> = {
  living: '#EFE8DC',
  bedroom: '#DFE8F1',
  dining: '#F3E8DA',
  work: '#E0EAE4',
  home: '#E8EFF7',
  window: '#EFE8DC',
  wall: '#EFE8DC',
  ceiling: '#E8EFF7',
  kids: '#FBF0D3',
  kitchen: '#DDE9F1',
  bathroom: '#DCEAE3',
  workshop: '#E8E1D5',
};

/** A thing in the room where it is used. A pale thing gets a darker wall behind it. */
export function inRoom(kind: string, color: string, design: number, isPale: boolean): string {
  const [room, scale, foot = 434, x = 240] = homes[kind] ?? ['home', 0.7];
  const wall = isPale ? '#BFD0DF' : walls[room];
  const shadow = foot > 400 ? oval(x, foot, 190 * scale, 9, '#C4AB8A') : '';
  return rooms[room](wall) + shadow + standing(x, foot, scale, draw(kind, color, design));
}
