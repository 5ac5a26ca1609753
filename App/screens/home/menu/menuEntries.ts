import type { Destination } from '@/navigation/destination';
import { NavigateTo } from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import { eventType, measurement, setItmOrigin, trackMixpanel } from '@/shop/analytics';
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

/** The entries of the menu. Categories without a key are left out, as they lead nowhere. */
export const entriesOf = (tree: CategoryNode[] | null): MenuEntry[] => [
  ...(tree?.length ? [...tree.filter(({ url_key }) => url_key), ...brands] : []),
  { name: VOUCHER_DEALS, url_key: 'voucher-deals.html' },
];

const slugOf = ({ url_key }: MenuEntry) => encodeURI(url_key.replace('.html', ''));

/** Opens the product list of an entry without showing its subcategories. */
function goToPCP(entry: MenuEntry) {
  const { url_key, category_id } = entry;
  const itmData = { itm_source: 'splashpage', itm_campaign: slugOf(entry) };
  setItmOrigin(itmData.itm_source);
  NavigateTo({
    route: 'ProductCataloguePage',
    params: { itemDetail: { data: { url_key, category_id }, search: '' }, itmData },
  });
}

/** The page of a brand, a service or the voucher deals; the shop's categories have none. */
function pageOf({ url_key, dir }: MenuEntry, itmData: TrackingOrigin): Destination | null {
  const promotion = (data: { url_key: string; company_code?: string }): Destination => ({
    route: 'PromoPage',
    params: { itemDetail: { data }, itmData },
  });
  if (url_key.includes('domvela-electronics')) return promotion({ url_key: 'domvela-electronics' });
  if (dir === 'CategoryKLOM') return promotion({ company_code: 'KLOM', url_key: 'klom' });
  if (dir) return { route: 'CategoryService', params: { dataCategory: dir, itmData } };
  return url_key.includes('voucher-deals') ? { route: 'VoucherDealsPage' } : null;
}

/** Follows a tap on an entry; `openTree` shows the categories below it. */
export function categoryFeedBack(entry: MenuEntry, openTree: () => void) {
  const { url_key, name = 'Unknown' } = entry;
  const origin = `${slugOf(entry)}-category`;
  setItmOrigin(origin);

  const page = pageOf(entry, { itm_source: origin, itm_campaign: origin });
  if (!page && ['new-arrivals.html', 'best-deals.html'].includes(url_key)) {
    goToPCP(entry);
    return;
  }
  if (page) NavigateTo(page);
  else measurement.logEvent('select_content', { content_type: 'category', item_id: url_key });

  if (page && page.route !== 'VoucherDealsPage')
    trackMixpanel(eventType.VIEW_BRAND_PAGE, { 'Brand Name': name });
  else trackMixpanel(eventType.KATEGORI_BELANJA, { 'Category Name': name, 'Category Level': 1 });
  if (!page) openTree();
}
