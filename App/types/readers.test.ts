import { CartItem } from './cart';
import { ProductPage } from './catalogue';
import { CategoryNode } from './category';
import { MemberGroup } from './customer';
import { Price, Product, ProductVariant } from './product';
import { orEmpty, type Reader, read } from './readers';
import { BankAccount } from './voucher';

const price = { price: 5, special_price: 0 };
const variant = { sku: '1', prices: [price] };
const product = { name: 'Sofa', url_key: 'sofa', variants: [variant] };
const page = { total: 1, products: [product] };
const chairs = { name: 'Kursi', url_key: 'kursi', category_id: '7', children: [] };

test.each<[string, Reader<unknown>, unknown, unknown]>([
  ['null and other kinds', ProductVariant, { ...variant, label_link: null, images: 7 }, variant],
  [
    'a missing list',
    ProductPage,
    { total: 1, more: [null] },
    { total: 1, products: [], more: [null] },
  ],
  ['entries that are none', ProductPage, { ...page, products: [null, product, {}, 7] }, page],
  ['an empty list for a record', Product, { ...product, voucher_information: [] }, product],
  ['numbers as texts', Price, { price: '5', special_price: 'x' }, price],
  ['a code as a number', CategoryNode, { ...chairs, category_id: 7 }, chairs],
  ['null where it has a meaning', MemberGroup, { NWK: null }, { NWK: null }],
  ['none of what frames a list', orEmpty(ProductPage), null, { total: 0, products: [] }],
  ['a missing record', CartItem, { sku: '1' }, { sku: '1', prices: { selling_price: 0 } }],
  [
    'an identifier of letters',
    BankAccount,
    { customer_rekening_id: 'R-1' },
    { customer_rekening_id: 'R-1' },
  ],
  ['another record', Price, { error: 'x' }, undefined],
])('%s', (_, schema, given, fitting) => {
  const found = read(schema, given);
  if (fitting) expect(found).toMatchObject(fitting);
  else expect(found).toBeUndefined();
});

test('what fits is given back itself, without a copy', () => {
  expect(read(ProductPage, page)).toBe(page);
});
