import { at, line, oval, shape } from '../../backend/pictures/shapes';

const stroke = (d: string, color: string) => line(d, color, 2);

export const starShape =
  'M12 3.5l2.6 5.4 6 .8-4.4 4.2 1.1 5.9-5.3-2.8-5.3 2.8 1.1-5.9-4.4-4.2 6-.8z';

const drawings: Record<string, (color: string) => string> = {
  home: (c) => stroke('M4 11l8-7 8 7M6 10v10h12V10M10 20v-6h4v6', c),
  'order-list': (c) => stroke('M6 4h12v17l-3-2-3 2-3-2-3 2zM9 9h6M9 13h6', c),
  'store-locator': (c) =>
    stroke('M12 21s-7-6.2-7-11.5a7 7 0 0 1 14 0C19 14.8 12 21 12 21z', c) +
    stroke('M9.5 9.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0', c),
  'help-center': (c) =>
    stroke(
      'M4 14v-2a8 8 0 0 1 16 0v2M4 14a2 2 0 0 1 4 0v3a2 2 0 0 1-4 0zM20 14a2 2 0 0 0-4 0v3a2 2 0 0 0 4 0zM20 17c0 3-3 4-6 4',
      c,
    ),
  profile: (c) => stroke('M8 8a4 4 0 1 0 8 0a4 4 0 1 0-8 0M4 21c0-4.5 3.5-7 8-7s8 2.5 8 7', c),
  notification: (c) => stroke('M6 17V11a6 6 0 0 1 12 0v6l2 2H4zM10 21h4', c),
  qr: (c) =>
    stroke('M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2.5M20 14v2.5M14 17.5V20M17.5 20H20', c),
  cart: (c) =>
    stroke('M3 4h3l2.5 11h10L21 7.5H7', c) +
    oval(10, 19.5, 1.6, 1.6, c) +
    oval(17, 19.5, 1.6, 1.6, c),
  heart: (c) =>
    stroke('M12 20S4 15 4 9.3A4.3 4.3 0 0 1 12 7a4.3 4.3 0 0 1 8 2.3C20 15 12 20 12 20z', c),
  filter: (c) =>
    stroke(
      'M4 7h9M17 7h3M4 17h3M11 17h9M13 7a2 2 0 1 0 4 0a2 2 0 1 0-4 0M7 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0',
      c,
    ),
  star: (c) => stroke('M12 4l2.5 5.2 5.5.8-4 4 1 5.7-5-2.7-5 2.7 1-5.7-4-4 5.5-.8z', c),
  coin: (c) =>
    stroke('M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0', c) +
    at(6, 5.8, 0.5, shape(starShape, c)),
  ticket: (c) => stroke('M3 8h18v3a1.5 1.5 0 0 0 0 3v3H3v-3a1.5 1.5 0 0 0 0-3zM14 8v9', c),
  card: (c) => stroke('M3 6h18v12H3zM3 10h18M7 14h4', c),
  lock: (c) => stroke('M5 11h14v9H5zM8 11V8a4 4 0 0 1 8 0v3M12 15v1.5', c),
  bag: (c) => stroke('M5 8h14l1 12H4zM9 11V7a3 3 0 0 1 6 0v4', c),
  calendar: (c) => stroke('M4 6h16v14H4zM4 10.5h16M8 3.5v4M16 3.5v4', c),
  percent: (c) =>
    stroke('M7 17L17 7M5.5 8a2 2 0 1 0 4 0a2 2 0 1 0-4 0M14.5 16a2 2 0 1 0 4 0a2 2 0 1 0-4 0', c),
  cake: (c) =>
    stroke('M4 20v-8h16v8M3 20h18M4 16c2.7 2 5.3-2 8 0s5.3 2 8 0M12 12V8.5', c) +
    oval(12, 5, 1.5, 2, c),
  shield: (c) => stroke('M12 3l7 3v6c0 4.5-3 7.5-7 9-4-1.5-7-4.5-7-9V6zM9 12l2 2 4-4', c),
  leaf: (c) => stroke('M5 19C4 10 10 5 19 5c0 9-5 15-14 14zM5 19l8-8', c),
  clock: (c) => stroke('M4 12a8 8 0 1 0 16 0a8 8 0 1 0-16 0M12 7.5V12l3 2', c),
  parcel: (c) => stroke('M4 8l8-4 8 4v8l-8 4-8-4zM4 8l8 4 8-4M12 12v8', c),
  cross: (c) => stroke('M7 7l10 10M17 7L7 17', c),
  check: (c) => stroke('M5 12.5l5 5L19 7', c),
  phone: (c) => stroke('M7 3h10v18H7zM11 17.5h2', c),
  news: (c) => stroke('M4 5h13v14H4zM17 10h3v7a2 2 0 0 1-3 2M7.5 9h6M7.5 12h6M7.5 15h3', c),
  shop: (c) =>
    stroke(
      'M5 12.5V20h14v-7.5M5 4h14l2 5.5a3 3 0 0 1-6 0a3 3 0 0 1-6 0a3 3 0 0 1-6 0zM10 20v-4h4v4',
      c,
    ),
  back: (c) => stroke('M4 9h11a5 5 0 0 1 0 10H8M8 5L4 9l4 4', c),
  spray: (c) => stroke('M7 11h8v9H7zM9 11V7h4v4M9 7H6M17 5h0.1M20 4h0.1M20 7h0.1', c),
  cooler: (c) => stroke('M3 5h18v7H3zM7 9h10M8 16c0 2-2 2-2 4M12 16v4M16 16c0 2 2 2 2 4', c),
  award: (c) => stroke('M6.5 9a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0M9 14l-1 7 4-2 4 2-1-7', c),
  watch: (c) =>
    stroke(
      'M6.5 12a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0M9 7l1-4h4l1 4M9 17l1 4h4l1-4M12 10v2l1.5 1',
      c,
    ),
  drop: (c) =>
    stroke('M12 3.5c4 5 6 7.5 6 10.5a6 6 0 0 1-12 0c0-3 2-5.5 6-10.5zM9 14a3 3 0 0 0 3 3', c),
  sofa: (c) =>
    stroke(
      'M5 11V8a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v3M3 12a2 2 0 0 1 4 0v2h10v-2a2 2 0 0 1 4 0v6H3zM12 6v8',
      c,
    ),
  bed: (c) => stroke('M3 19v-6h18v6M3 16h18M5 13V6h14v7M8 13v-3h8v3', c),
  carpet: (c) => stroke('M4 6h16v12H4zM7.5 9.5h9v5h-9zM4 18v2M9 18v2M15 18v2M20 18v2', c),
  truck: (c) =>
    stroke('M3 6h11v10H3zM14 10h4l3 3v3h-7', c) +
    oval(7.5, 17.5, 2, 2, c) +
    oval(17, 17.5, 2, 2, c),
  bolt: (c) => shape('M13 3L5 14h6l-1 7 8-11h-6z', c),
  tools: (c) => stroke('M14 6a4 4 0 0 1 5-3l-2.5 2.5 2 2L21 5a4 4 0 0 1-5 5l-8 9-3-3 9-8z', c),
  gift: (c) =>
    stroke(
      'M4 10h16v10H4zM3 7h18v3H3zM12 7v13M12 7c-5 0-5-4-2.5-4C11 3 12 5 12 7c0-2 1-4 2.5-4C17 3 17 7 12 7z',
      c,
    ),
};

/** One icon of the set, on its grid of 24. */
export const icon = (name: string, color = '#FFFFFF'): string => {
  const draw = drawings[name];
  if (!draw) throw new Error(`There is no icon ${name}`);
  return draw(color);
};

export const heartFilled = (color: string) =>
  shape(
    'M12 20.5S3.5 15.5 3.5 9.3A4.6 4.6 0 0 1 12 6.5a4.6 4.6 0 0 1 8.5 2.8C20.5 15.5 12 20.5 12 20.5z',
    color,
  );
