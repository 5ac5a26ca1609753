import { shownVariant } from '@/components/productPage/variants/shownVariant';
import type { Destination } from '@/navigation/destination';
import type { ProductListItem } from '@/types/product';

const SOLD_IN_STORES = 10;

/**
 * The page of a scanned product. Products that are sold only in stores have a page of their own. A
 * code that names no variant, such as one of the maker's, leads to the default one.
 */
export function pageOfScanned(
  code: string,
  item: ProductListItem | undefined,
  storeName: string,
): Destination | null {
  const variant = item && shownVariant(item, null, { chosenSku: code });
  if (!variant) return null;
  const params = {
    itemData: { ...item, variants: item.variants.filter((each) => each === variant) },
    chosenSku: variant.sku === code ? code : undefined,
    storeName,
    isScanned: true,
    itmParameter: {
      itm_source: 'Barcode',
      itm_campaign: 'scan barcode',
      itm_term: variant.sku,
    },
  };
  if (item.is_extended === SOLD_IN_STORES) return { route: 'ProductDetailPage', params };
  const isSoldHere = item.is_extended === 0 && item.status_retail === SOLD_IN_STORES;
  return isSoldHere ? { route: 'ProductDetailPageStore', params } : null;
}
