import { id, list, maybe, number, type Read, record, text, word } from './readers';

export const ReorderStore = record({
  store_name: text,
  address_line_2: maybe(text),
  /** Latitude and longitude, separated by a comma. */
  geolocation: maybe(text),
});
export type ReorderStore = Read<typeof ReorderStore>;

export const ReorderItem = record({
  image_url: text,
  name: text,
  normal_price: number,
  selling_price: number,
  qty: number,
});
export type ReorderItem = Read<typeof ReorderItem>;

/** An invoice that was moved to another store and asks the customer what to do. */
export const ReorderInvoice = record({
  order_no: text,
  order_date: text,
  customer_id: id,
  cart_id: maybe(text),
  /** Opens the customer's addresses without a sign-in. */
  token: text,
  reorder_status: word<'customer_confirmation' | 'completed' | 'canceled'>(),
  /** 10 with a `cart_id`: that cart is still to be paid. */
  customer_confirmation: maybe(number),
  items: list(ReorderItem),
  store_new: ReorderStore,
  store_origin: ReorderStore,
});
export type ReorderInvoice = Read<typeof ReorderInvoice>;

export interface ReorderQuery {
  invoice_no: string;
  email: string;
}

export interface ReorderChoice extends ReorderQuery {
  action: 'pickup' | 'refund' | 'delivery';
  /** Where to, for "delivery". */
  customer_address_id?: number;
}

export const ReorderChoiceAnswer = record({
  new_order_no: maybe(text),
  shipping_amount: maybe(number),
});
export type ReorderChoiceAnswer = Read<typeof ReorderChoiceAnswer>;
