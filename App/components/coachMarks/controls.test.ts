import type { ViewInstance } from 'react-native';
import { placesIn, pointable } from './controls';

const viewAt = (x: number, y: number, width: number, height: number) =>
  ({
    measureInWindow: (callback: (...rect: number[]) => void) => callback(x, y, width, height),
  }) as unknown as ViewInstance;

test('a control is located within the frame, even while a page transition moves both', async () => {
  pointable('card')(viewAt(-42, 100, 240, 160));
  pointable('frame')(viewAt(-117, 0, 390, 844));
  expect((await placesIn(390)).card).toEqual({ x: 75, y: 100, width: 240, height: 160 });
});

test('the tabs stay known when a sign-in closes that had opened them once more', async () => {
  pointable('frame')(viewAt(0, 0, 390, 844));
  const newerFrame = pointable('frame');
  newerFrame(viewAt(0, 0, 390, 844));
  newerFrame(null);
  expect(await placesIn(390)).toHaveProperty('frame');
});
