const FRAME_RATE = 29.97;

type Point = number[];

const color = (hex: string) =>
  [1, 3, 5].map((from) => Number.parseInt(hex.slice(from, from + 2), 16) / 255);

export const still = (value: number | Point) => ({ a: 0, k: value });

const eased = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };

export const steady = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };

/** A value that changes from one frame to the next of these, eased in and out. */
export const moving = (...steps: [frame: number, value: Point][]) => ({
  a: 1,
  k: steps.map(([t, s]) => ({ t, s, ...eased })),
});

interface Move {
  position?: ReturnType<typeof moving> | ReturnType<typeof still>;
  scale?: ReturnType<typeof moving>;
  rotation?: ReturnType<typeof moving>;
  opacity?: ReturnType<typeof moving>;
}

const transform = ({ position = still([0, 0]), scale, rotation, opacity }: Move) => ({
  o: opacity ?? still(100),
  r: rotation ?? still(0),
  p: position,
  a: still([0, 0]),
  s: scale ?? still([100, 100]),
});

export const group = (...items: object[]) => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...transform({}), sk: still(0), sa: still(0) }],
});

export const fill = (hex: string) => ({ ty: 'fl', c: still(color(hex)), o: still(100), r: 1 });
export const stroke = (hex: string, width: number) => ({
  ty: 'st',
  c: still(color(hex)),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
export const circle = (size: number, x = 0, y = 0) => ({
  ty: 'el',
  p: still([x, y]),
  s: still([size, size]),
});
export const rectangle = (width: number, height: number, r: number, x = 0, y = 0) => ({
  ty: 'rc',
  p: still([x, y]),
  s: still([width, height]),
  r: still(r),
});

/** A line or outline through these corners. `into` and `out` are their curve handles. */
export const outline = (corners: Point[], closed = false, into?: Point[], out?: Point[]) => ({
  ty: 'sh',
  ks: still({
    c: closed,
    v: corners,
    i: into ?? corners.map(() => [0, 0]),
    o: out ?? corners.map(() => [0, 0]),
  } as never),
});

interface Layer {
  shapes: object[];
  move: Move;
  from?: number;
  to?: number;
  start?: number;
}

export interface Animation {
  width: number;
  height: number;
  frames: [from: number, to: number];
  layers: Layer[];
}

/** An animation as Lottie's JSON. The first layer is in front. */
export const written = ({ width, height, frames, layers }: Animation) => ({
  v: '5.7.0',
  fr: FRAME_RATE,
  ip: frames[0],
  op: frames[1],
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: layers.map(({ shapes, move, from = 0, to = frames[1], start = 0 }, index) => ({
    ddd: 0,
    ind: index + 1,
    ty: 4,
    sr: 1,
    ks: transform(move),
    ao: 0,
    shapes,
    ip: from,
    op: to,
    st: start,
    bm: 0,
  })),
});
