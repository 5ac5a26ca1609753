import type { Destination } from '@/navigation/destination';
import type { ProductListItem, ProductVariant } from '@/types/product';

const SOLD_IN_STORES = 10;

/** The variant with the code on it comes first: its page shows that one. */
const scannedFirst = (variants: ProductVariant[], code: string) => [
  ...variants.filter(({ sku }) => sku === code),
  ...variants.filter(({ sku }) => sku !== code),
];

/** The page of a product that was scanned: one for all, one for what only stores sell. */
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
