import { NavigateTo } from '@/navigation/NavigationService';
import { eventType, measurement, setItmOrigin, trackMixpanel } from '@/shop/analytics';
import type { CategoryNode } from '@/types/category';
import type { MenuEntry } from './menuEntries';

/** The category whose children are on show, then the ones above it, the menu's entry last. */
export type Path = [current: MenuEntry, ...above: MenuEntry[]];

/** Which children of an entry without a name are listed, and in which order. */
const UNNAMED_ORDER = [4, 6, 7, 0, 1, 2, 3, 5, 8, 9, 10, 11];

export function rowsOf([{ name, children = [] }]: Path): CategoryNode[] {
  const rows = name ? children : UNNAMED_ORDER.flatMap((index) => children[index] ?? []);
  return rows.filter((row) => row.name);
}

/** The number of levels in a path; an entry without a name doesn't count. */
const levelOf = (path: Path) => path.filter(({ name }) => name).length;

/** Two levels are listed below an entry; deeper ones are reached through the product list. */
export const leadsDown = (path: Path, { children }: MenuEntry) =>
  Boolean(children?.length) && levelOf(path) <= 1;

/** One level up; null where that is out of the tree. */
export const parentPath = ([, parent, ...others]: Path): Path | null =>
  parent?.name ? [parent, ...others] : null;

const openList = (
  { url_key }: MenuEntry,
  parentData: Path,
  itmData: { itm_source: string; itm_campaign: string },
) =>
  NavigateTo({
    route: 'ProductCataloguePage',
    params: {
      itemDetail: { search: '', data: { url_key } },
      itmData,
      parentData,
      referrerPage: 'Home Page',
    },
  });

/** The products of the category whose children are on show. */
export function openCurrent(path: Path) {
  const [{ name = '' }] = path;
  const slug = encodeURI(name.replaceAll(' ', '-').toLowerCase());
  const itm_source = `header-description-category-${slug}`;
  setItmOrigin(itm_source);
  openList(path[0], path, { itm_source, itm_campaign: slug });
}

/** Handles a tap on a row. Returns the path one level down, or null if the products were opened. */
export function openRow(path: Path, row: CategoryNode): Path | null {
  trackMixpanel(eventType.KATEGORI_BELANJA, {
    'Category Name': row.name,
    'Category Level': levelOf(path) + 1,
  });
  if (leadsDown(path, row)) return [row, ...path];
  const { url_key = '' } = row;
  measurement.logEvent('search', { search_term: url_key });
  const slug = encodeURI((url_key.split('/').at(-1) ?? '').replace('.html', ''));
  openList(row, [row], { itm_source: slug, itm_campaign: slug });
  return null;
}
