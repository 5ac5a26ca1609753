import { dragZoom, keepInside, REST, withZoom } from './zoom';

const screen = { width: 400, height: 800 };

test('what lies under two fingers stays under them', () => {
  const zoom = dragZoom(
    REST,
    [
      { x: 40, y: 0 },
      { x: 60, y: 0 },
    ],
    [
      { x: 50, y: 20 },
      { x: 90, y: 20 },
    ],
  );
  // The point that lay at 50 lies at 70 now, twice as large.
  expect(zoom).toEqual({ scale: 2, x: 70 - 2 * 50, y: 20 });
});

test('a picture grows eightfold at most and never leaves the screen', () => {
  const zoom = withZoom(REST, 100, { x: 100, y: 0 });
  expect(zoom).toEqual({ scale: 8, x: -700, y: 0 });
  expect(keepInside({ ...zoom, x: -5000, y: 5000 }, screen)).toEqual({
    scale: 8,
    x: -1400,
    y: 1200,
  });
  // Not as high as the screen yet: it stays in the middle.
  expect(keepInside({ scale: 1.5, x: 500, y: 90 }, screen)).toEqual({ scale: 1.5, x: 100, y: 0 });
  expect(withZoom(zoom, 0.01, { x: 0, y: 0 }).scale).toBe(1);
});
