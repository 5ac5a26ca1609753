import { draw } from './furniture';
import { inRoom } from './rooms';
import { at, box, brightness, fittingSize, line, oval, shade, shape, words } from './shapes';

const isPale = (color: string) => brightness(color) > 200;

/** A light background on which a thing of this colour is easy to see. */
const backgroundFor = (color: string) => (isPale(color) ? '#D3DFEA' : shade(color, 0.84));

/** One thing on a lightly tinted background, from the front. */
export const onBackground = (kind: string, color: string, design: number) =>
  box(0, 0, 480, 480, 0, backgroundFor(color)) +
  oval(240, 402, 190, 13, shade(backgroundFor(color), -0.08)) +
  draw(kind, color, design);

/** The same thing at home. */
export const atHome = (kind: string, color: string, design: number) =>
  inRoom(kind, color, design, isPale(color));

/** The detail that the close-up shows: its middle, and how many times it is enlarged. */
const details: Record<string, [x: number, y: number, scale?: number]> = {
  'sofa-3': [130, 280],
  'sofa-2': [170, 280],
  'dining-table': [190, 220],
  desk: [300, 260],
  bed: [150, 250],
  mattress: [140, 310],
  pillow: [240, 270, 1.35],
  blanket: [250, 320, 1.6],
  towels: [250, 310, 1.6],
  'tv-cabinet': [170, 300],
  wardrobe: [210, 220],
  drawers: [240, 250, 1.6],
  shelf: [240, 170],
  'storage-box': [200, 300, 1.6],
  basket: [240, 290, 1.5],
  rack: [230, 170],
  trash: [240, 170],
  'floor-lamp': [240, 140],
  pendant: [240, 200],
  rug: [160, 310],
  curtain: [150, 230],
  mirror: [240, 150],
  clock: [250, 210],
  frame: [240, 230, 1.5],
  plant: [240, 220, 1.7],
  pot: [220, 270, 1.6],
  pan: [200, 310, 1.6],
  plates: [240, 280, 1.4],
  glasses: [200, 290, 1.6],
  blender: [240, 200],
  fan: [240, 180, 1.8],
  vacuum: [240, 170],
  toy: [240, 190],
  blocks: [240, 260, 1.5],
  drill: [240, 230, 1.5],
  toolbox: [240, 290, 1.5],
};

/** The same thing close up. */
export function closeUp(kind: string, color: string, design: number) {
  const [x, y, scale = 2] = details[kind] ?? [240, 290];
  const background = box(0, 0, 480, 480, 0, shade(backgroundFor(color), -0.03));
  return background + at(240 - scale * x, 240 - scale * y, scale, draw(kind, color, design));
}

export const tile = (kind: string, color: string, background: string) =>
  box(0, 0, 480, 480, 0, background) +
  at(48, 40, 0.8, oval(240, 402, 170, 12, shade(background, -0.08)) + draw(kind, color));

/** A logo for a brand, a courier or a payment method: its name on a coloured plate. */
export const badge = (name: string, color: string, height: number) =>
  box(0, 0, 240, height, 24, '#FFFFFF') +
  box(10, 10, 220, height - 20, 18, color) +
  words(120, height / 2 + fittingSize(name, 190, 40) * 0.36, name, {
    size: fittingSize(name, 190, 40),
    fill: '#FFFFFF',
    weight: 800,
    anchor: 'middle',
  });

/** The card of a membership; the first word of its name is the brand. */
export function memberCard(name: string, color: string) {
  const [brand = '', ...otherWords] = name.split(' ');
  return (
    box(0, 0, 480, 480, 0, shade(color, 0.84)) +
    box(56, 122, 368, 236, 28, color) +
    oval(362, 182, 30, 30, '#F4B930') +
    words(92, 202, brand, { size: fittingSize(brand, 210, 52), fill: '#FFFFFF', weight: 800 }) +
    words(92, 316, otherWords.join(' '), { size: 48, fill: '#FFFFFF' })
  );
}

export const deliveryVan =
  box(30, 130, 260, 200, 22, '#193E6D') +
  shape('M306 190h66l78 84v56H306z', '#008ED1') +
  shape('M330 212h32l46 50h-78z', '#DCEBF5') +
  [130, 370].map((x) => oval(x, 336, 42, 42, '#2F3540') + oval(x, 336, 18, 18, '#FFFFFF')).join('');

export const noPicture =
  box(0, 0, 480, 480, 0, '#EAEFF4') +
  shape('M130 330l76-92 52 58 34-38 62 72z', '#C9D5E1') +
  oval(296, 190, 24, 24, '#C9D5E1') +
  line('M112 140h256v210H112z', '#C9D5E1', 10);
