/*
 * Checks how answers are made to fit their types. The first table feeds single values to `fitTo`,
 * the second whole answers to `fitAnswer`, with the app's own request definitions. Named types are
 * looked up in shapes.json, so a change there can change what a row gives.
 */
import type { ApiResponse } from '@/types/api';
import { fitAnswer, fitTo, type Shape } from './fit';
import { succeeded } from './outcome';
import { requests } from './requests';

const price = { price: 5, special_price: 0 };
const variant = { sku: '1', prices: [price] };
const product = { name: 'Sofa', url_key: 'sofa', variants: [variant] };
const page = { total: 1, products: [product] };

// Among the prices, '5' is read as 5, while 'x' is no number, counts as absent and becomes the 0
// of a required field.
test.each<[string, Shape, unknown, unknown]>([
  ['null and other kinds', 'ProductVariant', { ...variant, label_link: null, images: 7 }, variant],
  [
    'a missing list',
    { title: 'string', products: ['Product'] },
    { title: 'Teras', products: null, more: [null] },
    { title: 'Teras', products: [], more: [null] },
  ],
  ['entries that are none', 'ProductPage', { ...page, products: [null, product, {}, 7] }, page],
  ['an empty record', 'Product', { ...product, voucher_information: {} }, product],
  ['an empty list for a record', 'Product', { ...product, voucher_information: [] }, product],
  ['numbers as texts', 'Price', { price: '5', special_price: 'x' }, price],
  ['null where the type has it', { '*': { '|': ['string', 'null'] } }, { a: null }, { a: null }],
])('%s: a %j is as its type says', (_, name, given, fitted) => {
  expect(fitTo(name, given)).toEqual(fitted);
});

// Null fails for a cart, as a read needs its record, but is an empty list for the tree.
// `updateCart` is a POST and stays a success without data.
test.each([
  ['getCart', null, 'fails'],
  ['getCart', 'x', 'fails'],
  ['getCategoryDetail', {}, null],
  ['getCategoryTree', null, []],
  ['getCategoryTree', 'x', 'fails'],
  ['updateCart', null, undefined],
] as const)('%s answered with %j gives %j', (name, data, given) => {
  const response = { ok: true, data: { error: null, data } } as unknown as ApiResponse<never>;
  const answer = fitAnswer(requests[name], response);
  expect(succeeded(answer) ? answer.data?.data : 'fails').toEqual(given);
});
