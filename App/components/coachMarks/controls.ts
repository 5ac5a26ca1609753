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

/** The view that contains all controls. It is as large as a layer over the screen. */
export const frame = pointable('frame');

/**
 * Where the controls are within the frame, in units that make the frame `width` wide: a large
 * window shows the app as a column, and a narrow one scales it down. During a page transition, the
 * frame moves together with the controls.
 */
export async function placesIn(width: number): Promise<Record<string, LayoutRectangle>> {
  const rects = [...controls].map(async ([name, view]) => [name, await measure(view)] as const);
  const places = Object.fromEntries(await Promise.all(rects));
  const { frame: frameRect } = places;
  if (!frameRect) return {};
  const scale = frameRect.width / width || 1;
  const inFrame = ({ x, y, width, height }: LayoutRectangle) => ({
    x: (x - frameRect.x) / scale,
    y: (y - frameRect.y) / scale,
    width: width / scale,
    height: height / scale,
  });
  return Object.fromEntries(Object.entries(places).map(([name, place]) => [name, inFrame(place)]));
}
