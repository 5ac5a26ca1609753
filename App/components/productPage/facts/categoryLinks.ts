import { Push } from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import { eventType, itmSuperProperties, trackMixpanel } from '@/shop/analytics';
import type { Product, ProductVariant } from '@/types/product';

const segments = ['/domvela/', '/domvelastore/'];

/** The key of the product list that a label's link opens; empty if it opens something else. */
export function getLabelUrlKey(link = ''): string {
  const segment = segments.find((each) => link.includes(each));
  return (segment && link.split(segment)[1]?.split('?')[0]) || '';
}

/** Opens a list of products; the page stays below it. */
export function goToPCP(urlKey: string, itmData?: TrackingOrigin) {
  if (!urlKey) return;
  if (itmData) itmSuperProperties(itmData);
  Push(
    'ProductCataloguePage',
    { itemDetail: { data: { url_key: urlKey }, search: '' }, itmData },
    `PDP-${urlKey}`,
  );
}

/** Opens the products with the same label, where its link names a list of them. */
export function handleOnClickLabel(
  { label, label_link, sku }: Partial<ProductVariant>,
  product: Product,
) {
  const urlKey = getLabelUrlKey(label_link);
  if (!urlKey) return;
  goToPCP(urlKey, {
    itm_source: `product-label-pdp-${label}`,
    itm_campaign: label,
    itm_term: sku,
  });
  trackMixpanel(eventType.CLICK_PRODUCT_LABEL_PDP, {
    'Label Name': label || 'none',
    'Item ID': sku || 'none',
    'Item Name': product.name || 'none',
  });
}
