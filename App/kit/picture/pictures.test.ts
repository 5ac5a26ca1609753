import AppConfig from '@/config/AppConfig';
import { pictureUrl } from './pictures';

test('a picture has one address, however its path is written', () => {
  const address = pictureUrl('v1/sofa.jpg', { width: 240, height: 240 });
  expect(address).toMatch(/\/image\/upload\/w_240,h_240,f_auto,q_auto\/v1\/sofa\.jpg$/);
  expect(pictureUrl('/v1/sofa.jpg', { width: 240, height: 240 })).toBe(address);
  expect(pictureUrl('https://cdn.example/a.jpg', { width: 9 })).toBe('https://cdn.example/a.jpg');
});

test.each([
  ['v1/promo.webp', 'w_200,f_auto,q_auto/v1/promo.webp'],
  ['f_auto,fl_lossy,q_auto/v1/foto.jpg', 'w_200,f_auto,fl_lossy,q_auto/v1/foto.jpg'],
  ['w_640/v1/promo.webp', 'w_640/v1/promo.webp'],
  ['v1/bergerak.gif', 'v1/bergerak.gif'],
])('only a still picture without a width in its address gets one: %s', (path, expectedPath) => {
  const { imageURL } = AppConfig;
  expect(pictureUrl(imageURL + path, { width: 200, height: 100 })).toBe(imageURL + expectedPath);
});
