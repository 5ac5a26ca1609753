import { openBanner } from '@/components/home/banners';
import type { Destination } from '@/navigation/destination';
import { eventCollector } from '@/platform/eventCollector';
import { openExternal } from '@/platform/openExternal';
import { getItmOrigin, resetItmOrigin } from '@/shop/analytics';
import type { CategoryNode } from '@/types/category';
import type { HomeBanner } from '@/types/content';
import { leadsDown, openCurrent, openRow, type Path, parentPath, rowsOf } from './categoryTree';
import { categoryFeedBack, entriesOf, type MenuEntry } from './menuEntries';

type Opened = [route: string, params?: object, key?: string];
const mockOpened: Opened[] = [];

jest.mock('@/platform/openExternal', () => ({ openExternal: jest.fn() }));
jest.mock('@/navigation/NavigationService', () => {
  const open = (...opened: Opened) => mockOpened.push(opened);
  return {
    NavigateTo: ({ route, params }: Destination) => open(route, params),
    Push: open,
    PushNamed: open,
  };
});

const node = (name: string, url_key: string, ...children: CategoryNode[]): CategoryNode => ({
  name,
  url_key,
  category_id: '7',
  children,
});

/** What a tap opens and which events it leaves. */
function afterTap(tap: () => void) {
  mockOpened.length = 0;
  const before = eventCollector.events().length;
  tap();
  return { opened: [...mockOpened], events: eventCollector.events().slice(before) };
}

beforeEach(() => {
  resetItmOrigin();
  jest.clearAllMocks();
});

describe('the category menu', () => {
  const category = ['Kategori Belanja'];
  const brand = ['View Brand Page'];
  const originOf = (slug: string) => ({
    itm_source: `${slug}-category`,
    itm_campaign: `${slug}-category`,
  });
  const page = (slug: string, data: object) => ({ itemDetail: { data }, itmData: originOf(slug) });

  test.each<[MenuEntry, Opened | 'its tree', string[]]>([
    [
      { name: 'Elektronik', url_key: 'promo/domvela-electronics.html', dir: 'CategoryKLOM' },
      ['PromoPage', page('promo/domvela-electronics', { url_key: 'domvela-electronics' })],
      brand,
    ],
    [
      { name: 'KLOM', url_key: 'klom.html', dir: 'CategoryKLOM' },
      ['PromoPage', page('klom', { company_code: 'KLOM', url_key: 'klom' })],
      brand,
    ],
    [
      { name: 'Clean & Care', url_key: 'voucher-deals-care.html', dir: 'CategoryCnC' },
      ['CategoryService', { dataCategory: 'CategoryCnC', itmData: originOf('voucher-deals-care') }],
      brand,
    ],
    [{ name: 'Voucher', url_key: 'voucher-deals.html' }, ['VoucherDealsPage'], category],
    [
      node('Promo', 'best-deals.html'),
      [
        'ProductCataloguePage',
        {
          itemDetail: { data: { url_key: 'best-deals.html', category_id: '7' }, search: '' },
          itmData: { itm_source: 'splashpage', itm_campaign: 'best-deals' },
        },
      ],
      [],
    ],
    [node('Furnitur', 'furnitur.html'), 'its tree', ['select_content', ...category]],
  ])('a tap on %j opens its page or its subcategories', (entry, expected, names) => {
    const openTree = jest.fn();
    const { opened, events } = afterTap(() => categoryFeedBack(entry, openTree));
    expect(opened).toEqual(expected === 'its tree' ? [] : [expected]);
    expect(openTree).toHaveBeenCalledTimes(expected === 'its tree' ? 1 : 0);
    expect(events.map(({ name }) => name)).toEqual(names);
    expect(getItmOrigin()).toBe(`${entry.url_key.replace('.html', '')}-category`);
  });

  test('without categories it still offers the voucher deals', () => {
    const names = (tree: CategoryNode[] | null) => entriesOf(tree).map(({ name }) => name);
    expect(names(null)).toEqual(['Voucher Deals']);
    expect(names([node('B', 'b.html'), node('A', 'a.html')])).toEqual([
      ...['B', 'A', 'Domvela Electronic', 'KLOM', 'Custom Furniture', 'Clean & Care'],
      'Voucher Deals',
    ]);
  });
});

