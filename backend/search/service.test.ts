import { liteClient } from 'algoliasearch/lite';
import AppConfig from '@/config/AppConfig';
import { connect } from '../connect';

const backend = connect();
const { protocol, host, pathname } = new URL(AppConfig.searchHost);

/** The search service's own client, on this process's `fetch`. */
const client = liteClient('SAMPLE', 'sample', {
  hosts: [
    {
      url: `${host}${pathname}`,
      protocol: protocol === 'http:' ? 'http' : 'https',
      accept: 'readWrite',
    },
  ],
  requester: {
    send: async ({ url, method, headers, data }) => {
      const answer = await fetch(url, { method, headers, body: String(data) });
      return { content: await answer.text(), status: answer.status, isTimedOut: false };
    },
  },
});

interface Hit {
  name: string;
  selling_price: number;
  brand: { name: string };
}

const base = 'status:10 AND company_code.NWK:10';

const search = async (indexName: string, query: string, more = {}) => {
  const { results } = await client.search<Hit>({
    requests: [{ indexName, query, filters: base, ...more }],
  });
  const [answer] = results;
  if (!answer || !('hits' in answer)) throw new Error('No hits');
  return answer;
};

test('hits come in pages and in the order of their index', async () => {
  const first = await search('productsvariant_price_asc_nwk', 'meja', { hitsPerPage: 5 });
  const second = await search('productsvariant_price_asc_nwk', 'meja', { hitsPerPage: 5, page: 1 });
  const prices = [...first.hits, ...second.hits].map(({ selling_price }) => selling_price);
  expect(prices).toHaveLength(10);
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  expect(first.nbHits).toBeGreaterThan(10);
  expect(new Set([...first.hits, ...second.hits].map(({ name }) => name)).size).toBe(10);
});

test('facets count what a filter then finds', async () => {
  const all = await search('productsvariant_nwk', 'kursi', { facets: ['brand.name', 'colour'] });
  const [[brand, count] = ['', 0]] = Object.entries(all.facets?.['brand.name'] ?? {});
  const some = await search('productsvariant_nwk', 'kursi', {
    filters: `${base} AND (brand.name:"${brand}")`,
  });
  expect(some.nbHits).toBe(count);
  expect(some.nbHits).toBeLessThan(all.nbHits ?? 0);
  expect(Object.keys(all.facets?.colour ?? {})[0]).toMatch(/^#\w{6}\|[A-Z]/);
});

test('a rule brings banners; a tap is reported with the id of its query', async () => {
  const answer = await search('productsvariant_nwk', 'sofa', { clickAnalytics: true });
  expect(answer.userData).toEqual([
    { banner_mobile: expect.arrayContaining([expect.objectContaining({ after_row: 2 })]) },
  ]);
  const event = { eventType: 'click', queryID: answer.queryID, objectIDs: ['10000001'] };
  const report = await fetch(`${AppConfig.searchHost}/1/events`, {
    method: 'POST',
    body: JSON.stringify({ events: [event] }),
  });
  expect(report.ok).toBe(true);
  expect((await backend.data()).searchEvents).toEqual([event]);
});

test('a filter that can not be read is refused', async () => {
  await expect(search('productsvariant_nwk', '', { filters: 'status:10 AND' })).rejects.toThrow(
    'filters',
  );
});
