import type { ViewInstance } from 'react-native';
import { followPlaces, pointable } from './controls';

jest.useFakeTimers();

test('a hint waits until the page below it has come to rest, and follows it if it moves again', async () => {
  let x = 390;
  const viewAt = (left: () => number) =>
    ({
      measureInWindow: (tell: (...place: number[]) => void) => tell(left(), 10, 390, 40),
    }) as unknown as ViewInstance;
  pointable('card')(viewAt(() => x));
  const slideTo = async (end: number) => {
    while (x !== end) {
      x += Math.sign(end - x);
      await jest.advanceTimersByTimeAsync(1);
    }
    await jest.advanceTimersByTimeAsync(300);
  };
  const told: (number | undefined)[] = [];
  const layer = viewAt(() => 0);
  const end = followPlaces(layer, 390, ({ card }) => told.push(card?.x));
  await slideTo(20);
  await slideTo(60);
  end();
  await slideTo(0);
  expect(told).toEqual([20, 60]);
});
