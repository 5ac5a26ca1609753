import { entryOf } from '@/basics/entryOf';
import type { PageTarget, TrackingOrigin } from '@/navigation/params';
import type { ContentTarget, StaticRoute } from '@/types/content';

export const searchOrigin = (keyword: string, campaign = 'direct_search'): TrackingOrigin => ({
  itm_source: 'searching',
  itm_campaign: campaign,
  itm_term: keyword,
  keyword,
  query: keyword,
});

export interface Result {
  name: 'AlgoliaProductCataloguePage' | 'ProductCataloguePage' | 'PromoPage';
  itemDetail: PageTarget;
  /** The page that led to the search. */
  referrerPage?: string;
  /** The route key. Searching for the same keyword again returns to its open list. */
  key?: string;
}

const sections: Partial<Record<string, Result['name']>> = {
  promo_page: 'PromoPage',
  category: 'ProductCataloguePage',
  custom_category: 'ProductCataloguePage',
};

/** The list of the search service for a keyword. */
export const keywordList = (keyword: string, referrerPage?: string): Result => ({
  name: 'AlgoliaProductCataloguePage',
  itemDetail: { data: { url_key: '' }, search: keyword },
  referrerPage,
  key: `searchToAlgoliaPcp-${keyword}`,
});

/**
 * Where a keyword leads: to the page that the back end has named for it, else to its list. Pages of
 * other kinds open nothing.
 */
export function resultOf(
  keyword: string,
  page?: Partial<StaticRoute> | null,
  referrerPage?: string,
): Result | null {
  if (!page) return keywordList(keyword, referrerPage);
  const name = entryOf(sections, page.section);
  if (!name) return null;
  return {
    name,
    itemDetail: { data: { url_key: page.url_key ?? '' }, search: '' },
    key: name === 'PromoPage' ? undefined : `searchToPcp-${keyword}`,
  };
}

/** The parameters for the route that a tapped promotion opens. */
export function promotionParams(
  { dir, url_key, category_id, promo_type }: ContentTarget,
  campaign: string,
) {
  const data = { url_key, category_id, promo_type };
  const itmData = { itm_source: 'search', itm_campaign: campaign, promo: url_key };
  if (dir === 'ProductCataloguePage' || dir === 'PromoPage')
    return { itemDetail: { data }, itmData };
  return dir === 'ProductDetailPage' ? { itemData: data, itmData } : {};
}
