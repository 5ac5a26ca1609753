import { box, line, oval, shape } from '../../backend/pictures/shapes';

const stroke = (d: string, color: string) => line(d, color, 2);

const drawings: Record<string, (color: string) => string> = {
  home: (c) => stroke('M4 11l8-7 8 7M6 10v10h12V10M10 20v-6h4v6', c),
  'order-list': (c) => stroke('M6 4h12v17l-3-2-3 2-3-2-3 2zM9 9h6M9 13h6', c),
  'store-locator': (c) =>
    stroke('M12 21s-7-6.2-7-11.5a7 7 0 0 1 14 0C19 14.8 12 21 12 21z', c) +
    stroke('M9.5 9.500a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0', c),
  'help-center': (c) =>
    stroke(
      'M4 14v-2a8 8 0 0 1 16 0v2M4 14a2 2 0 0 1 4 0v3a2 2 0 0 1-4 0zM20 14a2 2 0 0 0-4 0v3a2 2 0 0 0 4 0zM20 17c0 3-3 4-6 4',
      c,
    ),
  profile: (c) => stroke('M8 8a4 4 0 1 0 8 0a4 4 0 1 0-8 0M4 21c0-4.5 3.5-7 8-7s8 2.5 8 7', c),
  notification: (c) => stroke('M6 17V11a6 6 0 0 1 12 0v6l2 2H4zM10 21h4', c),
  cart: (c) =>
    stroke('M3 4h3l2.5 11h10L21 7.500H7', c) +
    oval(10, 19.5, 1.6, 1.6, c) +
    oval(17, 19.5, 1.6, 1.6, c),
  heart: (c) =>
    stroke('M12 20S4 15 4 9.300A4.3 4.3 0 0 1 12 7a4.3 4.3 0 0 1 8 2.300C20 15 12 20 12 20z', c),
  filter: (c) =>
    stroke(
      'M4 7h9M17 7h3M4 17h3M11 17h9M13 7a2 2 0 1 0 4 0a2 2 0 1 0-4 0M7 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0',
      c,
    ),
  star: (c) => stroke('M12 4l2.5 5.2 5.5.8-4 4 1 5.7-5-2.7-5 2.7 1-5.7-4-4 5.5-.800z', c),
  coin: (c) =>
    stroke('M4 12a8 8 0 1 0 16 0a8 8 0 1 0-16 0M12 8v8M9.5 10.500h4a1.5 1.5 0 0 1 0 3h-4', c),
  ticket: (c) => stroke('M3 8h18v3a1.5 1.5 0 0 0 0 3v3H3v-3a1.5 1.5 0 0 0 0-3zM14 8v9', c),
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
    'M12 20.500S3.5 15.5 3.5 9.300A4.6 4.6 0 0 1 12 6.500a4.6 4.6 0 0 1 8.5 2.800C20.5 15.5 12 20.5 12 20.500z',
    color,
  );

export const plate = (width: number, height: number, fill: string) =>
  box(0, 0, width, height, 12, fill);
