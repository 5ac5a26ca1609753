import { productKey } from './productKey';

test('the key of a product ends where a link’s query begins', () => {
  expect(productKey({ path: 'sofa.html?itm_source=x' })).toBe('sofa.html');
  expect(productKey({ itemData: { url_key: 'sofa.html%3Fitm_source' } })).toBe('sofa.html');
  expect(productKey()).toBe('');
});
