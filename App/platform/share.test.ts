import { share } from './share';

test.each([
  ['offers a sheet', async () => {}, 'offered', 0],
  ['has a sheet that the shopper closes', rejectWith('AbortError'), 'offered', 0],
  ['keeps the sheet from a page in a frame', rejectWith('NotAllowedError'), 'copied', 1],
  ['has no sheet', undefined, 'copied', 1],
])('a browser that %s', async (_, sheet, outcome, copies) => {
  const writeText = jest.fn(async () => {});
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { share: sheet, clipboard: { writeText } },
  });
  expect(await share({ title: 'Meja', link: 'https://shop.test/meja' })).toBe(outcome);
  expect(writeText).toHaveBeenCalledTimes(copies);
});

function rejectWith(name: string) {
  return () => Promise.reject(new DOMException('', name));
}
