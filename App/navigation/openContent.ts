import { openExternal } from '@/platform/openExternal';
import { PushNamed } from './NavigationService';
import type { PageTarget, ProductParams, StackParams } from './params';

interface Target {
  /** A route, a tab or "Browser"; nothing opens without it. */
  dir?: string;
  /** Opened outside the app. */
  address?: string;
  params: {
    itemDetail?: PageTarget;
    itemData?: ProductParams['itemData'];
    [name: string]: unknown;
  };
  /** The key of the route. By default, all links to the same content share one. */
  key?: string;
}

/**
 * The pages that show what their parameters name. With a key, they open above the page that links
 * to them, and lead back there. To all other pages, a link returns if they are open.
 */
const contentPages = new Set<string>([
  'ProductCataloguePage',
  'AlgoliaProductCataloguePage',
  'ProductDetailPage',
  'PromoPage',
  'ZimoStatic',
] satisfies (keyof StackParams)[]);

/** The product page takes its product as `itemData`, which means something else to other pages. */
const paramsFor = (dir: string, { itemData, ...params }: Target['params']) =>
  dir === 'ProductDetailPage'
    ? { itemData: itemData ?? params.itemDetail?.data, ...params }
    : params;

function keyOf({ itemDetail, itemData }: Target['params']) {
  const { url_key } = itemDetail?.data ?? itemData ?? {};
  return url_key && `Content-${url_key}`;
}

/** Opens what editors have linked to a tapped part of a page. */
export function openContent({ dir, address, params, key = keyOf(params) }: Target) {
  if (dir?.toLowerCase() === 'browser') openExternal(address);
  else if (dir) PushNamed(dir, paramsFor(dir, params), contentPages.has(dir) ? key : undefined);
}
