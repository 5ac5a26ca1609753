import { trackAlgoliaClick } from '@/shop/analytics';
import { searchProducts } from '@/shop/search/client';
import type { SearchAnswer } from '@/types/search';
import { connect } from '../connect';

const backend = connect();

const base = 'status:10 AND company_code.NWK:10';

async function search(indexName: string, query: string, options = {}): Promise<SearchAnswer> {
  const answer = await searchProducts({ indexName, query, filters: base, ...options });
  if (!answer) throw new Error('No answer');
  return answer;
}

test('hits come in pages and in the order of their index', async () => {
  const firstPage = await search('productsvariant_price_asc_nwk', 'meja', { hitsPerPage: 5 });
  const secondPage = await search('productsvariant_price_asc_nwk', 'meja', {
    hitsPerPage: 5,
    page: 1,
  });
  const hits = [...(firstPage.hits ?? []), ...(secondPage.hits ?? [])];
  const prices = hits.map(({ selling_price }) => Number(selling_price));
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  expect(firstPage.nbHits).toBeGreaterThan(10);
  expect(new Set(hits.map(({ name }) => name)).size).toBe(10);
});

test('a keyword with typing errors finds the same as the right one', async () => {
  const { nbHits } = await search('productsvariant_nwk', 'kursi kantor');
  expect(nbHits).toBeGreaterThan(0);
  expect((await search('productsvariant_nwk', 'kurssi kantro')).nbHits).toBe(nbHits);
  expect((await search('productsvariant_nwk', 'zzzz')).nbHits).toBe(0);
});

test('the count of a facet is the number of products that its filter finds', async () => {
  const unfiltered = await search('productsvariant_nwk', 'kursi', {
    facets: ['brand.name', 'colour'],
  });
  const [[brand, count] = ['', 0]] = Object.entries(unfiltered.facets?.['brand.name'] ?? {});
  const filtered = await search('productsvariant_nwk', 'kursi', {
    filters: `${base} AND (brand.name:"${brand}")`,
  });
  expect(filtered.nbHits).toBe(count);
  expect(filtered.nbHits).toBeLessThan(unfiltered.nbHits ?? 0);
  expect(Object.keys(unfiltered.facets?.colour ?? {})[0]).toMatch(/^#\w{6}\|[A-Z]/);
});

test('a search rule adds banners; a tap is reported with the id of its query', async () => {
  const answer = await search('productsvariant_nwk', 'sofa', { clickAnalytics: true });
  expect(answer.userData).toEqual([
    { banner_mobile: expect.arrayContaining([expect.objectContaining({ after_row: 2 })]) },
  ]);
  const [hit] = answer.hits ?? [];
  await trackAlgoliaClick({
    ...hit,
    queryID: answer.queryID,
    position: 1,
    event: 'product_catalog',
  });
  expect((await backend.data()).searchEvents).toEqual([
    expect.objectContaining({
      eventType: 'click',
      queryID: answer.queryID,
      objectIDs: [hit?.objectID],
    }),
  ]);
});

test('a filter that can not be read is refused, and no failure throws', async () => {
  expect(await searchProducts({ indexName: 'productsvariant_nwk', filters: 'a:1 AND' })).toBeNull();
  await backend.rule({ path: '/search', drop: true });
  expect(await searchProducts({ indexName: 'productsvariant_nwk' })).toBeNull();
});
