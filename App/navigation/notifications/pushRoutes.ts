import { entryOf } from '@/basics/entryOf';
import { withoutLoneSurrogates } from '@/basics/format';
import type { PushData } from '@/platform/deviceServices';
import type { Destination } from '../destination';
import type { OrderData, TabParams, TrackingOrigin } from '../params';

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** "campaign_id", "campaign-id" and "campaignId" are one field. */
function camelCase(key: string) {
  const words = key
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .split(/[\s_-]+/)
    .filter(Boolean);
  return words.map((word, index) => (index ? capital(word) : word)).join('');
}

type Field =
  | 'pageType'
  | 'urlKey'
  | 'companyCode'
  | 'campaignId'
  | 'source'
  | 'campaign'
  | 'invoiceId'
  | 'userEmail'
  | 'orderId';

export function fieldsOf(data: PushData): Partial<Record<Field, string>> {
  const texts = Object.entries(data).filter(([, value]) => /string|number/.test(typeof value));
  return Object.fromEntries(
    texts.map(([key, value]) => [camelCase(key), withoutLoneSurrogates(String(value))]),
  );
}

interface Push {
  urlKey: string;
  companyCode?: string;
  invoiceId?: string;
  userEmail?: string;
  orderId?: string;
  itmData: TrackingOrigin;
}

/** An order's number and e-mail come as fields, or joined by "," in the key. */
function orderOf({ urlKey, invoiceId, userEmail }: Push): OrderData {
  const [number = '', email = ''] = urlKey.split(',');
  return { order_id: invoiceId || number, email: userEmail || email };
}

const tab = (screen: keyof TabParams, params?: object): Destination => ({
  route: 'Homepage',
  params: { screen, params } as { screen: 'Home' },
});

/** For pages that don't offer the sign-in themselves: guests land on the profile tab instead. */
const signedIn = (destination: Destination): Destination => ({ ...destination, signedIn: true });

function catalogue({ urlKey, companyCode, itmData }: Push): Destination {
  const data = { url_key: urlKey, company_code: companyCode };
  return urlKey.includes('jual/')
    ? {
        route: 'AlgoliaProductCataloguePage',
        params: { itemDetail: { search: urlKey.split('/').at(-1), data }, itmData },
      }
    : { route: 'ProductCataloguePage', params: { itemDetail: { search: '', data }, itmData } };
}

const pages: Record<string, (push: Push) => Destination> = {
  product: ({ urlKey, itmData }) => ({
    route: 'ProductDetailPage',
    params: { itemData: { url_key: urlKey }, itmParameter: itmData },
  }),
  catalog: catalogue,
  'status-order': ({ userEmail = '', orderId = '', itmData }) => ({
    route: 'OrderStatusDetail',
    params: { orderData: { email: userEmail, order_id: orderId }, itmData },
  }),
  cart: ({ itmData }) => ({ route: 'CartPage', params: { itmData } }),
  profile: ({ itmData }) => tab('Profile', { itmData }),
  promo: ({ urlKey, itmData }) => ({
    route: 'PromoPage',
    params: { itemDetail: { data: { url_key: urlKey } }, itmData },
  }),
  voucher: () => ({ route: 'VoucherPage' }),
  wishlist: () => ({ route: 'WishlistPage' }),
  confirmation: (push) => {
    const { order_id, email } = orderOf(push);
    return { route: 'ConfirmationReorder', params: { itemData: { invoiceId: order_id, email } } };
  },
  'order-detail': (push) => ({
    route: 'OrderStatusDetail',
    params: { orderData: orderOf(push), itmData: push.itmData },
  }),
  'order-refund': (push) => ({
    route: 'ReturnRefundStatusPage',
    params: { orderData: orderOf(push), itmData: push.itmData },
  }),
  'order-list': ({ itmData }) => tab('Order', { itmData }),
  inbox: () => ({ route: 'NotificationPage' }),
  'voucher-deals': () => ({ route: 'VoucherDealsPage' }),
  'clean-&-care': () => ({ route: 'CategoryService', params: { dataCategory: 'CategoryCnC' } }),
  'store-locator': () => tab('Store Locator'),
  'scan-barcode': () => ({ route: 'ScanPage', params: { scanType: 'barcode' } }),
  'scan-qr': () => ({ route: 'ScanPage', params: { scanType: 'qrcode' } }),
  'help-center': () => tab('Help Center'),
  'digital-stamps': () => signedIn({ route: 'DigitalStamps' }),
  'poin-history': () => signedIn({ route: 'PointPage', params: { tabScreen: 'History' } }),
  'poin-otp': () => signedIn({ route: 'PointPage', params: { tabScreen: 'Input OTP' } }),
  'poin-voucher-redeem': () =>
    signedIn({ route: 'PointPage', params: { tabScreen: 'Voucher Redeem' } }),
  'voucher-wallet-online': () => signedIn({ route: 'TabViewOnlineVoucher' }),
  'voucher-wallet-store': () => signedIn({ route: 'VoucherRedeemPage' }),
  membership: () => signedIn(tab('Profile', { from: 'deeplink', destination: 'membership' })),
  'review-rating': () => signedIn({ route: 'ReviewRatingPage' }),
  review: () => signedIn({ route: 'ReviewRatingPage' }),
};

/** The page that opens for a guest instead of one that needs a sign-in. */
export const signInPage = tab('Profile');

/** The screen that a tapped notification opens; null if the app doesn't know its page type. */
export function routeOfPush(data: PushData): Destination | null {
  const { pageType = '', urlKey = '', source, campaign, ...fields } = fieldsOf(data);
  const page = entryOf(pages, pageType);
  const itmData = {
    itm_source: source || 'notification',
    itm_campaign: campaign || 'notification',
  };
  return page?.({ ...fields, urlKey, itmData }) ?? null;
}
