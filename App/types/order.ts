import { CustomerAddress } from './address';
import {
  anything,
  flag,
  type Id,
  id,
  list,
  maybe,
  number,
  oneOrMore,
  orNull,
  type Read,
  record,
  text,
  word,
} from './readers';

export const OrderItem = record({
  sku: text,
  name: text,
  url_key: text,
  /** A path under the picture host. */
  primary_image_url: text,
  normal_price: number,
  selling_price: number,
  qty_ordered: number,
  /** "0" for a bought item, anything else for a free one. */
  is_free_item: text,
  /** Absent or "10": the product has a page in the app. */
  is_extended: maybe(text),
  delivery_method: word<'delivery' | 'store_fulfillment' | 'pickup'>(),
  store_code: text,
  shipping_address: maybe(CustomerAddress),
});
export type OrderItem = Read<typeof OrderItem>;

export type ShipmentStatus =
  | 'new'
  | 'pending'
  | 'processing'
  | 'standby'
  | 'stand_by'
  | 'hold'
  | 'ready_to_ship'
  | 'ready_to_pickup'
  | 'ready_to_pickup_by_3pl'
  | 'picked_up_by_3pl'
  | 'picked'
  | 'shipped'
  | 'pending_delivered'
  | 'received'
  | 'picked_up_by_customer'
  | 'canceled';

/** The move of a shipment to another store. */
export const ShipmentMove = record({
  status: text,
  action: maybe(text),
  new_order_no: maybe(text),
  /** "10" with a `cart_id`: the customer's choice waits for the payment of that cart. */
  customer_confirmation: maybe(id),
  cart_id: maybe(text),
});
export type ShipmentMove = Read<typeof ShipmentMove>;

/** One line of a carrier's history. */
export const CarrierEntry = record({
  /** "05-Jan-2026 10:00:00" */
  manifest_date: maybe(text),
  /** The same date with month and day swapped. */
  cn_date: maybe(text),
  cn_status: maybe(text),
  keterangan: maybe(text),
});
export type CarrierEntry = Read<typeof CarrierEntry>;

/** One shipment of an order; each has an invoice of its own. */
export const OrderShipment = record({
  invoice_no: text,
  /** May be absent while the payment is awaited. */
  shipment_status: maybe(word<ShipmentStatus>()),
  eta: maybe(text),
  details: list(OrderItem),
  reorder: maybe(ShipmentMove),
  shipment_tracking: maybe(
    record({
      shipment_id: maybe(id),
      /** JSON text of `{ manifest: CarrierEntry[] }`. */
      status: maybe(text),
    }),
  ),
  carrier: maybe(
    record({
      carrier_name: text,
      logo_url: text,
    }),
  ),
  track_number: maybe(text),
  customer_pin_code: maybe(text),
  /** The shipping fee. */
  biaya_kirim: number,
  /** The service fee. */
  biaya_layanan: number,
  total: number,
  shipping_from_store: maybe(text),
  shipping_from_geolocation: maybe(text),
  shipping_address: maybe(CustomerAddress),
});
export type OrderShipment = Read<typeof OrderShipment>;

export const OrderPayment = record({
  status: maybe(word<'pending' | 'paid'>()),
  method: maybe(text),
  type: maybe(text),
  va_bank: maybe(text),
  va_number: maybe(text),
  created_at: maybe(text),
  updated_at: maybe(text),
  /** "YYYY-MM-DD HH:mm", Western Indonesian Time. */
  expire_transaction: maybe(text),
  /** JSON text of the payment provider: `redirect_url`, or `actions` with a `url`. */
  additional_data: maybe(text),
});
export type OrderPayment = Read<typeof OrderPayment>;

export const OnlineOrder = record({
  order_no: text,
  status: text,
  created_at: text,
  updated_at: text,
  grand_total: number,
  discount_amount: number,
  gift_cards_amount: number,
  payment: OrderPayment,
  customer: record({
    email: text,
  }),
  shipment: list(OrderShipment),
  /** The requested returns. Only their number is read. */
  refund: list(anything),
  /** 0: nothing to review, 2: all reviewed, else products wait for a review. */
  review_status: number,
  skuList: oneOrMore(text),
  productNameList: oneOrMore(text),
  can_repeat_order: flag,
  can_cancel_order: flag,
  /** How often the payment method was changed, null for never; -1 or missing: it can't be. */
  has_changed_payment: maybe(orNull(number)),
  cart_id: maybe(text),
  device: maybe(id),
  store_code: maybe(id),
  use_print: flag,
  print_token: text,
});
export type OnlineOrder = Read<typeof OnlineOrder>;

export const OnlineOrderSummary = record({
  order_no: text,
  created_at: text,
  grand_total: number,
  status: text,
  /** The status in words for the shopper. */
  to_render_status: text,
  /** 0: nothing to review, 2: all reviewed, else products wait for a review. */
  review_status: maybe(number),
  order_items: maybe(
    oneOrMore(record({ sku: maybe(oneOrMore(text)), name: maybe(oneOrMore(text)) })),
  ),
});
export type OnlineOrderSummary = Read<typeof OnlineOrderSummary>;

export interface ShipmentReceipt {
  /** Missing for a shipment that no carrier has. */
  shipment_id?: Id;
  shipment_status: 'received';
  invoice_no: string;
}

export interface RepeatedOrder {
  reserved_order_no: string;
  minicart_id: string;
  device?: Id;
  store_code?: Id;
}

export interface OrderCancellation {
  order_no: string;
  reason: string;
  is_other_reason: boolean;
}
