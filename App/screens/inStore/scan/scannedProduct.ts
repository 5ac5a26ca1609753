import { shownVariant } from '@/components/productPage/variants/shownVariant';
import type { Destination } from '@/navigation/destination';
import type { ProductListItem } from '@/types/product';

/** The back end's "yes" in `is_extended` (sold in the app) and `status_retail` (sold in stores). */
const YES = 10;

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
  if (item.is_extended === YES) return { route: 'ProductDetailPage', params };
  const isSoldInStores = item.is_extended === 0 && item.status_retail === YES;
  return isSoldInStores ? { route: 'ProductDetailPageStore', params } : null;
}
