import AppConfig from '@/config/AppConfig';
import { addressInLink, routeOfLink, routeOfShopAddress } from './linkRoutes';

const { baseURL, baseURLmobile, mondavioAppLinkHost, mondavioLinkHost, domvelaLinkHost } =
  AppConfig;
const wrapped = (path: string, host = mondavioLinkHost) =>
  `https://${host}/?link=${baseURL}${path}`;

const product = (url_key: string, itmParameter = {}) => ({
  route: 'ProductDetailPage',
  params: { itemData: { url_key }, itmParameter },
});
const category = (itemDetail: object, itmParameter = {}) => ({
  route: 'ProductCataloguePage',
  params: { itemDetail, itmParameter },
});
const confirmation = expect.objectContaining({
  route: 'ConfirmationReorder',
  params: expect.objectContaining({ itemData: { invoiceId: 'INV9', email: 'ani@contoh.id' } }),
});

describe('the screen of a link', () => {
  it.each([
    ['a product', wrapped('pdp/sofa-abc'), product('sofa-abc')],
    ['a product of a sister brand', wrapped('orv/pdp/sofa-abc'), product('sofa-abc')],
    ['a key that begins like a brand', wrapped('pdp/orville'), product('orville')],
    [
      'the mobile site',
      `https://${mondavioAppLinkHost}/?link=${baseURLmobile}p/sofa-abc`,
      product('sofa-abc'),
    ],
    ['the brand’s host', wrapped('domvela/pdp/sofa-abc', domvelaLinkHost), product('sofa-abc')],
    [
      'a key ends where the query begins',
      wrapped('pdp/sofa-abc?itm_source=wa&itm_term=a&bannerData=x&__proto__=x'),
      product('sofa-abc', { itm_source: 'wa', itm_term: 'a' }),
    ],
    ['"lamp-set" is no marketplace mark', wrapped('pdp/table-lamp-set'), product('table-lamp-set')],
    ['a category', wrapped('c/furniture/sofa'), category({ data: { url_key: 'furniture/sofa' } })],
    [
      'a keyword',
      wrapped('jual/meja-makan-kayu'),
      category({ data: { url_key: '' }, search: 'meja makan kayu' }),
    ],
    [
      'a promotion of a sister company',
      wrapped('promopage/klom'),
      {
        route: 'PromoPage',
        params: {
          itemDetail: { data: { url_key: 'klom', company_code: 'KLOM' }, search: '' },
          itmParameter: {},
        },
      },
    ],
    ['an order', wrapped('confirmation?invoiceId=INV9&email=ani%40contoh.id'), confirmation],
    [
      'an order, written otherwise',
      wrapped('confirmation-invoiceId=INV9&email=ani@contoh.id'),
      confirmation,
    ],
    [
      'a store',
      `https://${domvelaLinkHost}/newretail?id=J123`,
      {
        route: 'ScanPage',
        params: { itemData: `https://${domvelaLinkHost}/newretail?id=J123`, itmParameter: {} },
      },
    ],
  ])('%s', (_, link, destination) => {
    expect(routeOfLink(link)).toEqual(destination);
  });

  it.each([
    ['p/sofa', 'ProductDetailPage'],
    ['pcp/furniture', 'ProductCataloguePage'],
    ['cc/furniture', 'ProductCataloguePage'],
    ['ms/payday', 'PromoPage'],
    ['home', 'Homepage'],
    ['voucher-deals', 'VoucherDealsPage'],
    ['digital-stamps', 'DigitalStamps'],
  ])('of "%s" is %s', (path, route) => {
    expect(routeOfLink(wrapped(path))).toMatchObject({ route });
  });

  it.each([
    ['another host', `https://elsewhere.example/?link=${baseURL}pdp/sofa`],
    ['a marketplace link', wrapped('mp-store/pdp/sofa')],
    ['an invalid escape', wrapped('pdp/50%-off')],
    ['a product without its key', wrapped('pdp')],
    ['a page that the app has not', wrapped('toString/a')],
  ])('is none for %s', (_, link) => {
    expect(routeOfLink(link)).toBeNull();
  });

  it('gets the tracking origin that the caller gives, also for a plain address of the shop', () => {
    const origin = { itm_source: 'voucher-deals' };
    expect(routeOfLink(wrapped('pdp/sofa?itm_source=wa'), origin)).toEqual(product('sofa', origin));
    expect(routeOfShopAddress(`${baseURL}domvela/pdp/sofa?a=1`, origin)).toEqual(
      product('sofa', origin),
    );
  });
});

it.each([
  ['a page elsewhere', 'https://elsewhere.example/a', 'https://elsewhere.example/a'],
  ['what a link carries', wrapped('mp-store/a'), `${baseURL}mp-store/a`],
  ['a link in a link', wrapped('').replace(baseURL, wrapped('faq')), `${baseURL}faq`],
  ['nothing, for a link without an address', `https://${domvelaLinkHost}/a`, ''],
])('outside the app, this opens: %s', (_, link, address) => {
  expect(addressInLink(link)).toBe(address);
});
