import type { StoreLocation } from '@/types/store';
import { distanceText, nearestFirst, storesNamed } from './storeRows';

const store: StoreLocation = { name: 'Domvela Puri (Lt. 2)', store_code: 'J001' };
const storeAt = (geolocation: string) => ({ ...store, pickup_point: { geolocation } });
const shopper = { latitude: -6.19, longitude: 106.74 };

test.each([
  ['as the back end tells it', { ...store, distance: 1.25 }, shopper, '1.3 km'],
  ['measured, rounded up', storeAt('-6.2011,106.74'), shopper, '1.24 km'],
  ['in which the shopper stands', { ...storeAt('-6.19,106.74'), distance: 0 }, null, '0 km'],
  ['without a place of its own', storeAt(''), shopper, '- km'],
  ['from nowhere', storeAt('-6.2,106.7'), null, '- km'],
])('the distance of a store %s', (_, place, position, text) => {
  expect(distanceText(place, position)).toBe(text);
});

test('a search takes special characters literally', () => {
  expect(storesNamed([store], 'puri (')).toEqual([store]);
  expect(storesNamed([store], '.*')).toEqual([]);
});

test('the nearest store comes first, one without a place last', () => {
  const [far, unknown, near] = [storeAt('-6.3,106.74'), store, storeAt('-6.2,106.74')];
  expect(nearestFirst([far, unknown, near], shopper)).toEqual([near, far, unknown]);
  expect(nearestFirst([far, unknown, near], null)).toEqual([far, unknown, near]);
});
