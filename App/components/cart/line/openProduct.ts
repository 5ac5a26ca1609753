import { Navigate } from '@/navigation/NavigationService';
import { setItmOrigin } from '@/shop/analytics';
import type { CartItem, FreeItem } from '@/types/cart';
import { isStoreOnly } from '../../productCard/facts';

/** Opens the page of a product in the cart, unless only stores sell it. */
export function openProduct({ sku, url_key, prices, is_extended }: CartItem | FreeItem) {
  if (isStoreOnly({ is_extended }) || !url_key) return;
  setItmOrigin('cart');
  const { normal_price, selling_price = 0 } = prices ?? {};
  const price = Number(normal_price ?? selling_price);
  const specialPrice = Number(selling_price);
  const variantPrices = price
    ? [{ price, special_price: specialPrice === price ? 0 : specialPrice }]
    : [];
  Navigate('ProductDetailPage', {
    itemData: { url_key, variants: [{ sku, prices: variantPrices }] },
    chosenSku: sku,
    itmParameter: { itm_source: 'cart', itm_campaign: 'hanging-cart', itm_term: sku || '' },
    fromPage: 'cart',
  });
}
