import { limitHtmlText, withOrder } from './wording';

test.each([
  ['<p>Hello</p>', 3, '<p>Hel'],
  ['<p>Hello</p>', 350, '<p>Hello</p>'],
  ['a <b>b</b>> c', 5, 'a <b>b</b>> c'],
  ['Meja &amp; kursi', 7, 'Meja &amp;'],
])('%s is cut after %i characters, not counting tags', (html, limit, shownHtml) => {
  expect(limitHtmlText(html, limit)).toBe(shownHtml);
});

test('names from a link are shown as plain text, whatever they hold', () => {
  const text = '{brand} di {marketplace}, {brand}';
  const order = { order: '1', marketplace: '<img src=x>', brand: "$& 'Sofaku'" };
  const filledText = withOrder(text, order);
  expect(filledText).not.toMatch(/[<{']/);
  expect(filledText.match(/Sofaku/g)).toHaveLength(2);
  expect(withOrder(text, { order: '1', marketplace: '' })).toBe(' di , ');
  expect(withOrder(text, undefined)).toBe(text);
});
