import type { CmsTile, HeaderDescriptionEntry } from '@/types/content';
import { type BlockPlace, tileTarget } from './cmsTile';
import { headerTarget } from './openHeader';

jest.mock('@/navigation/NavigationService', () => ({}));

test.each<
  [tile: Partial<CmsTile>, place: BlockPlace, urlKey: string, source: string, campaign: string]
>([
  [{ url_key: '/kasur' }, {}, 'kasur', 'kasur', 'kasur'],
  [{ url_key: 'orv/kasur' }, {}, 'orv/kasur', 'orv/kasur', 'orv/kasur'],
  [{ url_key: 'orv/kasur' }, { companyCode: 'ZBT' }, 'kasur', 'kasur', 'kasur'],
  [
    { url_key: 'kasur', target_url: 'https://a.example/kasur?q=kasur+lipat' },
    { itmData: { itm_campaign: 'akhir-tahun' } },
    'kasur',
    'kasur-lipat',
    'akhir-tahun',
  ],
])('the tile %j on the page %j opens the list of %s', (tile, place, urlKey, source, campaign) => {
  const { key, params } = tileTarget(tile as CmsTile, place);
  expect(key).toBe(`CMSBlock-${urlKey}`);
  expect(params.itemDetail.data.url_key).toBe(urlKey);
  expect(params.itmData).toEqual({
    itm_source: `mini-category-category-${source}`,
    itm_campaign: campaign,
  });
});

test.each([
  ['orv/kasur/kasur-busa.html', 'ZBT', 'kasur/kasur-busa.html'],
  ['domvela/kasur/kasur-busa.html', 'NWK', 'kasur/kasur-busa.html'],
  ['orvx/kasur-busa', 'ZBT', 'orvx/kasur-busa'],
  ['orv/kasur-busa', undefined, 'orv/kasur-busa'],
])('the banner of %s for company %s leads to %s', (urlKey, company, routeKey) => {
  const { key, params } = headerTarget({ urlKey } as HeaderDescriptionEntry, company);
  expect(key).toBe(`CMSBlock-Desc${routeKey}`);
  expect(params).toMatchObject({
    itemData: { url_key: urlKey },
    itemDetail: { data: { url_key: routeKey } },
    itmData: { itm_campaign: 'kasur-busa', promo: urlKey },
  });
});
