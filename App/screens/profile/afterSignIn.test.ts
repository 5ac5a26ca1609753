import type { ProfileTabParams } from '@/navigation/params';
import { afterSignIn } from './afterSignIn';

const sofa = { name: 'Sofa', url_key: 'sofa', variants: [{ sku: '10001', prices: [] }] };
const order = { invoiceId: 'INV1', email: 'rina@example.test' };

test.each<[string, ProfileTabParams | undefined, unknown]>([
  ['the product whose heart was tapped', { fromPDP: sofa }, ['ProductDetailPage', sofa, '10001']],
  [
    'a product page with all that it was opened with',
    { fromPDP: { itemData: { ...sofa, is_extended: 0 }, isScanned: true } },
    ['ProductDetailPageStore', { ...sofa, is_extended: 0 }, '10001'],
  ],
  [
    'the product that was to go into the cart, and leaves the wishlist alone',
    { from: 'AddToCartButton', fromPDP: { itemData: sofa } },
    ['ProductDetailPage', sofa, undefined],
  ],
  ['the voucher deals', { from: 'VoucherDeals' }, ['VoucherDealsPage', undefined, undefined]],
  ['the orders', { from: 'Order' }, ['Order', undefined, undefined]],
  [
    'the order that moved to another store',
    { from: 'ConfirmationReorder', itemData: order },
    ['ConfirmationReorder', order, undefined],
  ],
  ['the screen below', { justLogin: true }, 'back'],
  ['the profile tab, after a promotion page', { fromMarketplaceAcquisition: true }, null],
  ['the profile tab, for a link', { from: 'deeplink', destination: 'membership' }, null],
  ['the profile tab', undefined, null],
])('a sign-in leads back to %s', (_name, params, expected) => {
  const wayBack = afterSignIn(params);
  if (!wayBack || wayBack.to === 'back') {
    expect(wayBack ? wayBack.to : null).toBe(expected);
    return;
  }
  const openedParams = wayBack.to.params as { itemData?: unknown } | undefined;
  expect([wayBack.to.route, openedParams?.itemData, wayBack.wish]).toEqual(expected);
});
