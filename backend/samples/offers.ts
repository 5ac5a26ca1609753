import type { InspirationPromotion } from '@/types/inspiration';
import { someOf } from '../lists/categories';
import { bannerAt } from './pictures';
import { promos } from './promos';

const MAX_PRODUCTS = 8;

export const specialOffers = (origin: string): InspirationPromotion[] =>
  promos.slice(3, 7).map(({ key, banner, title, list }) => ({
    title,
    url_key: key,
    dir: 'PromoPage',
    small_banner_mobile: bannerAt(origin)(banner, 1280, 600),
    products: someOf(list, MAX_PRODUCTS),
  }));

/** Styles of furnishing. Each has the products of one series. */
const styleNames = { alami: 'Alami', ceria: 'Ceria', tenang: 'Tenang', ringkas: 'Ringkas' };

export const styles = (origin: string): InspirationPromotion[] =>
  Object.entries(styleNames).map(([key, title]) => ({
    title,
    url_key: `gaya/${key}.html`,
    dir: 'ProductCataloguePage',
    small_banner_mobile: bannerAt(origin)(`gaya-${key}`, 1280, 600),
    products: someOf(`gaya/${key}.html`, MAX_PRODUCTS),
  }));
