import type { Id } from '@/types/readers';
import {
  byKey,
  flag,
  id,
  list,
  maybe,
  needed,
  number,
  orEmpty,
  type Read,
  record,
  text,
  withRaw,
  word,
} from './readers';

/** Amounts are whole rupiah; some arrive as texts. */
export type Amount = number | string;

export const DigitalStamp = record({
  is_digital_stamp: maybe(flag),
  stamp_used: maybe(number),
});
export type DigitalStamp = Read<typeof DigitalStamp>;

/** How the shopper gets a line. A home delivery has no `pickup` and no `store_code`. */
export const Shipping = record({
  pickup: maybe(
    record({
      pickup_code: text,
    }),
  ),
  delivery_method: maybe(text),
  store_code: maybe(text),
});
export type Shipping = Read<typeof Shipping>;

const CartPrices = record({
  normal_price: maybe(number),
  selling_price: maybe(number),
  price: maybe(number),
  /** The service fee. */
  handling_fee_adjust: maybe(number),
  modified_description: maybe(text),
});

export const FreeItem = record({
  sku: text,
  name: text,
  qty_ordered: maybe(number),
  primary_image_url: maybe(text),
  url_key: maybe(text),
  is_extended: maybe(number),
  prices: maybe(CartPrices),
});
export type FreeItem = Read<typeof FreeItem>;

export const CartItem = record({
  id: maybe(id),
  sku: text,
  name: text,
  url_key: maybe(text),
  brand: maybe(text),
  qty_ordered: number,
  /** A line without it isn't shown. */
  is_checked: maybe(flag),
  /** False when the product can't be bought. A `max_qty` of 0 says the same. */
  status: maybe(flag),
  max_qty: maybe(number),
  is_error: maybe(flag),
  created_at: maybe(text),
  primary_image_url: maybe(text),
  is_extended: maybe(number),
  attributes: maybe(
    list(
      record({
        attribute_name: maybe(text),
        attribute_label: maybe(text),
        attribute_value: maybe(text),
      }),
    ),
  ),
  prices: maybe(CartPrices),
  row_total: maybe(number),
  /** By company code: labels, separated by "|". */
  label: maybe(byKey(text)),
  /** `cart_rules` is escaped JSON of a list of rules with a `name`. */
  marketing: maybe(
    record({
      cart_rules: maybe(text),
      event: maybe(
        list(
          record({
            url_key: maybe(text),
          }),
        ),
      ),
    }),
  ),
  digital_stamp: maybe(withRaw(DigitalStamp)),
  free_items: maybe(list(FreeItem)),
  utm_parameter: maybe(text),
  breadcrumbs: maybe(list(orEmpty(text))),
  category: maybe(
    record({
      name: maybe(text),
    }),
  ),
  courier_list: maybe(
    list(
      record({
        courier_code: maybe(text),
        courier_id: maybe(number),
      }),
    ),
  ),
  can_pickup: maybe(flag),
  can_delivery: maybe(flag),
  shipping: maybe(Shipping),
});
export type CartItem = Read<typeof CartItem>;

const CartErrors = record({
  message: maybe(text),
  data: maybe(
    record({
      /** "global" for what concerns the whole cart. */
      type: word<'items' | 'global'>(),
      items: maybe(
        list(
          record({
            sku: text,
            message: text,
          }),
        ),
      ),
    }),
  ),
});

export const Cart = record({
  /** What makes it a cart; an empty one may come without a list. */
  minicart_id: needed(text),
  device: maybe(id),
  items: list(CartItem),
  subtotal: maybe(number),
  total_qty: maybe(number),
  total_qty_item: maybe(number),
  errors: maybe(CartErrors),
});
export type Cart = Read<typeof Cart>;

/** A line as a change of the cart names it. */
export interface CartLine {
  sku: string;
  qty_ordered: number;
  is_checked: boolean;
  is_product_scanned?: number;
  utm_parameter?: string;
  digital_stamp?: DigitalStamp;
  /**
   * With `shipping`, `qty_ordered` is added to the quantity in the cart; without, it replaces that
   * quantity.
   */
  shipping?: Shipping;
}

/** What shall be changed of a line. */
export type LineChange = Pick<CartLine, 'sku'> & Partial<CartLine>;

export interface CartChange {
  items: LineChange[];
  device_token?: string;
  store_code_new_retail?: string;
  customer?: { customer_id?: Id };
}

export interface CartRemoval {
  items: { sku: string; name?: string; digital_stamp?: DigitalStamp }[];
}

export interface CartProcess {
  minicart_id?: string;
  device?: Id;
  selected_count: number;
  payment_cart_id: string | null;
}
