import { getItmOrigin, resetItmOrigin, setItmOrigin } from './itmOrigin';

test('the first entry point of a journey counts until the next journey', () => {
  setItmOrigin('');
  setItmOrigin('banner');
  setItmOrigin('search');
  expect(getItmOrigin()).toBe('banner');
  resetItmOrigin();
  setItmOrigin('cart');
  expect(getItmOrigin()).toBe('cart');
});
