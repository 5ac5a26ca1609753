import { eventType, measurement, setItmOrigin, trackMixpanel } from '@/library/analytics';
import type { Destination } from '@/navigation/destination';
import { NavigateTo } from '@/navigation/NavigationService';
import type { CategoryNode } from '@/types/category';

/** A category of the shop, or one of the entries that the menu adds itself. */
export type MenuEntry = Pick<CategoryNode, 'url_key'> & Partial<CategoryNode>;

export const VOUCHER_DEALS = 'Voucher Deals';

const brands: MenuEntry[] = [
  { name: 'Domvela Electronic', url_key: 'domvela-electronics.html' },
  { name: 'KLOM', url_key: 'klom.html', dir: 'CategoryKLOM' },
  { name: 'Custom Furniture', url_key: 'custom-furniture.html', dir: 'CategoryQPM' },
  { name: 'Clean & Care', url_key: 'clean-and-care.html', dir: 'CategoryCnC' },
];

/** A category without a key leads nowhere. */
export const entriesOf = (tree: CategoryNode[] | null): MenuEntry[] => [
  ...(tree?.length ? [...tree.filter(({ url_key }) => url_key), ...brands] : []),
  { name: VOUCHER_DEALS, url_key: 'voucher-deals.html' },
];

type Event = [name: string, properties: Record<string, unknown>];

/** Where an entry leads and what analytics hear of it; without a destination its tree opens. */
export function routeOfEntry(entry: MenuEntry): { destination?: Destination; event?: Event } {
  const { url_key, dir, name = 'Unknown', category_id } = entry;
  const slug = encodeURI(url_key.replace('.html', ''));
  const itmData = { itm_source: `${slug}-category`, itm_campaign: `${slug}-category` };
  const brand: Event = [eventType.VIEW_BRAND_PAGE, { 'Brand Name': name }];
  const category: Event = [
    eventType.KATEGORI_BELANJA,
    { 'Category Name': name, 'Category Level': 1 },
  ];
  const promotion = (data: { url_key: string; company_code?: string }) => ({
    destination: { route: 'PromoPage' as const, params: { itemDetail: { data }, itmData } },
    event: brand,
  });

  if (url_key.includes('domvela-electronics')) return promotion({ url_key: 'domvela-electronics' });
  if (dir === 'CategoryKLOM') return promotion({ company_code: 'KLOM', url_key: 'klom' });
  if (dir)
    return {
      destination: { route: 'CategoryService', params: { dataCategory: dir, itmData } },
      event: brand,
    };
  if (url_key.includes('voucher-deals'))
    return { destination: { route: 'VoucherDealsPage' }, event: category };
  if (['new-arrivals.html', 'best-deals.html'].includes(url_key))
    return {
      destination: {
        route: 'ProductCataloguePage',
        params: {
          itemDetail: { data: { url_key, category_id }, search: '' },
          itmData: { itm_source: 'splashpage', itm_campaign: slug },
        },
      },
    };
  return { event: category };
}

/** Follows a tap on an entry; `openTree` shows the categories below it. */
export function openEntry(entry: MenuEntry, openTree: () => void) {
  const { destination, event } = routeOfEntry(entry);
  setItmOrigin(`${encodeURI(entry.url_key.replace('.html', ''))}-category`);
  if (destination) NavigateTo(destination);
  else measurement.logEvent('select_content', { content_type: 'category', item_id: entry.url_key });
  if (event) trackMixpanel(...event);
  if (!destination) openTree();
}
