import { Navigate } from '@/navigation/NavigationService';
import { openExternal } from '@/platform/openExternal';
import type { CustomInspiration, IdeaTile } from '@/types/inspiration';
import { type IdeaKind, type IdeasPlace, ideaOrigin } from './ideaLinks';
import { categoryTarget, type InspirationPlace, openCustomInspiration } from './inspirationLinks';

jest.mock('@/navigation/NavigationService', () => ({ Navigate: jest.fn() }));
jest.mock('@/platform/openExternal', () => ({ openExternal: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

test.each<[item: Partial<IdeaTile>, kind: IdeaKind, place: IdeasPlace, string, string]>([
  [
    { url_link: 'https://a.example/?cat=ruang+tamu' },
    'image',
    {},
    'homepage-hobi-&-seni',
    'ruang-tamu',
  ],
  [{ url_key: 'furniture/sofa.html' }, 'button', {}, 'homepage-hobi-&-seni', 'sofa'],
  [{ url_key: 'sofa' }, 'category', {}, 'homepage-hobi-&-seni-', 'sofa'],
  [
    { url_key: 'sofa', target_link: 'https://a.example/?t=kursi+kayu' },
    'category',
    { fromZimo: true, micrositeName: 'promo' },
    'microsite-promo-hobi-&-seni-kursi-kayu',
    'promo',
  ],
  [
    { url_key: 'sofa' },
    'button',
    { fromZimo: true, micrositeName: 'promo' },
    'button-microsite-promo-hobi-&-seni',
    'promo',
  ],
])('the idea %j, opened by its %s on %j: source %s', (item, kind, place, source, campaign) => {
  expect(ideaOrigin(item as IdeaTile, kind, 'Hobi  & Seni', place)).toEqual({
    itm_source: `inspiration-${source}`,
    itm_campaign: campaign,
    promo: item.url_key,
  });
});

test('an inspiration passes on the id of the last category only if that is its own', () => {
  const bedroom = { name: 'Kamar Tidur', url_key: 'kamar tidur.html' };
  const idAfter = (url_key: string) =>
    categoryTarget(bedroom, 'homepage', { url_key, category_id: '7' }).itemDetail.data;
  expect(idAfter('sofa.html')).toMatchObject({ url_key: 'kamar%20tidur.html', category_id: '' });
  expect(idAfter('kamar tidur.html')).toMatchObject({ category_id: '7' });
});

type Opened = [route: string, params: object] | string | null;

test.each<[CustomInspiration, 'image' | 'button', InspirationPlace, Opened]>([
  [
    {
      image: {
        mobile: { image_page: 'StaticPage', company_code: 'NWK', image_link: 'https://a.example' },
      },
    },
    'image',
    {},
    'https://a.example',
  ],
  [
    { image: { mobile: { image_page: 'StaticPage', image_url_key: 'sofa' } } },
    'image',
    {},
    ['ProductDetailPage', { itemData: { url_key: 'sofa.html' } }],
  ],
  [
    { button: { mobile: { button_page: 'ZimoStatic', button_url_key: 'tips.html' } } },
    'button',
    { companyCode: 'ZBT' },
    [
      'ZimoStatic',
      { itemDetail: { data: { url_key: 'tips.html', url: 'tips.html', company_code: 'ZBT' } } },
    ],
  ],
  [
    {
      button: {
        mobile: {
          button_page: 'ProductCataloguePage',
          button_url_key: 'meja',
          button_link: '?q=Meja+Makan',
        },
      },
    },
    'button',
    { fromZimo: true, micrositeName: 'promo', from: 'x' },
    [
      'ProductCataloguePage',
      {
        itemDetail: { data: { url_key: 'meja', category_id: '', from: 'x' }, search: '' },
        itmData: {
          itm_source: 'domvela-button-custom-inspiration-promo-meja-makan',
          itm_campaign: 'promo',
        },
      },
    ],
  ],
  [{}, 'image', {}, null],
])('editors’ inspiration %j, opened by its %s on %j: %j', (inspiration, kind, place, target) => {
  openCustomInspiration(inspiration, kind, place);
  if (typeof target === 'string') expect(openExternal).toHaveBeenCalledWith(target);
  else expect(jest.mocked(Navigate).mock.calls).toEqual(target ? [target] : []);
});
