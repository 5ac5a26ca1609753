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
} from '@/library/analytics';
import type { Amount, CartItem } from '@/types/cart';

const amount = (value?: Amount) => Number(value) || 0;
const normalOf = ({ prices }: CartItem) => amount(prices?.normal_price);
const sellingOf = ({ prices }: CartItem) => amount(prices?.selling_price);

/** How the price now differs from the price before, as the events name it. */
export function checkPrice(normal: number, selling: number) {
  const isChanged = normal !== selling;
  const percentage = Math.floor(((normal - selling) / normal) * 100);
  return {
    bool: isChanged,
    amount: !isChanged ? 0 : normal > selling ? normal - selling : selling,
    percentage: isChanged && Number.isFinite(percentage) ? percentage : 0,
  };
}

export const checkDelivery = (couriers: CartItem['courier_list'], code: string): boolean =>
  Boolean(
    couriers
      ?.map(({ courier_code }) => courier_code)
      .join(';')
      .includes(code),
  );

/** The value of a tracking parameter, each of which ends in "&". */
const originIn = (text: string | undefined, name: string) => {
  const value = text?.match(new RegExp(`${name}=(.+?)&`))?.[1];
  return value && encodeURI(value);
};

/** The name of the first rule that the cart applied to the line. */
function firstRule(rules = ''): string {
  try {
    const text = rules
      .replace(/%u([\da-f]{4})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16)))
      .replace(/%([\da-f]{2})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16)));
    return JSON.parse(text || '[]')[0]?.name || '';
  } catch {
    return '';
  }
}

/** What the cart's view says of one line. */
function viewRecordOf(line: CartItem) {
  const normal = normalOf(line);
  const selling = sellingOf(line);
  const price = checkPrice(normal, selling);
  const quantity = Number(line.qty_ordered) || 1;
  const [first, second, third] = line.breadcrumbs ?? [];
  const rule = firstRule(line.marketing?.cart_rules);
  const pos = line.prices?.modified_description || '';
  const label = line.label?.NWK?.split('|')[0] || '';
  return {
    'Discount Amount': price.amount,
    'Discount?': price.bool,
    'Instant Delivery?': checkDelivery(line.courier_list, 'instant'),
    'Item Brand': line.brand || 'no-brand',
    'Item Category LV1': first || '',
    'Item Category LV2': second || '',
    'Item Category LV3': third || '',
    'Item Colour': line.attributes?.[0]?.attribute_value || 'Mix',
    'Item ID': line.sku,
    'Item Name': (line.name || line.url_key || '').toLowerCase(),
    'Item Price': normal,
    'Item Price Discount%': price.percentage,
    'Item Quantity': quantity,
    'ITM Campaign': originIn(line.utm_parameter, 'itm_campaign') ?? 'hanging-cart',
    'ITM Source': originIn(line.utm_parameter, 'itm_source') ?? 'cart',
    'ITM Term': line.sku || '',
    'Label Promo Marketing': rule,
    'Label Promo POS': pos,
    'Ownfleet?': checkDelivery(line.courier_list, 'ownfleet'),
    'Pickup?': line.can_pickup ?? true,
    'Promo Label': label,
    'Promo?': Boolean(label),
    'Promo Marketing?': Boolean(rule),
    'Promo POS?': Boolean(pos),
    'Regular Delivery?': line.can_delivery ?? true,
    'Services Amount': line.prices?.handling_fee_adjust || 0,
    'Selling Price': selling,
    Subtotal: selling * quantity,
    'Product Digital Stamp': line.digital_stamp?.is_digital_stamp,
    Location: 'Mini Cart',
  };
}

type ViewRecord = ReturnType<typeof viewRecordOf>;

/** The values that several records have for one property. */
const listOf = <Row extends object, Key extends keyof Row>(rows: Row[], key: Key) =>
  rows.map((row) => row[key]);

const listsOf = <Row extends object, Key extends keyof Row>(rows: Row[], keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, listOf(rows, key)]));

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** What the cart's view says of all lines together. */
const viewBundleOf = (rows: ViewRecord[]) => ({
  'Cart Amount': sum(listOf(rows, 'Item Price')) - sum(listOf(rows, 'Discount Amount')),
  ...listsOf(rows, [
    'Discount Amount',
    'Discount?',
    'Instant Delivery?',
    'Item Brand',
    'Item Category LV1',
    'Item Category LV2',
    'Item Category LV3',
    'Item Colour',
    'Item ID',
    'Item Name',
    'Item Price',
    'Item Quantity',
  ]),
  'Item Rating': rows.map(() => ''),
  'Item Total': rows.length,
  ...listsOf(rows, ['Ownfleet?', 'Pickup?', 'Promo?', 'Regular Delivery?']),
  'Sale Item?': listOf(rows, 'Discount?'),
  'Stock Available?': rows.map(() => true),
  'Suggested Item?': listOf(rows, 'ITM Campaign').map((campaign) =>
    campaign.includes('suggestion'),
  ),
  ...listsOf(rows, ['Product Digital Stamp', 'Selling Price', 'Subtotal']),
  Location: 'Mini Cart',
});

/** All that is told of the cart's view, and of the ticked lines when they go to the payment. */
export function cartRecordsOf(lines: CartItem[]) {
  const mixpanelData = lines.map(viewRecordOf);
  const appsflyerData = lines
    .filter(({ is_checked }) => is_checked)
    .map((line) => ({
      'Selling Price': sellingOf(line),
      'Item ID': line.sku,
      'Item Quantity': Number(line.qty_ordered) || 1,
    }));
  return {
    mixpanelData,
    mixpanelDataBundle: viewBundleOf(mixpanelData),
    appsflyerData,
    appsflyerDataBundle: {
      'Selling Price': listOf(appsflyerData, 'Selling Price'),
      'Item ID': listOf(appsflyerData, 'Item ID'),
      'Item Quantity': listOf(appsflyerData, 'Item Quantity'),
    },
  };
}

/** Tells that the shopper looks at the cart. */
export function reportCartView({
  mixpanelData,
  mixpanelDataBundle,
}: ReturnType<typeof cartRecordsOf>) {
  trackMixpanel(eventType.LANJUT_KE_KERANJANG, mixpanelDataBundle);
  for (const record of mixpanelData) trackMixpanel(eventType.LANJUT_KE_KERANJANG_ITEM, record);
}

export const categoryPath = ({ breadcrumbs }: CartItem): string =>
  [0, 1, 2].map((index) => breadcrumbs?.[index] || '-').join('>');

/** Who takes lines out of the cart, and from where the cart was opened. */
export interface Remover {
  userId?: string | number;
  referrerPage?: string;
}

const reportClick = (
  event: RecommendationEvent['eventName'],
  lines: CartItem[],
  { userId, referrerPage }: Remover,
  unreduced: 'normal_price' | 'price' = 'normal_price',
) =>
  trackClickEvent({
    userId,
    pageType: pageTypeVue.CART,
    productList: lines.map(({ sku, prices }) => ({
      product_id: sku,
      price: String(prices?.selling_price || prices?.[unreduced] || 0),
    })),
    eventName: event,
    fromPage: referrerPage,
  });

/** One line goes, for good or to the wishlist. */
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

/** One line has become a wish. */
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

/** Several lines have gone at once. */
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

/** Several lines have become wishes at once. */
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
