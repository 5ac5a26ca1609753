import type { LayoutRectangle, ViewInstance } from 'react-native';

type Control = [name: string, view: ViewInstance];

/** The controls that coach marks can point at. Of two with the same name, the newer one counts. */
const controls = new Set<Control>();

/**
 * Makes a control known to the coach marks: `<View ref={pointable('cart')}>`. A sign-in may open
 * the tabs once more above another page, so each control that closes removes only itself.
 */
export const pointable = (name: string) => {
  let control: Control | undefined;
  return (view: ViewInstance | null) => {
    if (control) controls.delete(control);
    control = view ? [name, view] : undefined;
    if (control) controls.add(control);
  };
};

const measure = (view: ViewInstance) =>
  new Promise<LayoutRectangle>((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

/**
 * Where the controls are within the frame, the view that contains them all and is as large as a
 * layer over the screen. The units make the frame `width` wide: a large window shows the app as a
 * column, and a narrow one scales it down. During a page transition, the frame moves together with
 * the controls.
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
