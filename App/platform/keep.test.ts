import { list, text } from '@/types/readers';
import { keptText, keptValue } from './keep';
import { storage } from './storage';

const seenNames = keptValue('seen', () => list(text));
const add = (name: string) => seenNames.change((before) => [name, ...(before ?? [])]);

test.each([
  ['a read that fails once is tried again', 1, ['meja', 'sofa']],
  ['nothing is written over what the phone does not let the app read', 2, ['sofa']],
])('%s', async (_, refusals, expected) => {
  await seenNames.write(['sofa']);
  const read = jest.spyOn(storage, 'getItem');
  for (let left = refusals; left; left -= 1) read.mockRejectedValueOnce(new Error('locked'));
  expect(await add('meja')).toContain('meja');
  expect(await seenNames.read()).toEqual(expected);
  read.mockRestore();
});

test('a value that a full phone refuses lasts until the app ends', async () => {
  const cart = keptText('cart');
  await cart.write('1');
  const write = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'));
  expect(await cart.write('2')).toBe(false);
  expect(await cart.read()).toBe('2');
  write.mockRestore();
});
