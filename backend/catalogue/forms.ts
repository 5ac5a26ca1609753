import type { Product, ProductListItem, ProductStock, StockLocation } from '@/types/product';
import type { SearchHit } from '@/types/search';
import type { StoredLine } from '../stored';
import { timeText } from '../time';
import { findVariant } from './products';
import { stores } from './stores';

/** The fields of a product that lists contain. */
export const toListItem = (product: Product): ProductListItem => ({
  name: product.name,
  url_key: product.url_key,
  brand: product.brand,
  is_in_stock: product.is_in_stock,
  is_extended: product.is_extended,
  status_retail: product.status_retail,
  variants: product.variants,
  multivariants: product.multivariants,
  review: product.review,
  events: product.events,
});

/**
 * A product as in lists, with this variant first. So the wishlist shows the variant that the
 * customer chose.
 */
export function listItemOf(sku: string): ProductListItem | undefined {
  const match = findVariant(sku);
  if (!match) return undefined;
  const otherVariants = match.product.variants.filter((variant) => variant !== match.variant);
  return { ...toListItem(match.product), variants: [match.variant, ...otherVariants] };
}

/** The one variant with a single piece in stock. */
const LAST_PIECE = '10000501';

/** How many pieces of a variant there are in all. */
export function quantityOf(sku: string): number {
  const variant = findVariant(sku)?.variant;
  if (!variant?.is_in_stock) return 0;
  if (sku === LAST_PIECE) return 1;
  return variant.is_limited_stock ? 2 + (Number(sku) % 3) : 4 + (Number(sku) % 37);
}

/** The stores from which deliveries around Jakarta are free. */
const MALLS: Record<string, string> = { H101: 'pickup_mall_a', H102: 'pickup_mall_b' };

/** The stock of a partner, who sends the goods itself. Shoppers can't pick them up. */
const partner = (qty: number): StockLocation => ({
  pickup_code: 'M901',
  qty,
  show_store: false,
  store: { name: 'Gudang Mitra', store_code: 'M901' },
});

const warehouse = (qty: number): StockLocation => ({
  pickup_code: 'DC',
  qty,
  show_store: false,
  store: { name: 'Gudang', store_code: 'DC' },
});

/** The stores and warehouses that have a variant. The larger its stock, the more stores have it. */
function locationsOf(sku: string, total: number): StockLocation[] {
  if (findVariant(sku)?.product.supplier?.supplier_alias === 'FMQ') return [partner(total)];
  const inWarehouse = total > 12 ? Math.floor(total / 3) : 0;
  const inStores = total - inWarehouse;
  const stockedStores = stores
    .filter((_, index) => (Number(sku) + index) % 3 !== 0)
    .slice(0, Math.min(6, Math.ceil(inStores / 5)));
  return [
    ...stockedStores.map((store, index) => ({
      pickup_code: MALLS[store.store_code] ?? `pickup_${store.store_code}`,
      qty: Math.floor((inStores + stockedStores.length - 1 - index) / stockedStores.length),
      show_store: true,
      store: { name: store.name, store_code: store.store_code },
      pickup_data: { geolocation: store.geolocation, address_line_2: store.address },
    })),
    ...(inWarehouse ? [warehouse(inWarehouse)] : []),
  ];
}

export function stockOf(sku: string): Required<ProductStock> {
  const total = quantityOf(sku);
  return { global_stock_qty: total, location: total ? locationsOf(sku, total) : [] };
}

/** A variant as a line of the cart. */
export function cartItemOf(sku: string, now: Date): StoredLine | undefined {
  const match = findVariant(sku);
  if (!match) return undefined;
  const { product, variant } = match;
  const price = variant.prices[0] ?? { price: 0, special_price: 0 };
  return {
    id: Number(sku),
    sku,
    name: product.name,
    url_key: product.url_key,
    brand: product.brand?.name,
    qty_ordered: 1,
    is_checked: true,
    status: quantityOf(sku) > 0,
    max_qty: quantityOf(sku),
    is_error: false,
    created_at: timeText(now),
    primary_image_url: variant.images?.[0]?.image_url,
    is_extended: product.is_extended,
    attributes: variant.attributes?.map(
      ({ attribute_name = '', attribute_label, attribute_option }) => ({
        attribute_name,
        attribute_label,
        attribute_value: attribute_option?.option_value,
      }),
    ),
    prices: {
      normal_price: price.price,
      selling_price: price.special_price || price.price,
      price: price.price,
      // A fee for products that two people have to carry.
      handling_fee_adjust: Number(product.weight) >= 60 ? 25000 : 0,
      modified_description: '',
    },
    row_total: price.special_price || price.price,
    label: { UVR: variant.label ?? '', NWK: variant.label ?? '' },
    marketing: { cart_rules: '%5B%5D', event: product.events ?? [] },
    digital_stamp: { is_digital_stamp: false, stamp_used: 0 },
    free_items:
      variant.label === 'Buy 1 Get 1'
        ? [
            {
              sku,
              name: product.name,
              url_key: product.url_key,
              primary_image_url: variant.images?.[0]?.image_url,
              is_extended: product.is_extended,
              qty_ordered: 1,
            },
          ]
        : undefined,
    utm_parameter: '',
    breadcrumbs: product.breadcrumb?.map(({ name }) => name),
    category: { name: product.breadcrumb?.at(-1)?.name },
    courier_list: [{ courier_code: 'regular', courier_id: 1 }],
    can_pickup: true,
    can_delivery: true,
  };
}

/** A product as a record of the hosted search service, with all fields that it filters by. */
export function toSearchHit(product: Product): SearchHit & Record<string, unknown> {
  const firstVariant = product.variants[0];
  const price = firstVariant?.prices[0] ?? { price: 0, special_price: 0 };
  const swatches = Object.entries(product.multivariants?.attributes?.extra_information ?? {});
  const fastDelivery = firstVariant?.can_gosend?.length
    ? ['Sameday Delivery', 'Instant Delivery']
    : [];
  return {
    objectID: firstVariant?.sku ?? product.url_key,
    sku: firstVariant?.sku ?? '',
    name: product.name,
    url_key: product.url_key,
    brand: { name: product.brand?.name ?? '' },
    is_in_stock: product.is_in_stock,
    images: firstVariant?.images ?? [],
    prices: price,
    attributes: firstVariant?.attributes,
    selling_price: price.special_price || price.price,
    label: { UVR: firstVariant?.label ?? '', NWK: firstVariant?.label ?? '' },
    multivariants: product.multivariants,
    review: product.review,
    events: product.events,
    express_courier_provider: fastDelivery.length ? ['gosend'] : [],
    can_gosend: fastDelivery,
    status: 10,
    company_code: { NWK: 10 },
    colour: swatches.map(
      ([choice, value]) => `${value}|${choice.replace('color~', '').toUpperCase()}`,
    ),
    delivery_method: [
      'Regular Delivery',
      'Pickup',
      ...fastDelivery,
      // The shop's own vans deliver what is too heavy for couriers.
      ...(Number(product.weight) > 12 ? ['Ownfleet Delivery'] : []),
    ],
  };
}
