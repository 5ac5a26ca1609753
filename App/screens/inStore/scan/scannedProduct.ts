import type { Destination } from '@/navigation/destination';
import type { ProductListItem, ProductVariant } from '@/types/product';

const SOLD_IN_STORES = 10;

/** Puts the scanned variant first. The product page shows the first one. */
const scannedFirst = (variants: ProductVariant[], code: string) => [
  ...variants.filter(({ sku }) => sku === code),
  ...variants.filter(({ sku }) => sku !== code),
];

/**
 * The page of a scanned product. Products that are sold only in stores have a page of their own.
 */
export function pageOfScanned(
  code: string,
  item: ProductListItem | undefined,
  storeName: string,
): Destination | null {
  const variants = scannedFirst(item?.variants ?? [], code);
  const [variant] = variants;
  if (!item || !variant) return null;
  const params = {
    itemData: { ...item, variants },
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
