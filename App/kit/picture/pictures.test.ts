import { pictureUrl } from './pictures';

test('a picture has one address, however its path is written', () => {
  const address = pictureUrl('v1/sofa.jpg', { width: 240, height: 240 });
  expect(address).toMatch(/\/image\/upload\/w_240,h_240,f_auto,q_auto\/v1\/sofa\.jpg$/);
  expect(pictureUrl('/v1/sofa.jpg', { width: 240, height: 240 })).toBe(address);
  expect(pictureUrl('https://cdn.example/a.jpg', { width: 9 })).toBe('https://cdn.example/a.jpg');
});
