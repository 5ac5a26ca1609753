/** Icons have a grid of 24 and lines of 2. `fill` is a filled area, `cut` a white line on it. */
export interface Drawing {
  line?: string;
  fill?: string;
  cut?: string;
}

const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

const box = (x: number, y: number, width: number, height: number, radius = 2) => {
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`;
  const innerWidth = width - 2 * radius;
  const innerHeight = height - 2 * radius;
  return `M${x + radius} ${y}h${innerWidth}${corner(radius, radius)}v${innerHeight}${corner(-radius, radius)}h${-innerWidth}${corner(-radius, -radius)}v${-innerHeight}${corner(radius, -radius)}z`;
};

const dot = (x: number, y: number) => `M${x} ${y}h.01`;

/** A star of five points. */
const star = `M${Array.from({ length: 10 }, (_, point) => {
  const angle = -Math.PI / 2 - (point * Math.PI) / 5;
  const radius = point % 2 ? 4.3 : 9.5;
  return `${(12 + radius * Math.cos(angle)).toFixed(2)} ${(12.7 + radius * Math.sin(angle)).toFixed(2)}`;
}).join('L')}z`;

const ring = circle(12, 12, 9);
const heart =
  'M12 20.5C5.5 15.8 3 12.4 3 9a4.8 4.8 0 0 1 9-2.3A4.8 4.8 0 0 1 21 9c0 3.4-2.5 6.8-9 11.5z';
const eye = `M2.5 12C5 7.5 8.3 5.5 12 5.5s7 2 9.5 6.5c-2.5 4.5-5.8 6.5-9.5 6.5s-7-2-9.5-6.5z${circle(12, 12, 2.8)}`;
const envelope = `${box(3, 5, 18, 14)}M4 7l8 6 8-6`;
const square = box(4, 4, 16, 16, 3);

const drawings = {
  'alert-circle-outline': { line: `${ring}M12 7.5v5${dot(12, 16)}` },
  'arrow-left': { line: 'M20 12H4M10.5 5.5L4 12l6.5 6.5' },
  'arrow-right': { line: 'M4 12h16M13.5 5.5L20 12l-6.5 6.5' },
  'arrow-up': { line: 'M12 20V4M5.5 10.5L12 4l6.5 6.5' },
  bag: { line: 'M5.5 8h13l1 12.5h-15zM8.5 11V7a3.5 3.5 0 0 1 7 0v4' },
  barcode: { line: 'M4 5v14M8 5v10M12 5v14M16 5v10M20 5v14' },
  bell: { line: 'M6 17v-6a6 6 0 0 1 12 0v6M4 17h16M10 20.5a2.1 2.1 0 0 0 4 0M12 5V3.5' },
  calendar: { line: `${box(4, 5.5, 16, 14.5)}M4 10.5h16M8 3.5v3.5M16 3.5v3.5` },
  camera: { line: `${box(3, 7, 18, 12.5)}M8.5 7L10 4.5h4L15.5 7${circle(12, 13.2, 3)}` },
  cart: { line: `M3 4h2.5l2.3 11h10.2l2-8H6.2${circle(9.5, 19.3, 0.8)}${circle(16.5, 19.3, 0.8)}` },
  cellphone: { line: `${box(6.5, 3, 11, 18)}M11 17.8h2` },
  chat: {
    line: `M5.5 4.5h13A1.5 1.5 0 0 1 20 6v9.5a1.5 1.5 0 0 1-1.5 1.5H11l-4 3.5V17H5.5A1.5 1.5 0 0 1 4 15.5V6a1.5 1.5 0 0 1 1.5-1.5z${dot(8.5, 10.8)}${dot(12, 10.8)}${dot(15.5, 10.8)}`,
  },
  check: { line: 'M5 12.5l4.5 4.5L19 7.5' },
  'check-box': { fill: square, line: square, cut: 'M8 12.3l2.8 2.8L16 9.5' },
  'check-box-outline-blank': { line: square },
  'check-circle': { line: `${ring}M8 12.3l2.8 2.8L16 9.5` },
  'chevron-down': { line: 'M5 8.5l7 7 7-7' },
  'chevron-left': { line: 'M15.5 5l-7 7 7 7' },
  'chevron-right': { line: 'M8.5 5l7 7-7 7' },
  'chevron-up': { line: 'M5 15.5l7-7 7 7' },
  clock: { line: `${ring}M12 7v5l3.5 2` },
  close: { line: 'M6 6l12 12M18 6L6 18' },
  'close-circle': { line: `${ring}M9 9l6 6M15 9l-6 6` },
  coin: { line: `${ring}M10 16.5v-9h2.7a2.6 2.6 0 0 1 0 5.2H10` },
  columns: { line: `${box(4, 4, 6, 16, 1)}${box(14, 4, 6, 16, 1)}` },
  copy: {
    line: `${box(8.5, 8.5, 12, 12)}M5.5 15.5H5A1.5 1.5 0 0 1 3.5 14V5A1.5 1.5 0 0 1 5 3.5h9A1.5 1.5 0 0 1 15.5 5v.5`,
  },
  'credit-card': { line: `${box(3, 5.5, 18, 13)}M3 10h18M7 14.5h3` },
  download: { line: 'M12 4v11M7.5 10.5L12 15l4.5-4.5M4.5 19.5h15' },
  'exit-to-app': {
    line: 'M13.5 4H6a1.5 1.5 0 0 0-1.5 1.5v13A1.5 1.5 0 0 0 6 20h7.5M10 12h10.5M17 8.5l3.5 3.5-3.5 3.5',
  },
  eye: { line: eye },
  'eye-off': {
    line: 'M3 9c2.5 3.5 5.5 5 9 5s6.5-1.5 9-5M12 14v3.5M5.8 12.3L3.8 15M18.2 12.3l2 2.7',
  },
  filter: { line: 'M4 5h16l-6 7.5V19l-4-2v-4.5z' },
  gift: {
    line: `M5 11v9.5h14V11M3.5 7.5h17V11h-17zM12 7.5v13M12 7.5C8 7.5 7 6.5 7 5.2 7 3.2 10.7 2.7 12 7.5zM12 7.5c4 0 5-1 5-2.3 0-2-3.7-2.5-5 2.3z`,
  },
  grid: {
    line: `${box(4, 4, 6, 6, 1)}${box(14, 4, 6, 6, 1)}${box(4, 14, 6, 6, 1)}${box(14, 14, 6, 6, 1)}`,
  },
  headset: {
    line: 'M4.5 15v-3a7.5 7.5 0 0 1 15 0v3M4.5 13.5h3V19H6a1.5 1.5 0 0 1-1.5-1.5zM19.5 13.5h-3V19H18a1.5 1.5 0 0 0 1.5-1.5z',
  },
  heart: { line: heart },
  'heart-filled': { fill: heart, line: heart },
  'help-circle': {
    line: `${ring}M9.5 9.7a2.5 2.5 0 1 1 3.6 2.2c-.8.4-1.1.9-1.1 1.7${dot(12, 16.7)}`,
  },
  home: { line: 'M3.5 11.5L12 4l8.5 7.5M6 9.5V20h12V9.5M10 20v-5.5h4V20' },
  image: { line: `${box(3, 4, 18, 16)}${circle(8.5, 9.5, 1.3)}M4 18.5l5-5 3.5 3.5 3.5-4 4.5 4.5` },
  'information-outline': { line: `${ring}M12 11v5${dot(12, 8)}` },
  list: { line: `M9 6h11M9 12h11M9 18h11${dot(4.5, 6)}${dot(4.5, 12)}${dot(4.5, 18)}` },
  locate: { line: `${circle(12, 12, 6.5)}M12 2.5v3M12 18.5v3M2.5 12h3M18.5 12h3${dot(12, 12)}` },
  lock: { line: `${box(5, 10.5, 14, 10)}M8 10.5v-3a4 4 0 0 1 8 0v3M12 14.5v2` },
  mail: { line: envelope },
  'map-pin': {
    line: `M12 21c-4.7-4.7-7-8.3-7-11.3a7 7 0 0 1 14 0c0 3-2.3 6.6-7 11.3z${circle(12, 9.7, 2.3)}`,
  },
  menu: { line: 'M4 6h16M4 12h16M4 18h16' },
  minus: { line: 'M5 12h14' },
  more: { line: `${circle(12, 5, 0.6)}${circle(12, 12, 0.6)}${circle(12, 19, 0.6)}` },
  package: { line: 'M12 3.5l8 4.2v8.6l-8 4.2-8-4.2V7.7zM4.3 7.9L12 12l7.7-4.1M12 12v8' },
  pencil: { line: 'M4 20l1-4.5L16 4.5 19.5 8l-11 11zM13.5 7L17 10.5' },
  percent: { line: `M18 6L6 18${circle(7.5, 7.5, 2)}${circle(16.5, 16.5, 2)}` },
  phone: {
    line: 'M5.2 4H9l1.5 4.5-2 1.7a12 12 0 0 0 5.3 5.3l1.7-2L20 15v3.8a1.7 1.7 0 0 1-1.8 1.7C10.5 20 4 13.5 3.5 5.8A1.7 1.7 0 0 1 5.2 4z',
  },
  play: { line: 'M8 5l11 7-11 7z' },
  plus: { line: 'M12 5v14M5 12h14' },
  qr: {
    line: `${box(4, 4, 6, 6, 1)}${box(14, 4, 6, 6, 1)}${box(4, 14, 6, 6, 1)}M14 14h2.5M20 14v2.5M14 17.5V20M17.5 20H20`,
  },
  'radio-off': { line: ring },
  'radio-on': { line: ring, fill: circle(12, 12, 5) },
  refresh: { line: 'M20 12a8 8 0 1 1-2.5-5.8M18 2.7v3.8h-3.8' },
  scan: {
    line: 'M4 8V5.5A1.5 1.5 0 0 1 5.5 4H8M16 4h2.5A1.5 1.5 0 0 1 20 5.5V8M20 16v2.5a1.5 1.5 0 0 1-1.5 1.5H16M8 20H5.5A1.5 1.5 0 0 1 4 18.5V16M7.5 12h9',
  },
  search: { line: `${circle(10.5, 10.5, 6.5)}M15.5 15.5l5 5` },
  share: {
    line: `${circle(6, 12, 2.5)}${circle(17.5, 6, 2.5)}${circle(17.5, 18, 2.5)}M8.3 10.8l6.9-3.6M8.3 13.2l6.9 3.6`,
  },
  shield: {
    line: 'M12 3.5l7.5 2.7v5.3c0 4.3-3 7.5-7.5 9-4.5-1.5-7.5-4.7-7.5-9V6.2zM8.5 12l2.5 2.5 4.5-4.5',
  },
  sliders: {
    line: `M4 7h8.5M18 7h2M4 17h2M11.5 17H20${circle(15.2, 7, 2.5)}${circle(8.8, 17, 2.5)}`,
  },
  smile: { line: `${ring}M8 14c1 1.6 2.4 2.4 4 2.4s3-.8 4-2.4${dot(9, 9.5)}${dot(15, 9.5)}` },
  sofa: {
    line: 'M5.5 11V7.5a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2V11M3 12.5a2 2 0 0 1 4 0V14h10v-1.5a2 2 0 0 1 4 0V18H3zM5.5 18v1.5M18.5 18v1.5',
  },
  sort: { line: 'M7.5 5v14M4 15.5L7.5 19l3.5-3.5M16.5 19V5M13 8.5L16.5 5 20 8.5' },
  star: { line: star },
  'star-filled': { fill: star, line: star },
  store: {
    line: 'M4.5 12.5v7.5h15v-7.5M3 9.5l2-5.5h14l2 5.5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0zM10 20v-4.5h4V20',
  },
  tag: { line: `M4 4h7.5l9 9-7.5 7.5-9-9z${dot(8, 8)}` },
  'thumb-down': {
    line: 'M7.5 13.5L11 20.5c1.6 0 2.5-1 2.5-2.5v-3.5h4.7a1.8 1.8 0 0 0 1.8-2.1l-1.2-6.9A1.8 1.8 0 0 0 17 4H7.5zM3.5 13.5h4V4h-4z',
  },
  'thumb-up': {
    line: 'M7.5 10.5L11 3.5c1.6 0 2.5 1 2.5 2.5v3.5h4.7a1.8 1.8 0 0 1 1.8 2.1l-1.2 6.9A1.8 1.8 0 0 1 17 20H7.5zM3.5 10.5h4V20h-4z',
  },
  ticket: {
    line: 'M3 6.5h18v3.7a1.9 1.9 0 0 0 0 3.6v3.7H3v-3.7a1.9 1.9 0 0 0 0-3.6zM14.5 7v1.5M14.5 11.3v1.4M14.5 15.5V17',
  },
  torch: { line: 'M7.5 3.5h9v3L14 10.5v10h-4v-10L7.5 6.5zM12 13.5v1.5' },
  trash: { line: 'M4 7h16M9 7V4h6v3M6.5 7l.8 13h9.4l.8-13M10 11v5.5M14 11v5.5' },
  truck: {
    line: `M5 17H2.5V6H14v11H9.5M14 10h4l3.5 3.5V17H19.5M15 17h-1${circle(7.2, 17.3, 2)}${circle(17.2, 17.3, 2)}`,
  },
  user: { line: `${circle(12, 8, 4)}M4.5 20.5c.8-4 3.8-6 7.5-6s6.7 2 7.5 6` },
  video: { line: `${box(3, 6, 12.5, 12)}M15.5 10.5l5.5-3v9l-5.5-3` },
} satisfies Record<string, Drawing>;

export type IconName = keyof typeof drawings;

export const drawingOf = (name: IconName): Drawing => drawings[name];

export interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}
