import { suggestionsOf } from './suggestions';

const words = (typed: string, last: string[], answered: string[]) =>
  suggestionsOf(typed, last, answered).map(({ keyword, isEarlier }) =>
    isEarlier ? `(${keyword})` : keyword,
  );

test.each([
  ['earlier keywords first', 'kur', ['meja', 'Kursi bar'], ['kursi'], ['(Kursi bar)', 'kursi']],
  [
    'each once, whatever its case',
    'kur',
    ['kursi'],
    ['KURSI', 'kursi makan'],
    ['(kursi)', 'kursi makan'],
  ],
  ['not what is typed already', 'Kursi ', ['kursi'], ['kursi', 'kursi bar'], ['kursi bar']],
  [
    'three earlier ones at most',
    'a',
    ['a1', 'a2', 'a3', 'a4'],
    ['b'],
    ['(a1)', '(a2)', '(a3)', 'b'],
  ],
])('%s', (_, typed, last, answered, shown) => {
  expect(words(typed, last, answered)).toEqual(shown);
});
