import { limitHtmlText, withOrder } from './wording';

test.each([
  ['<p>Hello</p>', 3, '<p>Hel'],
  ['<p>Hello</p>', 350, '<p>Hello</p>'],
  ['a <b>b</b>> c', 5, 'a <b>b</b>> c'],
  ['Meja &amp; kursi', 7, 'Meja &amp;'],
])('%s is cut after %i characters, not counting tags', (html, limit, shown) => {
  expect(limitHtmlText(html, limit)).toBe(shown);
});

test('names from a link are shown as plain text, whatever they hold', () => {
  const text = '{brand} di {marketplace}, {brand}';
  const order = { order: '1', marketplace: '<img src=x>', brand: "$& 'Sofaku'" };
  const filled = withOrder(text, order);
  expect(filled).not.toMatch(/[<{']/);
  expect(filled.match(/Sofaku/g)).toHaveLength(2);
  expect(withOrder(text, { order: '1', marketplace: '' })).toBe(' di , ');
  expect(withOrder(text, undefined)).toBe(text);
});
