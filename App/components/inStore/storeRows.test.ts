import type { StoreLocation } from '@/types/store';
import { distanceText, nearestFirst, storesNamed } from './storeRows';

const store: StoreLocation = { name: 'Domvela Puri (Lt. 2)', store_code: 'J001' };
const storeAt = (geolocation: string) => ({ ...store, pickup_point: { geolocation } });
const shopper = { latitude: -6.19, longitude: 106.74 };

test.each([
  ['from the back end', { ...store, distance: 1.25 }, shopper, '1.3 km'],
  ['measured by the app, rounded up', storeAt('-6.2011,106.74'), shopper, '1.24 km'],
  ['that the shopper is in', { ...storeAt('-6.19,106.74'), distance: 0 }, null, '0 km'],
  ['with an unknown position', storeAt(''), shopper, '- km'],
  ['while the shopper’s position is unknown', storeAt('-6.2,106.7'), null, '- km'],
])('the distance of a store %s', (_, place, position, text) => {
  expect(distanceText(place, position)).toBe(text);
});

test('a search ignores case and takes special characters literally', () => {
  expect(storesNamed([store], 'pURI (')).toEqual([store]);
  expect(storesNamed([store], '.*')).toEqual([]);
});

test('the nearest store comes first, one with an unknown position last', () => {
  const [far, unknown, near] = [storeAt('-6.3,106.74'), store, storeAt('-6.2,106.74')];
  expect(nearestFirst([far, unknown, near], shopper)).toEqual([near, far, unknown]);
  expect(nearestFirst([far, unknown, near], null)).toEqual([far, unknown, near]);
});
