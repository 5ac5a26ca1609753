import type { SearchQuery } from 'algoliasearch/lite';
import type { SearchAnswer } from '@/library/search/client';
import { deviceDetails } from '@/platform/deviceDetails';
import type { ListedHit } from '@/types/search';
import { BASE_FILTER } from './filterQuery';

/** Each order is an index of its own. */
export const sortOptions = {
  matching: { label: 'Paling Relevan', index: 'productsvariant_nwk' },
  lowestPrice: { label: 'Harga Termurah', index: 'productsvariant_price_asc_nwk' },
  highestPrice: { label: 'Harga Termahal', index: 'productsvariant_price_desc_nwk' },
  newArrival: { label: 'Produk Terbaru', index: 'productsvariant_publishdate_nwk' },
  highestDiscount: { label: 'Diskon Tertinggi', index: 'productsvariant_discount_desc_nwk' },
  lowestDiscount: { label: 'Diskon Terendah', index: 'productsvariant_discount_asc_nwk' },
  highestReview: { label: 'Ulasan Terbanyak', index: 'productsvariant_total_desc_nwk' },
  highestRating: { label: 'Rating Tertinggi', index: 'productsvariant_rating_desc_nwk' },
};

export type SortType = keyof typeof sortOptions;

/** What the service's own analytics tells the app's searches by. */
export const getAlgoliaTag = () => ['domvela-app', deviceDetails.system];

const ARTICLE_NUMBER = /^\d{6,}$/;

/** What the search service is asked about a keyword; a list adds its order, filter and page. */
export const queryOf = (keyword: string, userToken?: string | null): SearchQuery => ({
  indexName: sortOptions.matching.index,
  query: keyword,
  filters: BASE_FILTER,
  reRankingApplyFilter: 'is_mp:0',
  clickAnalytics: true,
  userToken: userToken ?? undefined,
  enablePersonalization: true,
  analyticsTags: ARTICLE_NUMBER.test(keyword) ? ['sku'] : getAlgoliaTag(),
});

/** The products of an answer, each with what a report of its tap needs. */
export const hitsOf = (answer: SearchAnswer | null, index: string): ListedHit[] =>
  (answer?.hits ?? []).flatMap((hit, at) =>
    hit.name
      ? {
          ...hit,
          index,
          event: 'product_catalog',
          queryID: answer?.queryID,
          position: (answer?.page ?? 0) * (answer?.hitsPerPage ?? 0) + at + 1,
        }
      : [],
  );
