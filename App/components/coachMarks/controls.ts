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

/** What all of them stand in. It is as large as a layer over the screen. */
export const frame = pointable('frame');

/**
 * Where controls stand in their frame, which counts itself as `width` wide: in a large window the app
 * stands in a column, and in a narrow one everything is drawn smaller. While a page is leaving, the frame
 * moves with all that is in it.
 */
export async function placesIn(width: number): Promise<Record<string, LayoutRectangle>> {
  const measured = [...controls].map(async ([name, view]) => [name, await measure(view)] as const);
  const places = Object.fromEntries(await Promise.all(measured));
  const { frame: around } = places;
  if (!around) return {};
  const scale = around.width / width || 1;
  const inFrame = ({ x, y, width, height }: LayoutRectangle) => ({
    x: (x - around.x) / scale,
    y: (y - around.y) / scale,
    width: width / scale,
    height: height / scale,
  });
  return Object.fromEntries(Object.entries(places).map(([name, place]) => [name, inFrame(place)]));
}
