import type { LayoutRectangle, ViewInstance } from 'react-native';

/** The controls on the screen that coach marks can point at. */
const controls = new Map<string, ViewInstance>();

/** Makes a control known to the coach marks: `<View ref={pointable('cart')}>`. */
export const pointable = (name: string) => (view: ViewInstance | null) => {
  if (view) controls.set(name, view);
  else controls.delete(name);
};

const measure = (view: ViewInstance) =>
  new Promise<LayoutRectangle>((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

export type Places = Record<string, LayoutRectangle>;

/**
 * Where controls stand, seen from a layer over the screen, which counts itself as `width` wide: in a
 * large window the app stands in a column, and in a narrow one everything is drawn smaller.
 */
async function placesIn(layer: ViewInstance, width: number): Promise<Places> {
  const around = await measure(layer);
  const scale = around.width / width || 1;
  const places = [...controls].map(async ([name, view]) => {
    const place = await measure(view);
    return [
      name,
      {
        x: (place.x - around.x) / scale,
        y: (place.y - around.y) / scale,
        width: place.width / scale,
        height: place.height / scale,
      },
    ] as const;
  });
  return Object.fromEntries(await Promise.all(places));
}

/** How often it is looked where the controls stand, in milliseconds. */
const PAUSE = 80;

/**
 * Tells where the controls stand whenever they have come to rest somewhere: the page below may still slide
 * in, scroll or grow. Returns what ends it.
 */
export function followPlaces(layer: ViewInstance, width: number, tell: (places: Places) => void) {
  let before = '';
  let told = '';
  const look = async () => {
    const places = await placesIn(layer, width);
    const now = JSON.stringify(places);
    const isMoved = now !== told;
    const isAtRest = now === before;
    before = now;
    if (!isMoved || !isAtRest) return;
    told = now;
    tell(places);
  };
  look();
  const timer = setInterval(look, PAUSE);
  return () => clearInterval(timer);
}
