import {
  addToWishlist,
  afEventNames,
  eventName,
  eventType,
  logEvent,
  measurement,
  pageTypeVue,
  type RecommendationEvent,
  trackClickEvent,
  trackMixpanel,
} from '@/shop/analytics';
import type { CartItem } from '@/types/cart';
import { checkPrice, listOf, listsOf, normalOf, sellingOf } from './lineValues';

export const categoryPath = ({ breadcrumbs }: CartItem): string =>
  [0, 1, 2].map((index) => breadcrumbs?.[index] || '-').join('>');

/** The customer who removes the lines, and the page that opened the cart. */
interface Remover {
  userId?: string | number;
  referrerPage?: string;
}

const reportClick = (
  event: RecommendationEvent['eventName'],
  lines: CartItem[],
  { userId, referrerPage }: Remover,
  fullPriceKey: 'normal_price' | 'price' = 'normal_price',
) =>
  trackClickEvent({
    userId,
    pageType: pageTypeVue.CART,
    productList: lines.map(({ sku, prices }) => ({
      product_id: sku,
      price: String(prices?.selling_price || prices?.[fullPriceKey] || 0),
    })),
    eventName: event,
    fromPage: referrerPage,
  });

/** Reports that one line was removed from the cart, or moved to the wishlist. */
export function reportRemoval(line: CartItem, isMoved: boolean, remover: Remover) {
  const { sku, name, brand, category, prices, row_total } = line;
  measurement.logEvent('remove_from_cart', {
    currency: 'IDR',
    items: [
      {
        item_id: sku ?? '',
        item_name: name ?? '',
        item_brand: brand ?? '',
        item_category: category?.name ?? '',
        price: prices?.selling_price ?? '',
      },
    ],
    value: row_total ?? '',
  });
  reportClick(eventName.REMOVE_FROM_CART, [line], remover, 'price');
  if (!isMoved)
    logEvent(afEventNames.remove_from_cart, {
      af_content_id: sku || '',
      af_content_type: categoryPath(line),
    });
  trackMixpanel(eventType.DELETE_ITEM, {
    'Button Clicked': isMoved ? 'Pindah Wishlist' : 'Hapus Barang',
    'Item ID': sku ?? '',
  });
}

/** Reports the product of a moved line as added to the wishlist. */
export function reportMove(line: CartItem, remover: Remover) {
  reportClick(eventName.ADD_TO_WISHLIST, [line], remover, 'price');
  logEvent(afEventNames.af_add_to_wishlist, {
    af_price: sellingOf(line),
    af_content_id: line.sku || '',
    af_content_type: categoryPath(line),
    af_currency: 'IDR',
  });
  const [first = '-', second = '-', third = '-', fourth = '-'] = line.breadcrumbs ?? [];
  addToWishlist({
    itemId: line.sku ?? '',
    itemName: line.brand ?? '',
    itemCategoryLevel1: first,
    itemCategoryLevel2: second,
    itemCategoryLevel3: third,
    itemCategoryLevel4: fourth,
  });
}

/** Reports that several lines were removed at once. */
export function reportRemovals(lines: CartItem[], location: string, remover: Remover) {
  reportClick(eventName.REMOVE_FROM_CART, lines, remover);
  logEvent(afEventNames.remove_from_cart, {
    af_content_id: listOf(lines, 'sku'),
    af_content_type: lines.map(categoryPath),
  });
  trackMixpanel(eventType.HAPUS_ITEM_CART, {
    Location: location,
    'Item ID': listOf(lines, 'sku'),
    'Item Name': listOf(lines, 'name'),
    'Total Item': lines.length,
  });
  for (const { sku, name } of lines)
    trackMixpanel(eventType.HAPUS_DETAIL_ITEM_CART, {
      Location: 'Cart',
      'Item ID': sku || 'none',
      'Item Name': name || 'none',
    });
}

function wishRecordOf(line: CartItem) {
  const price = checkPrice(normalOf(line), sellingOf(line));
  const [first = 'none', second = 'none', third = 'none'] = line.breadcrumbs ?? [];
  const [attribute] = line.attributes ?? [];
  return {
    'Item Name': line.name?.toLowerCase() ?? 'none',
    'Item Category LV 1': first,
    'Item Category LV 2': second,
    'Item Category LV 3': third,
    'Item Price': normalOf(line),
    'Discount?': price.bool,
    'Discount Amount': price.amount,
    'Item ID': line.sku ?? 'Unknown',
    'Item Brand': line.brand ?? 'Unknown',
    'Item Colour':
      (attribute?.attribute_name?.includes('color') && attribute.attribute_value) || 'Mix',
    'Stock Available?': line.status !== false && line.max_qty !== 0,
    'Selling Price': sellingOf(line),
  };
}

/** Reports that several lines were moved to the wishlist at once. */
export function reportMoves(lines: CartItem[], remover: Remover) {
  reportClick(eventName.ADD_TO_WISHLIST, lines, remover);
  reportClick(eventName.REMOVE_FROM_CART, lines, remover);
  logEvent(afEventNames.af_add_to_wishlist, {
    af_price: lines.map(sellingOf),
    af_content_id: listOf(lines, 'sku'),
    af_content_type: lines.map(categoryPath),
    af_currency: 'IDR',
  });
  const rows = lines.map(wishRecordOf);
  trackMixpanel(eventType.PINDAHKAN_KE_WISHLIST, {
    ...listsOf(rows, Object.keys(rows[0] ?? {}) as (keyof (typeof rows)[number])[]),
    'Total Item': lines.length,
    Location: 'Cart',
  });
  for (const row of rows)
    trackMixpanel(eventType.PINDAHKAN_KE_WISHLIST_ITEM, { ...row, Location: 'Cart' });
}
