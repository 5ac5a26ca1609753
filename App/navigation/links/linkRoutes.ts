import { entryOf } from '@/basics/entryOf';
import { decodeText } from '@/basics/urls';
import AppConfig from '@/config/AppConfig';
import type { Destination } from '../destination';
import type { TrackingOrigin } from '../params';
import { originIn } from './originIn';

const {
  baseURL: shop,
  baseURLmobile: mobileSite,
  mondavioAppLinkHost,
  mondavioLinkHost,
  domvelaLinkHost,
} = AppConfig;

/** The beginnings of links that the app opens. The longest that matches is cut off. */
const prefixes = [
  `https://${mondavioAppLinkHost}/?link=${shop}`,
  `https://${mondavioAppLinkHost}/?link=${mobileSite}`,
  `https://${mondavioLinkHost}/?link=${shop}`,
  `https://${mondavioLinkHost}/?link=${mobileSite}`,
  `https://${domvelaLinkHost}/?link=${shop}domvela/`,
  `https://${domvelaLinkHost}/?link=${shop}domvelastore/`,
  `https://${domvelaLinkHost}/`,
].sort((one, other) => other.length - one.length);

/** Links with these marks belong to the marketplace and the payment pages. */
const NOT_OURS = /\bmp-[st]/;

/** The segment that sister brands put before the path of the same pages. */
const BRAND = /^(orv|domvela)\//;

/** A key, a keyword or an e-mail ends where the query begins. */
const beforeQuery = (text: string) => text.split(/\?|%3F/i)[0] ?? '';

function segmentsOf(path: string): string[] {
  const slashedPath = path.includes('confirmation')
    ? path.replace(/[-?]invoiceId=|&email=/g, '/')
    : path.replace('newretail?id=', 'newretail/');
  return beforeQuery(slashedPath).split('/').filter(Boolean);
}

interface Link {
  /** The segments after the first one. */
  rest: string[];
  link: string;
  itmParameter: TrackingOrigin;
}

type Page = (link: Link) => Destination | null;

const product: Page = ({ rest: [url_key], itmParameter }) =>
  url_key ? { route: 'ProductDetailPage', params: { itemData: { url_key }, itmParameter } } : null;

const category: Page = ({ rest, itmParameter }) => {
  const url_key = rest.join('/');
  return url_key
    ? {
        route: 'ProductCataloguePage',
        params: { itemDetail: { data: { url_key } }, itmParameter },
      }
    : null;
};

const keyword: Page = ({ rest: [words], itmParameter }) =>
  words
    ? {
        route: 'ProductCataloguePage',
        params: {
          itemDetail: { data: { url_key: '' }, search: words.replaceAll('-', ' ') },
          itmParameter,
        },
      }
    : null;

const promotion: Page = ({ rest, itmParameter }) => {
  const url_key = rest.join('/');
  const data = url_key === 'klom' ? { url_key, company_code: 'KLOM' } : { url_key };
  return url_key
    ? { route: 'PromoPage', params: { itemDetail: { data, search: '' }, itmParameter } }
    : null;
};

const pages: Record<string, Page> = {
  pdp: product,
  p: product,
  pcp: category,
  c: category,
  cc: category,
  jual: keyword,
  promopage: promotion,
  ms: promotion,
  confirmation: ({ rest: [invoiceId, email], itmParameter }) =>
    invoiceId && email
      ? { route: 'ConfirmationReorder', params: { itemData: { invoiceId, email }, itmParameter } }
      : null,
  newretail: ({ link, itmParameter }) => ({
    route: 'ScanPage',
    params: { itemData: link, itmParameter },
  }),
  home: ({ itmParameter }) => ({ route: 'Homepage', params: { screen: 'Home', itmParameter } }),
  'voucher-deals': ({ itmParameter }) => ({ route: 'VoucherDealsPage', params: { itmParameter } }),
  'digital-stamps': ({ itmParameter }) => ({ route: 'DigitalStamps', params: { itmParameter } }),
};

const pageOf = (path: string, link: string, itmParameter: TrackingOrigin): Destination | null => {
  const [name = '', ...rest] = segmentsOf(path.replace(BRAND, ''));
  return entryOf(pages, name)?.({ rest, link, itmParameter }) ?? null;
};

/** The screen for a link of the brands; null for any other link. */
export function routeOfLink(link: string, origin?: TrackingOrigin): Destination | null {
  const text = decodeText(link);
  const prefix = prefixes.find((each) => link.includes(each));
  if (!text || !prefix || !link.includes('?') || NOT_OURS.test(link)) return null;
  const [, , query = ''] = text.split('?');
  return pageOf(text.replace(prefix, ''), link, origin ?? originIn(query));
}

const ownHosts = [mondavioAppLinkHost, mondavioLinkHost, domvelaLinkHost];

/**
 * The address inside a link of the app. The link itself can't be opened outside: the phone would
 * give it back to the app. Any other link is returned as it is.
 */
export function addressInLink(link: string): string {
  if (!ownHosts.some((host) => link.startsWith(`https://${host}/`))) return link;
  const [, carriedAddress = ''] = link.split(/\?link=(.*)/);
  return addressInLink(decodeText(carriedAddress) ?? '');
}

/** The screen for an address of the web shop or the mobile site; null if the app has none. */
export function routeOfShopAddress(address: string, origin?: TrackingOrigin): Destination | null {
  const text = decodeText(address);
  const root = [mobileSite, shop].find((each) => address.startsWith(each));
  if (!text || !root) return null;
  const [, query = ''] = text.split('?');
  return pageOf(text.slice(root.length), address, origin ?? originIn(query));
}
