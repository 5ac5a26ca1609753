import { afEventNames, eventType, logEvent, trackMixpanel } from '@/shop/analytics';
import { tickedNewestFirst } from '@/shop/cartLines';
import type { CartItem } from '@/types/cart';
import { checkPrice, listOf, listsOf, normalOf, sellingOf } from './lineValues';

export const checkDelivery = (couriers: CartItem['courier_list'], code: string): boolean =>
  Boolean(
    couriers
      ?.map(({ courier_code }) => courier_code)
      .join(';')
      .includes(code),
  );

/** The value of one tracking parameter in the text, where each ends with "&". */
const valueIn = (text: string | undefined, name: string) => {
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

/** What analytics learns about one line when the cart is viewed. */
function viewRecordOf(line: CartItem) {
  const normalPrice = normalOf(line);
  const sellingPrice = sellingOf(line);
  const price = checkPrice(normalPrice, sellingPrice);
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
    'Item Price': normalPrice,
    'Item Price Discount%': price.percentage,
    'Item Quantity': quantity,
    'ITM Campaign': valueIn(line.utm_parameter, 'itm_campaign') ?? 'hanging-cart',
    'ITM Source': valueIn(line.utm_parameter, 'itm_source') ?? 'cart',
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
    'Selling Price': sellingPrice,
    Subtotal: sellingPrice * quantity,
    'Product Digital Stamp': line.digital_stamp?.is_digital_stamp,
    Location: 'Mini Cart',
  };
}

type ViewRecord = ReturnType<typeof viewRecordOf>;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** What analytics learns about all lines together when the cart is viewed. */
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

/** What analytics learns when the cart is viewed: a record for each line, and one for all. */
export function viewRecordsOf(lines: CartItem[]) {
  const rows = lines.map(viewRecordOf);
  return { rows, bundle: viewBundleOf(rows) };
}

/** Reports to analytics that the shopper sees the cart. */
export function reportCartView(lines: CartItem[]) {
  const { rows, bundle } = viewRecordsOf(lines);
  trackMixpanel(eventType.LANJUT_KE_KERANJANG, bundle);
  for (const row of rows) trackMixpanel(eventType.LANJUT_KE_KERANJANG_ITEM, row);
}

/** Reports to analytics that the ticked lines go to the payment. */
export function reportCheckout(lines: CartItem[]) {
  const tickedLines = tickedNewestFirst(lines);
  logEvent(afEventNames.af_initiated_checkout, {
    af_price: tickedLines.map(sellingOf),
    af_content_id: listOf(tickedLines, 'sku'),
    af_quantity: tickedLines.map(({ qty_ordered }) => Number(qty_ordered) || 1),
    af_currency: 'IDR',
  });
}
