import AppConfig from '@/config/AppConfig';
import { courseOf, screenOf } from './siteLinks';

const site = AppConfig.baseURLmobile;
const page = `${site}cara-belanja?dari=home`;

test.each([
  ['nothing', '', 'nowhere'],
  ['the page itself, with another query', `${site}cara-belanja?x=1#akhir`, 'inPlace'],
  ['what the back end allows', 'https://bank.example/bayar', 'inPlace'],
  ['the brand’s own area', 'https://shop.example/domvela/promo', 'outside'],
  ['another page of the site', `${site}sofa.html?a=b`, { sitePath: 'sofa.html?a=b' }],
  ['the page’s path on another host', 'https://other.example/cara-belanja', 'nowhere'],
])('a link to %s', (_, link, course) => {
  expect(courseOf(link, page, ['bank.example/', ''])).toEqual(course);
});

test('an address that only mentions the site is no page of it', () => {
  const evil = `https://evil.example/?next=${site}cara-belanja`;
  expect(courseOf(evil, page, [])).toBe('nowhere');
});

test.each([
  ['custom_category product', 'sofa.html', 'ProductCataloguePage'],
  ['product static', 'sofa-oslo', 'ProductDetailPage'],
  ['promo_page', 'akhir-tahun', 'PromoPage'],
  ['static', `${site}tentang`, 'StaticPage'],
  ['article', 'berita', undefined],
  ['static', '', undefined],
])('a page of the kind "%s" opens its screen', (section, url_key, name) => {
  expect(screenOf({ section, url_key })?.route).toBe(name);
});
