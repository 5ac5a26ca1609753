import { at, box, line, oval, shade, shape, words } from '../../backend/pictures/shapes';
import { disc, type Pictures, wide } from './frames';
import { icon } from './icons';
import { blue, faint, green, ground, navy, red, sky, white, yellow } from './palette';
import { room, standing, thing } from './things';

/** One thing on a category's tile; the screen gives the tile its colour. */
const tile = (content: string) => wide(120, 120, content, 126);
const furniture = (kind: string, scale: number, floor = 112, color = white) =>
  tile(standing(kind, color, 60, floor, scale));
const drawn = (name: string) => tile(at(12, 12, 4, icon(name)));

const categories: Pictures = {
  furnitur: furniture('sofa-2', 0.36, 100),
  dekorasi: furniture('plant', 0.32),
  'perlengkapan-dapur': furniture('pot', 0.36, 104),
  'kamar-mandi-dan-kebersihan': furniture('towels', 0.42, 106),
  'tempat-penyimpanan': furniture('drawers', 0.33, 110),
  'matrass-dan-linen': furniture('bed', 0.29, 98),
  elektronik: furniture('fan', 0.29),
  commercial: furniture('office-chair', 0.32),
  wearable: drawn('watch'),
  service: drawn('tools'),
  'category-cnc': furniture('vacuum', 0.29, 110),
  'category-QPM': furniture('wardrobe', 0.32, 112),
  'domvela-electronic': furniture('blender', 0.3, 110),
  'voucher-deals': drawn('ticket'),
  'klom-logo': tile(
    words(60, 72, 'KLOM', { size: 34, fill: white, weight: 800, anchor: 'middle' }),
  ),
};

