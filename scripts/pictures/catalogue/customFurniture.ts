import { at, box, line, oval, words } from '../../../backend/pictures/shapes';
import { type Pictures, wide } from '../frames';
import { background, blue, green, red, sky, white, yellow } from '../palette';
import { room, thing } from '../things';

type Interior = [wall: string, ...items: [string, string, number, number][]];

/** Rooms of the custom furniture, 350 wide and 180 high. */
export const interiors: Record<string, Interior> = {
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

export const interior = (name: string) => {
  const [wall, ...items] = interiors[name] ?? [background];
  return room(350, 180, wall, ...items) + (details[name] ?? '');
};

/** A tall tile of the custom furniture. */
const tall = (wall: string, ...items: [string, string, number, number][]) =>
  wide(240, 360, room(240, 360, wall, ...items), 360);

export const customFurniture: Pictures = {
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
