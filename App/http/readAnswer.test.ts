import { requests } from '@/shop/requests';
import type { RequestDefinition } from './define';
import { refusalWith, successWith } from './outcome';
import { readAnswer } from './readAnswer';

const line = { sku: '10000001', name: 'Sofa', qty_ordered: 1 };
const cart = { minicart_id: 'C1' };

test.each([
  ['getOrder', null, 'NOT_FOUND'],
  ['getOrder', {}, 'NOT_FOUND'],
  ['getOrder', [], 'NOT_FOUND'],
  ['getOrder', '', 'NOT_FOUND'],
  ['getOrder', 'x', 'UNREADABLE'],
  ['getProfile', { first_name: 'Rina' }, 'UNREADABLE'],
  ['getMemberSummary', { error: 'Unauthorized', status: 401 }, 'UNREADABLE'],
  ['getCategoryDetail', {}, null],
  ['getCategoryTree', {}, []],
  ['getCategoryTree', '', []],
  ['getCategoryTree', 'x', 'UNREADABLE'],
  ['deleteCart', 'x', null],
  // Where there is nothing yet
  ['getWishlist', { total: 0 }, { total: 0, items: [] }],
  ['getMemberVouchers', { arrvoucher: null }, { arrvoucher: [], totamount: 0 }],
  ['getOnlineVouchers', { total: 0 }, { total: 0, voucher_list: [] }],
  ['getStorePurchases', {}, { rows: [], count: 0 }],
  // The amount of a voucher stays a text where it came as one
  [
    'getMemberVouchers',
    { arrvoucher: [{ amount: '50000' }] },
    expect.objectContaining({ arrvoucher: [expect.objectContaining({ amount: '50000' })] }),
  ],
  // What the shop or the customer has no more takes the place of what was there before
  ['getFlashSale', [], {}],
  ['getIdeas', [], { menu: [], categories: [] }],
  ['getCustom', null, { identifier: '', value_list: '' }],
  ['getWordingContent', '', { title: '', mobile: { body: '' } }],
  ['getStampPeriod', {}, { exchange_start_date: '', exchange_end_date: '' }],
  ['getReviewCount', null, { review_product_not_reviewed: 0 }],
  // An empty list stands for a known receipt without deliveries, null for an unknown one
  ['getDeliveries', [], []],
  ['getDeliveries', null, null],
  // No code was sent before
  ['checkOtp', null, { is_used: false }],
  // A cart needs its lines
  ['getCart', { ...cart, items: { 1: line } }, { ...cart, items: [line] }],
  ['getCart', { ...cart, items: { A1: line } }, { ...cart, items: [line] }],
  ['getCart', cart, { ...cart, items: [] }],
  ['getCart', { total_qty: 3 }, 'UNREADABLE'],
  // "Not known" and "not offered" are answers, too: they take the place of the one before
  ['getInstallerLocation', { lat: null, lon: null }, { lat: 0, lon: 0 }],
  ['getInstallerLocation', null, { lat: 0, lon: 0 }],
  [
    'getExpressDelivery',
    { same_day: null, instant_delivery: null },
    { same_day: '', instant_delivery: '' },
  ],
  ['getIpLocation', { latitude: null, longitude: null }, 'UNREADABLE'],
  // The most that can be ordered has two names
  ['getMaxStock', { max_qty: '3' }, { max_qty: 3, max_stock: 3 }],
  ['getMaxStock', { max_stock: 5, max_qty: 3 }, { max_stock: 5, max_qty: 3 }],
  ['getMaxStock', { max_qty: false }, {}],
  // A change was made, whatever its answer says
  ['updateCart', { total_qty: 3 }, null],
  ['createReorderCart', null, 'UNREADABLE'],
  ['registerDevice', true, null],
  ['confirmOtpFor', 'Berhasil', 'Berhasil'],
  ['confirmOtpFor', 1, '1'],
  ['confirmOtpFor', true, null],
] as const)('%s answered with %j gives %j', (name, data, expected) => {
  const response = { ...successWith<unknown>(data) };
  const { problem, data: envelope } = readAnswer(
    requests[name] as RequestDefinition<never, unknown>,
    response,
  );
  expect(problem ?? envelope?.data).toEqual(expected);
});

test.each([
  ['getAddresses', []],
  ['getSavedCards', []],
  ['getWishlist', null],
  ['getMemberVouchers', { arrvoucher: [], totamount: 0 }],
  ['checkOtp', { is_used: false }],
  // A single thing, data of the shop's own and a change stay refused
  ['getOrder', 'CLIENT_ERROR'],
  ['getProvince', 'CLIENT_ERROR'],
  ['getProductReviews', 'CLIENT_ERROR'],
  ['saveAddress', 'CLIENT_ERROR'],
  ['registerOrv', 'CLIENT_ERROR'],
] as const)('%s that finds nothing gives %j', (name, expected) => {
  const { problem, data } = readAnswer(requests[name] as RequestDefinition<never, unknown>, {
    ...refusalWith('Data tidak ditemukan'),
    status: 404,
  });
  expect(problem ?? data?.data).toEqual(expected);
});

test('a position comes with or without the envelope', () => {
  const position = { latitude: -7.25, longitude: 112.75 };
  for (const body of [{ data: position }, { ...position, city: 'Surabaya' }, { error: null }]) {
    const { ok, data } = readAnswer(requests.getIpLocation, { ...successWith(null), data: body });
    expect(ok && data?.data).toEqual('error' in body ? false : expect.objectContaining(position));
  }
});

test('what a refusal carries beside its text is no answer', () => {
  const data = { error: 'Server sibuk', data: { minicart_id: 'lama', items: [] } };
  const { data: envelope } = readAnswer(requests.getCart, { ...successWith(null), data });
  expect(envelope).toEqual({ error: 'Server sibuk' });
});
