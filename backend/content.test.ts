import { defaultFilterAndSort, listQueryOf } from '@/components/catalogue/listQuery';
import { apiClient } from '@/sagas/ApiClient';
import { requests } from '@/shop/requests';
import { connect } from './connect';
import { drawPicture } from './pictures';

connect();

const dataOf = async <Data>(answer: Promise<{ data: { data?: Data } | null }>) =>
  (await answer).data?.data as Data;

interface ContentRecord {
  dir?: string;
  url_key?: string;
  [field: string]: unknown;
}

/** All records in an answer, however deeply nested. */
function recordsIn(answer: unknown): ContentRecord[] {
  if (!answer || typeof answer !== 'object') return [];
  const innerRecords = Object.values(answer).flatMap(recordsIn);
  return Array.isArray(answer) ? innerRecords : [answer as ContentRecord, ...innerRecords];
}

const content = async () => [
  await dataOf(apiClient.getHome()),
  await dataOf(apiClient.getIdeas('')),
  await dataOf(apiClient.getOfficialStores()),
  await dataOf(apiClient.getInspirations('')),
  await dataOf(apiClient.getPromoBanner()),
  ...(await Promise.all(
    [
      'explore-by-category-3-0',
      'explore-by-category',
      'explore-by-trending',
      'koleksi-brand',
      'current-offer-domvela',
      'promos_now',
      'furniture',
      'furniture/sofa',
      'jual/sofa',
    ].map((identifier) => dataOf(apiClient.getCmsBlockDetail(identifier))),
  )),
];

test('everything that the home page and the content blocks link to exists', async () => {
  const links = recordsIn(await content()).filter(({ dir, url_key }) => dir && url_key);
  expect(links.length).toBeGreaterThan(60);
  const keys = (route: string) => [
    ...new Set(links.flatMap(({ dir, url_key }) => (dir === route && url_key) || [])),
  ];
  for (const key of keys('ProductCataloguePage')) {
    const detail = await dataOf(apiClient.getCategoryDetail(key));
    const page = await dataOf(
      apiClient.getCategoryProducts(
        detail?.url_key ?? '',
        listQueryOf(defaultFilterAndSort, { page: 0 }),
      ),
    );
    expect({ key, total: page?.total }).not.toEqual({ key, total: 0 });
  }
  for (const key of keys('PromoPage')) {
    const campaign = await dataOf(apiClient.getCampaign(key, 'NWK', 0, '', '', ''));
    expect(campaign.template[0]?.template_components?.length).toBeGreaterThan(2);
  }
});

test('every picture of the content is drawn', async () => {
  const noPicture = drawPicture('', {});
  const addresses = JSON.stringify(await content()).match(/http[^"]+\/image\/upload\/[^"]+/g) ?? [];
  expect(addresses.length).toBeGreaterThan(60);
  for (const address of new Set(addresses))
    expect(drawPicture(address.replace(/.*\/image\/upload/, ''), {})).not.toBe(noPicture);
});

test('two requests with the same path get different answers', async () => {
  expect((await dataOf(apiClient.getFlashSale())).event?.title).toBe('Flash Sale');
  expect((await dataOf(apiClient.getDailyDeals())).event?.title).toBe('Promo Hari Ini');
  expect(requests.getFlashSale.path.split('?')[0]).toBe(requests.getDailyDeals.path.split('?')[0]);
});
