import { storage } from '@/platform/storage';
import { INITIAL_STATE as category } from '@/store/category';
import {
  afterReport,
  areAllClosed,
  checkFirstLoad,
  type Hints,
  keepVoucherHintClosed,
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
])('after %j the opening link may be followed: %s', (reports, expected) => {
  expect(areAllClosed(reports.reduce<Hints>(afterReport, {}))).toBe(expected);
});

test('the voucher hint is due until it was closed, and never when nobody can tell', async () => {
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

test('a pull asks for a menu that is still missing', () => {
  const typesFor = (hasMenu: boolean) =>
    refreshRequests({
      category: {
        ...category,
        payload: hasMenu
          ? [{ name: 'A', url_key: 'a.html', category_id: '1', children: [] }]
          : null,
      },
    }).map(({ type }) => type);
  expect(typesFor(false)).toEqual([...typesFor(true), 'CATEGORY_TREE_REQUEST']);
});
