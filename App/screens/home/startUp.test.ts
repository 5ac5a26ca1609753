import { storage } from '@/platform/storage';
import { INITIAL_STATE as category } from '@/store/category';
import { INITIAL_STATE as digistamp } from '@/store/digistamp';
import {
  afterReport,
  areAllClosed,
  checkFirstLoad,
  keepVoucherHintClosed,
  type UnclosedHints,
} from './hints';
import { checkRefetchCart, keepCartVersion } from './homeCart';
import { refreshRequests } from './refreshHome';

jest.mock('@/platform/version', () => ({ getAppVersion: () => '1.0' }));

test.each([
  [['close_intro_tutorial'], false],
  [['close_intro_tutorial', 'close_intro_voucher_deals'], true],
  [['open_intro_tutorial', 'open_intro_voucher_deals', 'close_intro_tutorial'], false],
  [['open_intro_voucher_deals', 'close_intro_tutorial', 'close_intro_voucher_deals'], true],
  [['close_intro_tutorial', 'close_intro_voucher_deals', 'toString'], true],
])('after %j the link that opened the app may be followed: %s', (reports, expected) => {
  expect(areAllClosed(reports.reduce<UnclosedHints>(afterReport, {}))).toBe(expected);
});

test('the voucher hint is due until it was closed, but not if the phone’s storage can’t be read', async () => {
  expect(await checkFirstLoad()).toBe(true);
  await keepVoucherHintClosed();
  expect(await checkFirstLoad()).toBe(false);
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('The storage is broken'));
  expect(await checkFirstLoad()).toBe(false);
});

test('the cart is loaded anew once after each update of the app', async () => {
  const version = await checkRefetchCart();
  expect(version).not.toBe('');
  await keepCartVersion(version);
  expect(await checkRefetchCart()).toBe('');
  await keepCartVersion('0.9');
  expect(await checkRefetchCart()).toBe(version);
});

test('pulling down also loads what is missing since the start', () => {
  const typesFor = (isMissed: boolean) =>
    refreshRequests({
      category: {
        ...category,
        payload: isMissed
          ? null
          : [{ name: 'A', url_key: 'a.html', category_id: '1', children: [] }],
      },
      digistamp: {
        ...digistamp,
        period: isMissed ? null : { exchange_start_date: '', exchange_end_date: '' },
      },
    }).map(({ type }) => type);
  expect(typesFor(true)).toEqual([
    ...typesFor(false),
    'CATEGORY_TREE_REQUEST',
    'EXCHANGE_PERIOD_REQUEST',
  ]);
});
