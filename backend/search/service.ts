import { Hono } from 'hono';
import { entryOf } from '@/basics/entryOf';
import { products, toSearchHit } from '../catalogue';
import type { Sample } from '../control';
import { findByKeyword } from '../lists/find';
import { sortProducts } from '../lists/order';
import { bannerAt } from '../samples/pictures';
import { FilterError, readFilters, valuesAt } from './filters';

type Hit = ReturnType<typeof toSearchHit>;

/** Each index holds every product, in an order of its own. */
const indices: Record<string, string> = {
  productsvariant_nwk: 'matching',
  productsvariant_price_asc_nwk: 'lowestPrice',
  productsvariant_price_desc_nwk: 'highestPrice',
  productsvariant_publishdate_nwk: 'newArrival',
  productsvariant_discount_desc_nwk: 'highestDiscount',
  productsvariant_discount_asc_nwk: 'lowestDiscount',
  productsvariant_total_desc_nwk: 'highestReview',
  productsvariant_rating_desc_nwk: 'highestRating',
};

const HITS_PER_PAGE = 24;
const VALUES_PER_FACET = 100;

/** Keywords whose results carry banners between the rows of products. */
const rules: Record<string, { after_row: number; banner: string }[]> = {
  sofa: [
    { after_row: 2, banner: 'ruang-tamu' },
    { after_row: 5, banner: 'gratis-ongkir' },
  ],
  lampu: [{ after_row: 3, banner: 'akhir-tahun' }],
};

interface Query {
  indexName: string;
  query?: string;
  filters?: string;
  facets?: string[] | string;
  maxValuesPerFacet?: number;
  page?: number;
  hitsPerPage?: number;
  clickAnalytics?: boolean;
}

const hits = new Map(products.map((product) => [product, toSearchHit(product)]));

/** How many hits each value of an attribute has, the most frequent value first. */
function facetOf(attribute: string, foundHits: Hit[], limit: number): Record<string, number> {
  const counts = new Map<string, number>();
  for (const hit of foundHits)
    for (const value of new Set(valuesAt(hit, attribute)))
      if (value !== '') counts.set(String(value), (counts.get(String(value)) ?? 0) + 1);
  const sortedCounts = [...counts].sort(
    ([one, many], [other, more]) => more - many || one.localeCompare(other),
  );
  return Object.fromEntries(sortedCounts.slice(0, limit));
}

class UnknownIndex extends Error {}

function search(query: Query, origin: string) {
  const order = indices[query.indexName];
  if (!order) throw new UnknownIndex(`Index ${query.indexName} does not exist`);

  const keyword = query.query ?? '';
  const accepts = readFilters(query.filters);
  const foundHits = sortProducts(findByKeyword(keyword), order)
    .flatMap((product) => hits.get(product) ?? [])
    .filter(accepts);
  const { page = 0, hitsPerPage = HITS_PER_PAGE } = query;
  const attributes = [query.facets ?? []].flat();
  const banners = entryOf(rules, keyword.trim().toLowerCase());
  return {
    hits: foundHits.slice(page * hitsPerPage, (page + 1) * hitsPerPage),
    nbHits: foundHits.length,
    page,
    nbPages: hitsPerPage ? Math.ceil(foundHits.length / hitsPerPage) : 0,
    hitsPerPage,
    ...(query.clickAnalytics && { queryID: crypto.randomUUID().replaceAll('-', '') }),
    ...(attributes.length && {
      facets: Object.fromEntries(
        attributes.map((attribute) => [
          attribute,
          facetOf(attribute, foundHits, query.maxValuesPerFacet ?? VALUES_PER_FACET),
        ]),
      ),
    }),
    userData: banners
      ? [
          {
            banner_mobile: banners.map(({ after_row, banner }) => ({
              after_row,
              banner_image_url: bannerAt(origin)(banner, 1280, 320),
            })),
          },
        ]
      : [],
  };
}

/** The hosted search service: answers queries, and records the taps that the app reports. */
export function searchService(sample: Sample) {
  const service = new Hono();

  service.post('/1/indexes/:index/queries', async (context) => {
    const { requests } = await context.req.json<{ requests: Query[] }>();
    const { origin } = new URL(context.req.url);
    return context.json({ results: requests.map((query) => search(query, origin)) });
  });
  service.post('/1/events', async (context) => {
    const { events } = await context.req.json<{ events: unknown[] }>();
    sample.state.searchEvents.push(...events);
    return context.json({ status: 200, message: 'OK' });
  });

  service.onError((error, context) => {
    const status = error instanceof UnknownIndex ? 404 : 400;
    if (status === 400 && !(error instanceof FilterError)) throw error;
    return context.json({ message: error.message, status }, status);
  });
  return service;
}
