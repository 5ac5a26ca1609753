import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';

import {
  type Animation,
  circle,
  fill,
  group,
  moving,
  outline,
  rectangle,
  steady,
  still,
  stroke,
  written,
} from './lottie';

const blue = '#193E6D';

const bouncingDots: Animation = {
  width: 500,
  height: 500,
  frames: [0, 50],
  layers: [138, 250, 362.25].map((x, index) => ({
    shapes: [group(circle(65.7), fill(blue))],
    move: {
      position: moving(
        [index * 4, [x, 248]],
        [index * 4 + 9, [x, 188]],
        [index * 4 + 18, [x, 248]],
      ),
    },
  })),
};

/** Dots that move from left to right. The last frame looks like the first, so it can repeat. */
const dotStream = (hex: string): Animation => ({
  width: 300,
  height: 169,
  frames: [30, 48],
  layers: [-18, 0, 18, 36].map((start) => ({
    shapes: [group(circle(65.5), fill(hex))],
    start,
    from: start,
    to: start + 60,
    move: {
      position: {
        a: 1,
        k: [
          { t: start, s: [34, 84], ...steady },
          { t: start + 60, s: [266, 84], ...steady },
        ],
      },
      scale: moving([start, [0, 0]], [start + 30, [100, 100]], [start + 60, [0, 0]]),
    },
  })),
});

const notification: Animation = {
  width: 200,
  height: 200,
  frames: [0, 60],
  layers: [
    {
      shapes: [group(circle(36), fill('#dd4a35'))],
      move: {
        position: still([136, 62]),
        scale: moving([0, [0, 0]], [10, [110, 110]], [16, [100, 100]]),
      },
    },
    {
      shapes: [
        group(
          outline(
            [
              [-52, 40],
              [-40, 20],
              [-40, -10],
              [0, -52],
              [40, -10],
              [40, 20],
              [52, 40],
            ],
            true,
            [
              [0, 0],
              [0, 8],
              [0, 0],
              [-24, 0],
              [0, -24],
              [0, 0],
              [0, 0],
            ],
            [
              [0, 0],
              [0, 0],
              [0, -24],
              [24, 0],
              [0, 0],
              [0, 8],
              [0, 0],
            ],
          ),
          fill(blue),
        ),
        group(circle(24, 0, 48), fill('#f4b930')),
      ],
      move: {
        position: still([100, 96]),
        rotation: moving([0, [0]], [8, [14]], [16, [-12]], [24, [8]], [32, [-4]], [40, [0]]),
      },
    },
  ],
};

const notFound: Animation = {
  width: 300,
  height: 300,
  frames: [0, 90],
  layers: [
    {
      shapes: [
        group(circle(92), stroke(blue, 14)),
        group(
          outline([
            [34, 34],
            [72, 72],
          ]),
          stroke(blue, 18),
        ),
        group(
          outline(
            [
              [-16, 14],
              [0, 6],
              [16, 14],
            ],
            false,
            [
              [0, 0],
              [-8, 0],
              [0, 0],
            ],
            [
              [0, 0],
              [8, 0],
              [0, 0],
            ],
          ),
          stroke('#dd4a35', 7),
        ),
        group(circle(10, -16, -10), circle(10, 16, -10), fill(blue)),
      ],
      move: {
        position: moving([0, [116, 118]], [30, [176, 106]], [60, [150, 150]], [90, [116, 118]]),
      },
    },
    {
      shapes: [
        group(rectangle(190, 130, 18), fill('#DCE7F2')),
        group(
          rectangle(110, 12, 6, 0, -30),
          rectangle(140, 12, 6, 0, 0),
          rectangle(80, 12, 6, 0, 30),
          fill('#FFFFFF'),
        ),
      ],
      move: { position: still([150, 160]) },
    },
  ],
};

const heart = outline(
  [
    [0, 52],
    [-54, -12],
    [0, -26],
    [54, -12],
  ],
  true,
  [
    [30, -26],
    [0, 30],
    [-14, -26],
    [0, -40],
  ],
  [
    [-30, -26],
    [0, -40],
    [14, -26],
    [0, 30],
  ],
);

