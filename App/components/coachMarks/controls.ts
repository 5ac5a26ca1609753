import type { LayoutRectangle, View } from 'react-native';

/** The controls on the screen that coach marks can point at. */
const controls = new Map<string, View>();

/** Makes a control known to the coach marks: `<View ref={pointable('cart')}>`. */
export const pointable = (name: string) => (view: View | null) => {
  if (view) controls.set(name, view);
  else controls.delete(name);
};

const measure = (view: View) =>
  new Promise<LayoutRectangle>((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

/**
 * Where controls stand, seen from a layer over the screen: in a large window the app stands in a
 * column, and the layer has a place of its own.
 */
export async function placesIn(layer: View): Promise<Record<string, LayoutRectangle>> {
  const { x, y } = await measure(layer);
  const places = [...controls].map(async ([name, view]) => {
    const place = await measure(view);
    return [name, { ...place, x: place.x - x, y: place.y - y }] as const;
  });
  return Object.fromEntries(await Promise.all(places));
}
