import { list, text } from '@/types/readers';
import { keptText, keptValue } from './keep';
import { storage } from './storage';

const seen = keptValue('seen', () => list(text));
const add = (name: string) => seen.change((before) => [name, ...(before ?? [])]);

test.each([
  ['a single refusal is an accident', 1, ['meja', 'sofa']],
  ['nothing is written over what the phone does not let the app read', 2, ['sofa']],
])('%s', async (_, refusals, after) => {
  await seen.write(['sofa']);
  const read = jest.spyOn(storage, 'getItem');
  for (let left = refusals; left; left -= 1) read.mockRejectedValueOnce(new Error('locked'));
  expect(await add('meja')).toContain('meja');
  expect(await seen.read()).toEqual(after);
  read.mockRestore();
});

test('what a full phone has refused is kept once there is room again', async () => {
  const [former, next, hint] = ['former', 'next', 'hint'].map((key) => keptText(key));
  await former?.write('Rina');
  const refusing = (['setItem', 'removeItem'] as const).map((way) =>
    jest.spyOn(storage, way).mockRejectedValue(new Error('full')),
  );
  await Promise.all([former?.forget(), next?.write('Budi')]);
  expect([await former?.read(), await next?.read()]).toEqual([null, 'Budi']);
  for (const each of refusing) each.mockRestore();
  await hint?.write('seen');
  await new Promise(setImmediate);
  expect([await storage.getItem('former'), await storage.getItem('next')]).toEqual([null, 'Budi']);
});
