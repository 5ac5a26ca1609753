import type { ContentTarget, StaticRoute } from '@/types/content';
import { promotionParams, resultOf } from './searchRoutes';

test.each<[string, Partial<StaticRoute> | null, object | null]>([
  [
    'the list of its products, if the back end names no page',
    null,
    {
      name: 'AlgoliaProductCataloguePage',
      itemDetail: { data: { url_key: '' }, search: 'kasur' },
      key: 'searchToAlgoliaPcp-kasur',
    },
  ],
  [
    'a category',
    { section: 'category', url_key: 'furniture/kasur.html' },
    {
      name: 'ProductCataloguePage',
      itemDetail: { data: { url_key: 'furniture/kasur.html' }, search: '' },
      key: 'searchToPcp-kasur',
    },
  ],
  ['a custom category', { section: 'custom_category' }, { name: 'ProductCataloguePage' }],
  [
    'a promotion',
    { section: 'promo_page', url_key: 'akhir-tahun' },
    { name: 'PromoPage', itemDetail: { data: { url_key: 'akhir-tahun' }, search: '' } },
  ],
  ['nothing, if its page is of another kind', { section: 'static', url_key: 'tentang' }, null],
])('a keyword leads to %s', (_, page, result) => {
  const found = resultOf('kasur', page);
  if (result) expect(found).toMatchObject(result);
  else expect(found).toBeNull();
});

const data = { url_key: 'akhir-tahun', category_id: '7', promo_type: 'sale' };
const itmData = { itm_source: 'search', itm_campaign: 'banner', promo: 'akhir-tahun' };

test.each<[ContentTarget['dir'], object]>([
  ['PromoPage', { itemDetail: { data }, itmData }],
  ['ProductCataloguePage', { itemDetail: { data }, itmData }],
  ['ProductDetailPage', { itemData: data, itmData }],
  ['VoucherDealsPage', {}],
])('a promotion opens %s', (dir, params) => {
  expect(promotionParams({ ...data, dir }, 'banner')).toEqual(params);
});
