import AppConfig from '@/config/AppConfig';
import { addressInLink, routeOfLink, routeOfShopAddress } from './linkRoutes';

const { baseURL, baseURLmobile, mondavioAppLinkHost, mondavioLinkHost, domvelaLinkHost } =
  AppConfig;
const linkTo = (path: string, host = mondavioLinkHost) => `https://${host}/?link=${baseURL}${path}`;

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
    ['a product', linkTo('pdp/sofa-abc'), product('sofa-abc')],
    ['a product of a sister brand', linkTo('orv/pdp/sofa-abc'), product('sofa-abc')],
    ['a key that begins like a brand', linkTo('pdp/orville'), product('orville')],
    [
      'the mobile site',
      `https://${mondavioAppLinkHost}/?link=${baseURLmobile}p/sofa-abc`,
      product('sofa-abc'),
    ],
    ['the brand’s host', linkTo('domvela/pdp/sofa-abc', domvelaLinkHost), product('sofa-abc')],
    [
      'a key ends where the query begins',
      linkTo('pdp/sofa-abc?itm_source=wa&itm_term=a&bannerData=x&__proto__=x'),
      product('sofa-abc', { itm_source: 'wa', itm_term: 'a' }),
    ],
    ['"lamp-set" is no marketplace mark', linkTo('pdp/table-lamp-set'), product('table-lamp-set')],
    ['a category', linkTo('c/furniture/sofa'), category({ data: { url_key: 'furniture/sofa' } })],
    [
      'a keyword',
      linkTo('jual/meja-makan-kayu'),
      category({ data: { url_key: '' }, search: 'meja makan kayu' }),
    ],
    [
      'a promotion of a sister company',
      linkTo('promopage/klom'),
      {
        route: 'PromoPage',
        params: {
          itemDetail: { data: { url_key: 'klom', company_code: 'KLOM' }, search: '' },
          itmParameter: {},
        },
      },
    ],
    ['an order', linkTo('confirmation?invoiceId=INV9&email=ani%40contoh.id'), confirmation],
    [
      'an order whose parameters follow a hyphen',
      linkTo('confirmation-invoiceId=INV9&email=ani@contoh.id'),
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
    expect(routeOfLink(linkTo(path))).toMatchObject({ route });
  });

  it.each([
    ['another host', `https://elsewhere.example/?link=${baseURL}pdp/sofa`],
    ['a marketplace link', linkTo('mp-store/pdp/sofa')],
    ['an invalid escape', linkTo('pdp/50%-off')],
    ['a product without its key', linkTo('pdp')],
    ['a page that the app doesn’t have', linkTo('toString/a')],
  ])('is none for %s', (_, link) => {
    expect(routeOfLink(link)).toBeNull();
  });

  it('gets the tracking origin that the caller gives, also for a plain address of the shop', () => {
    const origin = { itm_source: 'voucher-deals' };
    expect(routeOfLink(linkTo('pdp/sofa?itm_source=wa'), origin)).toEqual(product('sofa', origin));
    expect(routeOfShopAddress(`${baseURL}domvela/pdp/sofa?a=1`, origin)).toEqual(
      product('sofa', origin),
    );
  });
});

it.each([
  ['a page elsewhere', 'https://elsewhere.example/a', 'https://elsewhere.example/a'],
  ['what a link carries', linkTo('mp-store/a'), `${baseURL}mp-store/a`],
  ['a link in a link', linkTo('').replace(baseURL, linkTo('faq')), `${baseURL}faq`],
  ['nothing, for a link without an address', `https://${domvelaLinkHost}/a`, ''],
])('outside the app, this opens: %s', (_, link, address) => {
  expect(addressInLink(link)).toBe(address);
});
