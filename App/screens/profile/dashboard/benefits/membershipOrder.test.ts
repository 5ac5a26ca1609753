import type { CartItem } from '@/types/cart';
import type { UserProfile } from '@/types/customer';
import { membershipOrder } from './membershipOrder';

const line = (sku: string, qty_ordered: number | string, max_qty: number) =>
  ({ sku, qty_ordered, max_qty, is_checked: true }) as CartItem;

test('lines that exceed the stock are unticked, so that the membership can be paid', () => {
  const order = membershipOrder([line('1', '3', 2), line('2', 2, 2), line('3', 1, 0)], null);
  expect(order.slice(0, -1)).toEqual([
    { sku: '1', is_checked: false },
    { sku: '3', is_checked: false },
  ]);
  expect(order.at(-1)).toMatchObject({
    sku: '70000220',
    qty_ordered: 1,
    is_checked: true,
    shipping: { delivery_method: 'pickup', store_code: 'H300' },
  });
});

test('an unpaid membership goes to the customer who buys it now, and no second one is added', () => {
  const user = { first_name: 'Budi', email: 'budi@example.test' } as UserProfile;
  const [membershipLine, ...otherLines] = membershipOrder([line('70000220', 1, 1)], user);
  expect(otherLines).toEqual([]);
  expect(membershipLine).toMatchObject({ sku: '70000220', qty_ordered: 1, is_checked: true });
  expect(membershipLine?.utm_parameter).toMatch('email=budi%40example.test');
  expect(membershipLine?.shipping).toBeUndefined();
});
