import AppConfig from '@/config/AppConfig';
import type { Destination } from '@/navigation/destination';
import type { StaticRoute } from '@/types/content';

const SITE = AppConfig.baseURLmobile;

/** The path of one of the site's pages, without its query. */
const pageNameOf = (address: string) => address.slice(SITE.length).split('?')[0] ?? '';

/** Where a tapped link opens; "nowhere" means that the tap has no effect. */
type Course = 'inPlace' | 'outside' | 'nowhere' | { sitePath: string };

/**
 * The page itself and the links that the back end allows open in place, the brands' own areas
 * outside of the app. For any other link, the caller asks the back end for the page's screen.
 */
export function courseOf(link: string, page: string, allowedLinks: readonly string[]): Course {
  const pageName = pageNameOf(page);
  if (!link) return 'nowhere';
  if (link.startsWith(SITE + pageName) || allowedLinks.some((part) => part && link.includes(part)))
    return 'inPlace';
  if (/\/(domvela|orv)/.test(link)) return 'outside';
  return link.includes(`/${pageName}`) ? 'nowhere' : { sitePath: link.slice(SITE.length) };
}

const pages = [
  ['category', 'ProductCataloguePage'],
  ['product', 'ProductDetailPage'],
  ['promo_page', 'PromoPage'],
  ['static', 'StaticPage'],
] as const;

/** The screen for a page of the site; none for a kind that the app doesn't know. */
export function screenOf(route?: Partial<StaticRoute> | null): Destination | null {
  const { section = '', url_key = '' } = route ?? {};
  const name = pages.find(([kind]) => section.includes(kind))?.[1];
  if (!name || !url_key) return null;
  if (name === 'ProductDetailPage') {
    const key = url_key.includes('.html') ? url_key : `${url_key}.html`;
    return { route: name, params: { itemData: { url_key: key } } };
  }
  return { route: name, params: { itemDetail: { data: { url_key }, search: '' } } };
}
