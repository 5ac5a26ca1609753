import { eventCollector } from '@/platform/eventCollector';
import { defaultFilterAndSort, isFiltered, listQueryOf } from '../listQuery';
import {
  applyChoice,
  choiceOf,
  emptyChoice,
  type FilterChoice,
  isInvalidPrice,
  reportChoice,
} from './filterChoice';

const groups = {
  brands: [{ value_id: '11', value: 'Kayura' }],
  colors: [{ value_id: '101', value: 'Putih' }],
  labels: [],
};

const choice: FilterChoice = {
  brands: ['11', '12'],
  colors: ['101'],
  labels: ['Buy 1 Get 1'],
  minPrice: '100000',
  maxPrice: '',
  sameDay: true,
  instant: true,
  methods: ['pickup', 'delivery'],
};

test('a choice is written into the query of the list, and can be read back from it', () => {
  const handler = { ...defaultFilterAndSort, from: 96, sortType: 'lowestPrice', storeCode: 'J1' };
  const newHandler = applyChoice(handler, choice);
  expect(newHandler).toMatchObject({
    sortType: 'lowestPrice',
    storeCode: 'J1',
    canGoSend: '1,2',
    deliveryMethodParams: 'delivery,pickup',
  });
  expect(choiceOf(newHandler)).toEqual({ ...choice, methods: ['delivery', 'pickup'] });
  expect(choiceOf(applyChoice(handler, { ...choice, sameDay: false })).instant).toBe(true);
  expect(listQueryOf(newHandler, { page: 0 })).toMatchObject({ minprice: '100000', maxprice: '' });
  expect(isFiltered(newHandler)).toBe(true);
  expect(isFiltered(applyChoice(newHandler, emptyChoice()))).toBe(false);
});

test.each([
  ['200000', '100000', true],
  ['100000', '100000', false],
  ['200000', '0', false],
  ['200000', '', false],
])('from Rp %s to Rp %s is wrong: %s', (minPrice, maxPrice, isWrong) => {
  expect(isInvalidPrice(minPrice, maxPrice)).toBe(isWrong);
});

test('analytics gets names instead of ids, and only those of chosen values', () => {
  reportChoice(emptyChoice(), groups);
  expect(eventCollector.events()).toEqual([]);
  reportChoice(choice, groups);
  const [changeEvent, ...otherEvents] = eventCollector.events().map(({ data }) => data);
  expect(changeEvent?.['Tipe Pengiriman']).toEqual([
    'Sameday Delivery',
    'Instant Delivery',
    'Regular Delivery',
    'Pickup',
  ]);
  expect(otherEvents.map(({ Name }) => Name)).toEqual([
    undefined,
    ['Kayura'],
    ['Putih'],
    ['Buy 1 Get 1'],
  ]);
});
