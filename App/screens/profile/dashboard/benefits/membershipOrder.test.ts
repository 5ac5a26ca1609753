import type { CartItem } from '@/types/cart';
import { membershipOrder } from './membershipOrder';

const line = (sku: string, qty_ordered: number | string, max_qty: number) =>
  ({ sku, qty_ordered, max_qty, is_checked: true }) as CartItem;

test('what the shop has too little of waits, so that the membership can be paid', () => {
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

test('a membership that was not paid for is not put into the cart a second time', () => {
  const [again, ...others] = membershipOrder([line('70000220', 1, 1)], null);
  expect(others).toEqual([]);
  // With a way of delivery, the back end would add one.
  expect(again).toEqual({ sku: '70000220', qty_ordered: 1, is_checked: true });
});
