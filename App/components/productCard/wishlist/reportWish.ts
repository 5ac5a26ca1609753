import AppConfig from '@/config/AppConfig';
import { send } from '@/http/send';
import {
  addToWishlist,
  type EngagementWishlistItem,
  eventType,
  logEvent,
  trackMixpanel,
} from '@/shop/analytics';
import { requests } from '@/shop/requests';
import type { Product, ProductListItem, ProductStock } from '@/types/product';
import { firstPrice, firstVariant, isReduced, skuOf } from '../facts';

function colourOf(item: ProductListItem): string {
  const attribute = firstVariant(item)?.attributes?.[0];
  const colour = attribute?.attribute_option?.option_value;
  return (attribute?.attribute_name?.includes('color') && colour) || 'Mix';
}

/**
 * Reports a new wish, the first variant of the item, to analytics. A card reports the current price
 * and the name, a product page the normal price and the brand; they use different words for missing
 * values.
 */
export function trackWishAdded(
  item: ProductListItem,
  { breadcrumb }: Pick<Product, 'breadcrumb'>,
  stock: ProductStock | null | undefined,
  route: string,
  isOnOwnPage = false,
) {
  const unknownText = isOnOwnPage ? 'none' : 'Unknown';
  const variant = firstVariant(item);
  const sku = variant?.sku ?? '';
  const category = (level: 1 | 2 | 3 | 4) => breadcrumb?.[level - 1]?.name || '-';

  const image = variant?.images?.[0]?.image_url ?? '';
  addToWishlist({
    itemId: sku,
    itemName: (isOnOwnPage ? item.brand?.name : item.name) ?? '',
    itemCategoryLevel1: category(1),
    itemCategoryLevel2: category(2),
    itemCategoryLevel3: category(3),
    itemCategoryLevel4: category(4),
    itemImageUrl: image && AppConfig.imageURL + image.replace(AppConfig.imageURL, ''),
  } as EngagementWishlistItem);

  const price = firstPrice(item);
  trackMixpanel(eventType.WISHLIST, {
    'Item Name': item.name?.toLowerCase() || 'none',
    'Item Category LV 1': category(1),
    'Item Category LV 2': category(2),
    'Item Category LV 3': category(3),
    'Item Price': price.price,
    'Discount?': isReduced(price),
    'Discount Amount':
      price.price >= price.special_price ? price.price - price.special_price : price.special_price,
    'Item ID': sku || unknownText,
    'Item Brand': item.brand?.name || unknownText,
    'Item Colour': colourOf(item),
    'Stock Available?': (stock?.global_stock_qty ?? 0) > 0,
    'Selling Price': price.special_price,
    Location: route,
  });
  logEvent('af_add_to_wishlist', {
    af_price: isOnOwnPage ? price.price || price.special_price : price.special_price || price.price,
    af_content_id: sku || unknownText,
    af_content_type: [category(1), category(2), category(3)].join('>'),
    af_currency: 'IDR',
  });
}

/** Reports a wish made on a card. It first loads the details that a card lacks. */
export async function reportWish(item: ProductListItem, route: string) {
  const detail = await send(requests.getProductDetail, item.url_key);
  const stock = await send(requests.getProductStock, skuOf(item), '', '');
  trackWishAdded(item, detail.data?.data ?? {}, stock.data?.data, route);
}
