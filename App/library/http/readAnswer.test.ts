import type { RequestDefinition } from './define';
import { answered } from './outcome';
import { readAnswer } from './readAnswer';
import { requests } from './requests';

const line = { sku: '10000001', name: 'Sofa', qty_ordered: 1 };

test.each([
  ['getOrder', null, 'NOT_FOUND'],
  ['getOrder', {}, 'NOT_FOUND'],
  ['getOrder', [], 'NOT_FOUND'],
  ['getOrder', 'x', 'UNREADABLE'],
  ['getCategoryDetail', {}, null],
  ['getCategoryTree', {}, []],
  ['getCategoryTree', 'x', 'UNREADABLE'],
  ['deleteCart', 'x', null],
  // Where there is nothing yet
  ['getWishlist', { total: 0 }, { total: 0, items: [] }],
  ['getMemberVouchers', { arrvoucher: null }, { arrvoucher: [], totamount: 0 }],
  ['getOnlineVouchers', { total: 0 }, { total: 0, voucher_list: [] }],
  // A receipt without deliveries is known all the same
  ['getDeliveries', [], []],
  ['getDeliveries', null, null],
  // A cart needs its lines
  ['getCart', { items: { 1: line } }, { items: [line] }],
  ['getCart', { items: null }, { items: [] }],
  ['getCart', { total_qty: 3 }, 'UNREADABLE'],
  // What was changed is changed, whatever is said of it
  ['updateCart', { total_qty: 3 }, null],
  ['confirmOtpFor', 'Berhasil', 'Berhasil'],
  ['confirmOtpFor', 1, '1'],
  ['confirmOtpFor', true, null],
] as const)('%s answered with %j gives %j', (name, data, given) => {
  const response = { ...answered<unknown>(data) };
  const { problem, data: envelope } = readAnswer(
    requests[name] as RequestDefinition<never, unknown>,
    response,
  );
  expect(problem ?? envelope?.data).toEqual(given);
});