describe('the category tree', () => {
  const sofa = node('Sofa', 'furniture/sofa.html', node('Sofa L', 'furniture/sofa-l.html'));
  const room = node('Ruang Tamu', 'furniture/ruang-tamu.html', sofa);
  const lamp = node('Lampu', 'furniture/lampu.html');
  const root = node('Furnitur Rumah', 'furnitur.html', room, lamp);

  test('goes two levels down and back up, then lists products', () => {
    const rootPath: Path = [root];
    expect(rowsOf(rootPath)).toEqual([room, lamp]);
    expect([room, lamp].map((row) => leadsDown(rootPath, row))).toEqual([true, false]);

    const roomPath = openRow(rootPath, room) as Path;
    expect(rowsOf(roomPath)).toEqual([sofa]);
    expect(parentPath(roomPath)).toEqual(rootPath);
    expect(parentPath(rootPath)).toBeNull();

    let next: Path | null = rootPath;
    const { opened, events } = afterTap(() => {
      next = openRow(roomPath, sofa);
    });
    expect(next).toBeNull();
    expect(opened).toEqual([
      [
        'ProductCataloguePage',
        {
          itemDetail: { search: '', data: { url_key: sofa.url_key } },
          itmData: { itm_source: 'sofa', itm_campaign: 'sofa' },
          parentData: [sofa],
          referrerPage: 'Home Page',
        },
      ],
    ]);
    expect(events[0]?.data).toMatchObject({ 'Category Name': 'Sofa', 'Category Level': 3 });
  });

  test('lists all products of a category, and passes on the path to it', () => {
    const { opened } = afterTap(() => openCurrent([room, root]));
    expect(opened[0]?.[1]).toMatchObject({
      itmData: {
        itm_source: 'header-description-category-ruang-tamu',
        itm_campaign: 'ruang-tamu',
      },
      parentData: [room, root],
    });
  });

  test('has an order of its own below an entry without a name', () => {
    const rows = Array.from({ length: 14 }, (_, index) => node(`${index}`, `${index}.html`));
    const path: Path = [node('', 'all.html', ...rows)];
    const names = rowsOf(path).map(({ name }) => name);
    expect(names.join()).toBe('4,6,7,0,1,2,3,5,8,9,10,11');
    expect(parentPath([rows[0] as CategoryNode, ...path])).toBeNull();
  });
});

describe('a banner', () => {
  const banner = (fields: Partial<HomeBanner>): HomeBanner => ({
    _id: '1',
    img_src: 'a.webp',
    ...fields,
  });

  test.each<[Partial<HomeBanner>, route: string, key: string, detail: object, string]>([
    [
      { dir: 'ProductCataloguePage', url_key: 'jual/sofa bed', img_alt: 'Hemat 40% - 50% Divude' },
      'ProductCataloguePage',
      'Promo-jual/sofa bed',
      { data: { url_key: 'jual/sofa bed', company_code: 'NWK' }, search: 'sofa bed' },
      'hemat-40-persen---50-',
    ],
    [
      { dir: 'PromoPage', url_key: 'KLOM', category_id: '' },
      'PromoPage',
      'Promo-KLOM',
      { data: { url_key: 'KLOM', company_code: 'KLOM' }, search: '' },
      'klom',
    ],
  ])('%j opens its page', (fields, route, key, itemDetail, campaign) => {
    const tappedBanner = banner(fields);
    const { opened, events } = afterTap(() => openBanner(tappedBanner));
    const itmData = {
      itm_source: `slider-homepage-${campaign}`,
      itm_campaign: campaign,
      promo: campaign,
      bannerData: tappedBanner,
    };
    expect(opened).toEqual([[route, { itemDetail, itmData }, key]]);
    expect(events.map(({ name }) => name)).toEqual(['select_promotion', 'Slider Banner']);
    expect(getItmOrigin()).toBe(itmData.itm_source);
  });

  test('opens a product, an address outside, or nothing', () => {
    const product = banner({ dir: 'ProductDetailPage', url_key: 'sofa-oslo' });
    const { opened } = afterTap(() => openBanner(product));
    expect(opened[0]?.slice(0, 2)).toMatchObject([
      'ProductDetailPage',
      { itemData: { url_key: 'sofa-oslo' } },
    ]);

    resetItmOrigin();
    const outside = banner({ dir: 'Browser', url_key: 'https://domvela.example/a' });
    expect(afterTap(() => openBanner(outside)).opened).toEqual([]);
    expect(openExternal).toHaveBeenCalledWith('https://domvela.example/a');
    expect(getItmOrigin()).toBe('');

    const nowhere = afterTap(() => openBanner(banner({ dir: 'PromoPage' })));
    expect(nowhere).toEqual({ opened: [], events: [] });
  });
});
