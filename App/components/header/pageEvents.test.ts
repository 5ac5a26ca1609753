import { pageEvents, trackedCustomer } from './pageEvents';

type Customer = Parameters<typeof trackedCustomer>[0];
type Shown = Parameters<typeof pageEvents>[2];

const sofa = (prices: object[]) =>
  ({
    payload: { name: 'Sofa', brand: { name: "Ann's 'Home'" }, variants: [{ sku: 'S1', prices }] },
  }) as Shown;

test('a page reports only the customer who is signed in', () => {
  const user = { email: 'ani@example.com', customer_id: 7, birth_date: '1990-12-31' } as Customer;
  expect(trackedCustomer(user)).toMatchObject({
    customerID: 7,
    age: new Date().getFullYear() - 1990,
  });
  expect(trackedCustomer(null)).toBeNull();
  expect(pageEvents('Voucher', null, {})).toEqual([['view_pages', { pageType: 'Voucher' }]]);
});

test.each([
  [[{ price: '900000', special_price: '750000' }], 750000],
  [[{ price: 900000, special_price: 0 }], 900000],
  [[], 0],
])('a product with the prices %j is reported at %d', (prices, price) => {
  const [[, detail], [, viewEvent]] = pageEvents('product', null, sofa(prices)) as [
    [string, object],
    [string, object],
  ];
  expect(detail).toMatchObject({ productID: 'S1', product: { price, brand: "Anns 'Home'" } });
  expect(viewEvent).toMatchObject({ currency: 'IDR', value: price });
});

test('a page whose product or category is still loading reports nothing more than its view', () => {
  expect(pageEvents('product', null, {})).toEqual([]);
  expect(pageEvents('category', null, {})).toEqual([]);
});
