import { promotionsOf } from './promotions';
import { suggestionsOf } from './suggestions';

const words = (typedText: string, lastSearches: string[], suggestedKeywords: string[]) =>
  suggestionsOf(typedText, lastSearches, suggestedKeywords).map(({ keyword, isEarlier }) =>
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
])('%s', (_, typedText, lastSearches, suggestedKeywords, shownKeywords) => {
  expect(words(typedText, lastSearches, suggestedKeywords)).toEqual(shownKeywords);
});

test('editors may leave fields of a promotion empty, or write a key as a number', () => {
  const value_list =
    '[{ "name": "Sofa", "dir": null, "url_key": 7 }, { "dir": "PromoPage" }, null]';
  expect(promotionsOf({ value_list })).toEqual([{ name: 'Sofa', url_key: '7' }]);
});
