import { reduction } from '@/shop/prices';
import type { Price, ProductListItem, ProductVariant } from '@/types/product';
import type { TrackedHit } from '@/types/search';

/** Lists show the first variant of a product. */
export const firstVariant = (item?: Partial<ProductListItem>): ProductVariant | undefined =>
  item?.variants?.[0];

export const skuOf = (item?: Partial<ProductListItem>): string => firstVariant(item)?.sku ?? '';

export const firstPrice = (item?: Partial<ProductListItem>): Price =>
  firstVariant(item)?.prices?.[0] ?? { price: 0, special_price: 0 };

export const isReduced = ({ special_price }: Price): boolean => special_price > 0;

export const sellingPrice = (price: Price): number =>
  isReduced(price) ? price.special_price : price.price;

/** The product isn't sold online: there is nothing to share, to wish for or to deliver. */
export const isStoreOnly = (product?: { is_extended?: number } | null): boolean =>
  product?.is_extended === 0;

/** With this label the shopper gets two pieces for each one that is paid. */
export const isBuyOneGetOne = (variant?: Partial<ProductVariant> | null): boolean =>
  variant?.label?.toLowerCase() === 'buy 1 get 1';

/** In whole percent. */
export const discountOf = ({ price, special_price }: Price): number =>
  reduction(price, special_price || price).discount;

/** The average of many stars: 4.25 → 4.3 */
export const inTenths = (rating: number): number => Math.round(rating * 10) / 10;

const isNew = (item: ProductListItem) => firstVariant(item)?.label === 'New Arrivals';

/** A new product looks available even while it is out of stock. */
export const looksAvailable = (item: ProductListItem): boolean =>
  item.is_in_stock !== 0 || isNew(item);

export function stockText(item: ProductListItem): string {
  if (item.is_in_stock !== 0) return '';
  return isNew(item) ? 'Coming Soon' : 'Stok Habis';
}

export const isInFlashSale = ({ events }: ProductListItem): boolean =>
  events?.[0]?.company_code === 'UVR' && events[0].url_key === 'flash-sale';

type Delivery = '' | 'Instant Delivery' | 'Sameday Delivery' | 'Sameday & Instant';

/** The names of the two fast delivery methods. They differ between lists. */
export interface DeliveryWords {
  instant: string;
  sameDay: string;
}

/** Each courier's fast delivery by name, or "other"; "gosend" may have several names or none. */
function waysOf(item: ProductListItem, words: DeliveryWords, hit?: TrackedHit): string[] {
  const { can_gosend, express_courier } = firstVariant(item) ?? {};
  const options = can_gosend ?? [];
  if (hit)
    return (hit.express_courier_provider ?? []).flatMap((provider) => {
      if (provider === 'bluebird') return words.instant;
      return provider === 'gosend' ? options.map(String) : 'other';
    });
  const offers = (method: string) =>
    options.some((way) => typeof way === 'object' && way.delivery_method === method);
  return (express_courier ?? []).map(({ carrier_id }) => {
    if (carrier_id === 23 || (carrier_id === 7 && offers('instant_delivery'))) return words.instant;
    return carrier_id === 8 && offers('same_day') ? words.sameDay : 'other';
  });
}

/** The first fast method gives the badge its text. Any further courier changes it to both. */
export function deliveryBadge(
  item: ProductListItem,
  words: DeliveryWords,
  hit?: TrackedHit,
): Delivery {
  const ways = waysOf(item, words, hit);
  const index = ways.findIndex((way) => way === words.instant || way === words.sameDay);
  if (index < 0) return '';
  if (index < ways.length - 1) return 'Sameday & Instant';
  return ways[index] === words.instant ? 'Instant Delivery' : 'Sameday Delivery';
}
