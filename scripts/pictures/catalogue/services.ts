import { at, box, line, oval, shade, shape } from '../../../backend/pictures/shapes';
import { disc, type Pictures, wide } from '../frames';
import { icon } from '../icons';
import { blue, faint, green, navy, red, sky, white, yellow } from '../palette';
import { room } from '../things';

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

/** A cleaned thing beside the machine that cleans it. */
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

export const services: Pictures = {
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