/** A mattress from above with its size in centimetres, 150 to 200. */
const bedSize = (width: number, cover: string) => {
  const w = width * 0.56;
  const x = 75 - w / 2;
  const pillows = width > 130 ? 2 : 1;
  const pillow = (w - 8 - pillows * 4) / pillows;
  return wide(
    150,
    200,
    box(0, 0, 150, 200, 12, ground) +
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

/** Rows of the same, as many as fit into the height. */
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

/** A mattress cut open, 200 to 200. */
const inside = (...layers: Layer[]) => {
  const height = 78 / layers.length;
  return wide(
    200,
    200,
    box(0, 0, 200, 200, 12, ground) +
      oval(100, 160, 84, 6, shade(ground, -0.1)) +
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
    box(0, 0, 200, 200, 12, ground) +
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
    box(0, 0, 150, 200, 12, ground) +
      oval(75, 152, 62, 5, shade(ground, -0.1)) +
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

const mattresses: Pictures = {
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

const shine = (...spots: [x: number, y: number, size: number][]) =>
  spots
    .map(([x, y, size]) =>
      at(
        x,
        y,
        size / 24,
        shape('M12 0c1 8 4 11 12 12-8 1-11 4-12 12-1-8-4-11-12-12 8-1 11-4 12-12z', yellow),
      ),
    )
    .join('');

/** A cleaned thing beside the machine that cleans it, 320 to 120. */
const cleaned = (wall: string, ...items: [string, string, number, number][]) =>
  wide(
    640,
    240,
    room(640, 240, wall, ...items) + shine([90, 40, 34], [300, 24, 26], [420, 60, 38]),
    960,
  );

const cooler =
  box(150, 40, 240, 76, 16, white) +
  box(170, 90, 200, 12, 6, faint) +
  oval(360, 62, 6, 6, green) +
  line('M200 134q-14 18 0 34M270 134v38M340 134q14 18 0 34', sky, 7);

const services: Pictures = {
  matras: disc('bed', sky, 165),
  sofa_fabric: disc('sofa', green, 165),
  sofa_leather: disc('sofa', '#A87B4C', 165),
  carpet: disc('carpet', red, 165),
  disinfectant: disc('spray', navy, 165),
  AC: disc('cooler', blue, 165),
  matras_detail: cleaned('#E3EFF8', ['mattress', sky, 240, 0.62], ['vacuum', red, 520, 0.56]),
  sofa_fabric_detail: cleaned('#E6F0EA', ['sofa-3', green, 240, 0.6], ['vacuum', red, 540, 0.56]),
  sofa_leather_detail: cleaned(
    '#F4EBDD',
    ['sofa-3', '#A8663C', 240, 0.6],
    ['vacuum', sky, 540, 0.56],
  ),
  carpet_detail: cleaned('#F8E9E5', ['rug', red, 250, 0.66], ['vacuum', blue, 520, 0.56]),
  disinfectant_detail: wide(
    640,
    240,
    room(640, 240, '#E8EFF7', ['armchair', yellow, 180, 0.56], ['plant', green, 60, 0.4]) +
      at(420, 50, 6, icon('spray', sky)) +
      shine([300, 40, 30], [340, 120, 22]),
    960,
  ),
  AC_detail: wide(
    640,
    240,
    room(640, 240, '#DDEAF4', ['armchair', yellow, 520, 0.46]) + at(0, -10, 1, cooler),
    960,
  ),
  'clean-and-care': wide(
    1000,
    400,
    room(
      1000,
      400,
      '#DDEEF9',
      ['sofa-3', sky, 360, 0.9],
      ['vacuum', red, 720, 0.86],
      ['plant', green, 900, 0.6],
    ) + shine([120, 60, 56], [330, 40, 40], [600, 70, 64]),
  ),
  'custom-furniture': wide(
    1000,
    400,
    room(
      1000,
      400,
      '#FBEFD6',
      ['wardrobe', green, 200, 0.86],
      ['desk', yellow, 510, 0.8],
      ['shelf', sky, 820, 0.86],
    ),
  ),
  pravo: wide(
    1000,
    400,
    box(0, 0, 1000, 400, 0, '#F8E4E0') +
      [red, blue, yellow]
        .map((fill, n) =>
          at(
            150 + n * 250,
            n === 1 ? 60 : 90,
            1,
            line('M60 100V66a40 40 0 0 1 80 0v34', shade(fill, -0.2), 12) +
              shape('M14 96h172l14 170a14 14 0 0 1-14 14H14a14 14 0 0 1-14-14z', fill) +
              box(76, 130, 48, 20, 10, shade(fill, 0.5)),
          ),
        )
        .join('') +
      oval(500, 384, 360, 8, '#E9CBC5'),
  ),
  toxic_free: disc('drop', green, 165),
  bacteria_protection: disc('shield', sky, 165),
  'eco-friendly': disc('leaf', shade(green, -0.15), 165),
  europe_standard: disc('award', yellow, 165),
  warranty: disc('check', blue, 165),
};

type Interior = [wall: string, ...items: [string, string, number, number][]];

/** Rooms of the custom furniture, 350 wide and 180 high. */
const interiors: Record<string, Interior> = {
  multifunction: ['#E6F0EA', ['desk', yellow, 100, 0.36], ['shelf', green, 250, 0.4]],
  kitchen: [
    '#FBEFD6',
    ['drawers', sky, 86, 0.36],
    ['drawers', sky, 176, 0.36],
    ['dining-chair', red, 292, 0.36],
  ],
  wardrobe: ['#E8EFF7', ['wardrobe', sky, 120, 0.4], ['wardrobe', sky, 232, 0.4]],
  vanity: ['#F8E9E5', ['drawers', white, 175, 0.44], ['stool', red, 274, 0.36]],
  wallboard: ['#EADCC8', ['armchair', blue, 110, 0.4], ['plant', green, 30, 0.3]],
  cabinet: ['#DDEAF4', ['tv-cabinet', yellow, 175, 0.42], ['plant', green, 310, 0.34]],
};

const door = (x: number, y: number, h: number) =>
  box(x, y, h * 0.5, h, 4, '#A87B4C') +
  box(x + 6, y + 6, h * 0.5 - 12, h - 6, 3, '#C99A68') +
  oval(x + h * 0.5 - 14, y + h * 0.52, 3.5, 3.5, yellow);

const details: Record<string, string> = {
  vanity: at(138, 6, 0.16, thing('mirror', white)),
  wallboard: door(230, 36, 124),
  kitchen: box(36, 22, 190, 34, 5, '#5FA9D2') + line('M99 24v30M163 24v30', white, 3),
};

const interior = (name: string) => {
  const [wall, ...items] = interiors[name] ?? [ground];
  return room(350, 180, wall, ...items) + (details[name] ?? '');
};

/** A tall tile of the custom furniture, 2 to 3. */
const tall = (wall: string, ...items: [string, string, number, number][]) =>
  wide(240, 360, room(240, 360, wall, ...items), 360);

const customFurniture: Pictures = {
  banner: wide(
    1125,
    510,
    room(1125, 510, '#FBEFD6', ['wardrobe', green, 200, 0.8], ['shelf', sky, 930, 0.8]) +
      words(562, 92, 'Domvela Custom Furniture', {
        size: 50,
        fill: blue,
        weight: 800,
        anchor: 'middle',
      }),
  ),
  home: tall('#E8EFF7', ['armchair', yellow, 120, 0.74]),
  wardrobe: tall('#E6F0EA', ['wardrobe', green, 120, 0.72]),
  bedroom: tall('#F4EBDD', ['bed', sky, 120, 0.54]),
  vanity: tall('#F8E9E5', ['drawers', white, 120, 0.7]),
  kitchen: tall('#FBEFD6', ['drawers', sky, 120, 0.78]),
  multifunction: tall('#DDEAF4', ['shelf', yellow, 120, 0.78]),
  wallboard: wide(240, 360, room(240, 360, '#EADCC8') + door(56, 74, 248), 360),
};

const inFolder = (folder: string, pictures: Pictures) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`${folder}/${name}.webp`, picture]),
  );

/** Categories, the mattress guide, services and custom furniture. */
export const catalogue: Pictures = {
  ...inFolder('domvela', categories),
  ...inFolder('category-variants', mattresses),
  ...inFolder('domvela/categoryService', services),
  ...inFolder(
    'domvela/categoryService',
    Object.fromEntries(
      Object.keys(interiors).map((name) => [name, wide(350, 180, interior(name), 875)]),
    ),
  ),
  ...inFolder('QPM', customFurniture),
};
