import { routeOfPush } from './pushRoutes';

const itmData = { itm_source: 'notification', itm_campaign: 'notification' };

describe('the screen of a tapped notification', () => {
  it.each([
    [
      'a product, without a tracking origin',
      { page_type: 'product', url_key: 'sofa-abc' },
      'ProductDetailPage',
      { itemData: { url_key: 'sofa-abc' }, itmParameter: itmData },
    ],
    [
      'a keyword keeps its hyphens',
      { page_type: 'catalog', url_key: 'jual/kursi-kantor', company_code: 'NWK' },
      'AlgoliaProductCataloguePage',
      {
        itemDetail: {
          search: 'kursi-kantor',
          data: { url_key: 'jual/kursi-kantor', company_code: 'NWK' },
        },
        itmData,
      },
    ],
    [
      'a category, with its origin',
      { page_type: 'catalog', url_key: 'furniture/sofa', source: 'wa', campaign: 'payday' },
      'ProductCataloguePage',
      {
        itemDetail: { search: '', data: { url_key: 'furniture/sofa' } },
        itmData: { itm_source: 'wa', itm_campaign: 'payday' },
      },
    ],
    [
      'an order named in the key',
      { page_type: 'order-detail', url_key: 'ODI123,ani@contoh.id' },
      'OrderStatusDetail',
      { orderData: { order_id: 'ODI123', email: 'ani@contoh.id' }, itmData },
    ],
    [
      'fields win over the key, however they are written',
      {
        page_type: 'order-refund',
        url_key: 'ODI123,ani@contoh.id',
        invoiceId: 'INV9',
        'user-email': 'budi@contoh.id',
      },
      'ReturnRefundStatusPage',
      { orderData: { order_id: 'INV9', email: 'budi@contoh.id' }, itmData },
    ],
    [
      'an order without a key',
      { page_type: 'confirmation', invoice_id: 'INV9', user_email: 'ani@contoh.id' },
      'ConfirmationReorder',
      { itemData: { invoiceId: 'INV9', email: 'ani@contoh.id' } },
    ],
    ['a tab', { page_type: 'order-list' }, 'Homepage', { screen: 'Order', params: { itmData } }],
  ])('%s', (_, data, route, params) => {
    expect(routeOfPush(data)).toEqual({ route, params });
  });

  const profile = { from: 'deeplink', destination: 'membership' };
  it.each([
    ['status-order', { route: 'OrderStatusDetail' }],
    ['cart', { route: 'CartPage' }],
    ['profile', { route: 'Homepage', params: { screen: 'Profile' } }],
    ['promo', { route: 'PromoPage' }],
    ['voucher', { route: 'VoucherPage' }],
    ['wishlist', { route: 'WishlistPage' }],
    ['inbox', { route: 'NotificationPage' }],
    ['voucher-deals', { route: 'VoucherDealsPage' }],
    ['clean-&-care', { route: 'CategoryService', params: { dataCategory: 'CategoryCnC' } }],
    ['store-locator', { route: 'Homepage', params: { screen: 'Store Locator' } }],
    ['scan-barcode', { route: 'ScanPage', params: { scanType: 'barcode' } }],
    ['scan-qr', { route: 'ScanPage', params: { scanType: 'qrcode' } }],
    ['help-center', { route: 'Homepage', params: { screen: 'Help Center' } }],
  ])('of "%s" is open to everybody', (page_type, expected) => {
    const destination = routeOfPush({ page_type });
    expect(destination).toMatchObject(expected);
    expect(destination).not.toHaveProperty('signedIn');
  });

  it.each([
    ['digital-stamps', { route: 'DigitalStamps' }],
    ['poin-history', { route: 'PointPage', params: { tabScreen: 'History' } }],
    ['poin-otp', { route: 'PointPage', params: { tabScreen: 'Input OTP' } }],
    ['poin-voucher-redeem', { route: 'PointPage', params: { tabScreen: 'Voucher Redeem' } }],
    ['voucher-wallet-online', { route: 'TabViewOnlineVoucher' }],
    ['voucher-wallet-store', { route: 'VoucherRedeemPage' }],
    ['membership', { route: 'Homepage', params: { screen: 'Profile', params: profile } }],
    ['review-rating', { route: 'ReviewRatingPage' }],
    ['review', { route: 'ReviewRatingPage' }],
  ])('of "%s" is for customers only', (page_type, expected) => {
    expect(routeOfPush({ page_type })).toEqual({ ...expected, signedIn: true });
  });

  it.each(['nowhere', 'constructor', ''])('is none for the page type "%s"', (page_type) => {
    expect(routeOfPush({ page_type })).toBeNull();
  });
});