const wishlist: Animation = {
  width: 200,
  height: 200,
  frames: [0, 45],
  layers: [
    {
      shapes: [group(heart, fill('#dd4a35'))],
      move: {
        position: still([100, 100]),
        scale: moving([0, [60, 60]], [12, [116, 116]], [20, [94, 94]], [28, [100, 100]]),
      },
    },
    {
      shapes: [group(circle(170), stroke('#E7A9A3', 6))],
      move: {
        position: still([100, 100]),
        scale: moving([6, [40, 40]], [26, [110, 110]]),
        opacity: moving([6, [100]], [28, [0]]),
      },
    },
  ],
};

const simpleLoading: Animation = {
  width: 100,
  height: 100,
  frames: [0, 30],
  layers: [
    {
      shapes: [
        group(
          outline(
            [
              [0, -34],
              [34, 0],
              [0, 34],
              [-34, 0],
            ],
            false,
            [
              [0, 0],
              [0, -19],
              [19, 0],
              [0, 19],
            ],
            [
              [19, 0],
              [0, 19],
              [-19, 0],
              [0, 0],
            ],
          ),
          stroke('#FFFFFF', 12),
        ),
      ],
      move: {
        position: still([50, 50]),
        rotation: {
          a: 1,
          k: [
            { t: 0, s: [0], ...steady },
            { t: 30, s: [360], ...steady },
          ],
        },
      },
    },
  ],
};

/** Confetti, as high as the banner. Two copies follow each other without a gap. */
const confetti = ['#f4b930', '#dd4a35', '#8dbba3', '#00A6F5'].map((hex, shade) =>
  group(
    ...Array.from({ length: 8 }, (_, index) =>
      rectangle(
        index % 2 ? 22 : 14,
        index % 2 ? 10 : 14,
        index % 2 ? 3 : 7,
        30 + index * 160 + shade * 41,
        (index * 137 + shade * 89) % 340,
      ),
    ),
    fill(hex),
  ),
);

const present = [
  group(circle(46, -24, -74), circle(46, 24, -74), stroke('#f4b930', 12)),
  group(rectangle(28, 154, 0, 0, 20), fill('#f4b930')),
  group(rectangle(196, 42, 10, 0, -38), fill('#E4705E')),
  group(rectangle(172, 120, 12, 0, 36), fill('#dd4a35')),
];

const anniversaryBanner: Animation = {
  width: 1280,
  height: 340,
  frames: [0, 62],
  layers: [
    {
      shapes: present,
      move: {
        position: still([1060, 200]),
        rotation: moving([0, [-5]], [31, [5]], [62, [-5]]),
      },
    },
    ...[220, 420, 620].map((x, index) => ({
      shapes: [group(heart, fill(['#FFFFFF', '#f4b930', '#8dbba3'][index] ?? '#FFFFFF'))],
      move: {
        position: still([x, 176]),
        scale: moving(
          [0, [110, 110]],
          [10 + index * 10, [110, 110]],
          [20 + index * 10, [150, 150]],
          [32 + index * 10, [110, 110]],
        ),
      },
    })),
    ...[-340, 0].map((y) => ({
      shapes: confetti,
      move: {
        position: {
          a: 1,
          k: [
            { t: 0, s: [0, y], ...steady },
            { t: 62, s: [0, y + 340], ...steady },
          ],
        },
      },
    })),
    { shapes: [group(rectangle(1280, 340, 0), fill(blue))], move: { position: still([640, 170]) } },
  ],
};

const animations = {
  bouncingDots,
  whiteDots: dotStream('#FFFFFF'),
  blueDots: dotStream('#4285F4'),
  greyDots: dotStream('#555761'),
  notification,
  notFound,
  wishlist,
  simpleLoading,
  anniversaryBanner,
};

const rounded = (_key: string, value: unknown) =>
  typeof value === 'number' ? Math.round(value * 1000) / 1000 : value;

export async function writeAnimations() {
  const folder = path.resolve('App/assets/animations');
  await mkdir(folder, { recursive: true });
  for (const [name, animation] of Object.entries(animations))
    await writeFile(
      path.join(folder, `${name}.json`),
      `${JSON.stringify(written(animation), rounded)}\n`,
    );
}
