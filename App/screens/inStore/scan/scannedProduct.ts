import { firstVariant } from '@/components/productCard/facts';
import type { Destination } from '@/navigation/destination';
import type { ProductListItem } from '@/types/product';

const SOLD_IN_STORES = 10;

/** The page of a product that was scanned: one for all, one for what only stores sell. */
export function pageOfScanned(
  item: ProductListItem | undefined,
  storeName: string,
): Destination | null {
  const variant = firstVariant(item);
  if (!item || !variant) return null;
  const params = {
    itemData: item,
    storeName,
    isScanned: true,
    itmParameter: {
      itm_source: 'Barcode',
      itm_campaign: 'scan barcode',
      itm_term: variant.sku ?? '',
    },
  };
  if (item.is_extended === SOLD_IN_STORES) return { route: 'ProductDetailPage', params };
  const isSoldHere = item.is_extended === 0 && item.status_retail === SOLD_IN_STORES;
  return isSoldHere ? { route: 'ProductDetailPageStore', params } : null;
}
