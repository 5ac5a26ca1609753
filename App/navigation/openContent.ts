import { openExternal } from '@/platform/openExternal';
import { PushNamed } from './NavigationService';
import type { PageTarget, ProductParams } from './params';
import { opensAbove } from './rootRouter';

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
  /** Under a key, the same content is returned to. It counts only for pages that open above others. */
  key?: string;
}

/** The product page takes its product as `itemData`, which means something else to other pages. */
const paramsFor = (dir: string, { itemData, ...params }: Target['params']) =>
  dir === 'ProductDetailPage'
    ? { itemData: itemData ?? params.itemDetail?.data, ...params }
    : params;

/** Opens what editors have linked to a tapped part of a page. */
export function openContent({ dir, address, params, key }: Target) {
  if (dir?.toLowerCase() === 'browser') openExternal(address);
  else if (dir) PushNamed(dir, paramsFor(dir, params), opensAbove(dir) ? key : undefined);
}
