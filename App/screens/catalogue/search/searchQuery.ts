import type { SearchQuery } from 'algoliasearch/lite';
import { deviceDetails } from '@/platform/deviceDetails';
import type { ListedHit, SearchAnswer } from '@/types/search';
import { BASE_FILTER } from './filter/filterQuery';

/** The ways to sort a list. */
export const sortLabels = {
  matching: 'Paling Relevan',
  lowestPrice: 'Harga Termurah',
  highestPrice: 'Harga Termahal',
  newArrival: 'Produk Terbaru',
  highestDiscount: 'Diskon Tertinggi',
  lowestDiscount: 'Diskon Terendah',
  highestReview: 'Ulasan Terbanyak',
  highestRating: 'Rating Tertinggi',
};

export type SortType = keyof typeof sortLabels;

/** The search service keeps an index for each way to sort. */
export const indexNames: Record<SortType, string> = {
  matching: 'productsvariant_nwk',
  lowestPrice: 'productsvariant_price_asc_nwk',
  highestPrice: 'productsvariant_price_desc_nwk',
  newArrival: 'productsvariant_publishdate_nwk',
  highestDiscount: 'productsvariant_discount_desc_nwk',
  lowestDiscount: 'productsvariant_discount_asc_nwk',
  highestReview: 'productsvariant_total_desc_nwk',
  highestRating: 'productsvariant_rating_desc_nwk',
};

/** Tags that mark the app's searches in the search service's analytics. */
export const getAlgoliaTag = () => ['domvela-app', deviceDetails.system];

const ARTICLE_NUMBER = /^\d{6,}$/;

/** The query for a keyword; a list adds its index, filter and page. */
export const queryOf = (keyword: string, userToken?: string | null): SearchQuery => ({
  indexName: indexNames.matching,
  query: keyword,
  filters: BASE_FILTER,
  reRankingApplyFilter: 'is_mp:0',
  clickAnalytics: true,
  userToken: userToken ?? undefined,
  enablePersonalization: true,
  analyticsTags: ARTICLE_NUMBER.test(keyword) ? ['sku'] : getAlgoliaTag(),
});

/** The products of an answer, each with the fields that are reported when it is tapped. */
export const hitsOf = (answer: SearchAnswer | null, indexName: string): ListedHit[] =>
  (answer?.hits ?? []).flatMap((hit, index) =>
    hit.name
      ? {
          ...hit,
          index: indexName,
          event: 'product_catalog',
          queryID: answer?.queryID,
          position: (answer?.page ?? 0) * (answer?.hitsPerPage ?? 0) + index + 1,
        }
      : [],
  );
