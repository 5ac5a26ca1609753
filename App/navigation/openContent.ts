import { openExternal } from '@/platform/openExternal';
import { PushNamed } from './NavigationService';
import type { ItemDetail, ProductParams } from './params';

interface Target {
  /** A route, a tab or "Browser"; nothing opens without it. */
  dir?: string;
  /** Opened outside the app. */
  address?: string;
  params: {
    itemDetail?: ItemDetail;
    itemData?: ProductParams['itemData'];
    [name: string]: unknown;
  };
  /** Routes under a key of their own stand beside each other. */
  key?: string;
}

/** A product's page takes what it is opened for by another name, which means something else elsewhere. */
const paramsFor = (dir: string, { itemData, ...params }: Target['params']) =>
  dir === 'ProductDetailPage'
    ? { itemData: itemData ?? params.itemDetail?.data, ...params }
    : params;

/** Follows a tap on what editors have put on a page. */
export function openContent({ dir, address, params, key }: Target) {
  if (dir?.toLowerCase() === 'browser') openExternal(address);
  else if (dir) PushNamed(dir, paramsFor(dir, params), key);
}
