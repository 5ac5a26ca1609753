import type { CustomerAddress } from './address';
import type { Amount } from './cart';

export interface OrderItem {
  sku: string;
  name: string;
  url_key: string;
  /** A path under the picture host. */
  primary_image_url: string;
  normal_price: Amount;
  selling_price: Amount;
  qty_ordered: number;
  /** "0" for a bought item; anything else came for free. */
  is_free_item: string;
  /** Absent or "10": the product has a page in the app. */
  is_extended?: string;
  delivery_method: 'delivery' | 'store_fulfillment' | 'pickup';
  store_code: string;
  shipping_address?: CustomerAddress;
}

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
export interface ShipmentMove {
  status: string;
  action?: string;
  new_order_no?: string;
  /** "10" with a `cart_id`: the customer's choice waits for the payment of that cart. */
  customer_confirmation?: string;
  cart_id?: string | null;
}

/** One line of a carrier's history. */
export interface CarrierEntry {
  /** "05-Jan-2026 10:00:00" */
  manifest_date?: string;
  /** The same with month and day swapped. */
  cn_date?: string;
  cn_status?: string;
  keterangan?: string;
}

/** One shipment of an order; each has an invoice of its own. */
export interface OrderShipment {
  invoice_no: string;
  /** May be absent while the payment is awaited. */
  shipment_status?: ShipmentStatus;
  eta?: string;
  details: OrderItem[];
  reorder?: ShipmentMove | null;
  shipment_tracking?: {
    shipment_id: number;
    /** JSON text of `{ manifest: CarrierEntry[] }`. */
    status?: string;
  } | null;
  carrier?: { carrier_name: string; logo_url: string } | null;
  track_number?: string;
  customer_pin_code?: string;
  /** The shipping fee. */
  biaya_kirim: number;
  /** The service fee. */
  biaya_layanan: number;
  total: number;
  shipping_from_store?: string;
  shipping_from_geolocation?: string;
  shipping_address?: CustomerAddress;
}

export interface OrderPayment {
  status?: 'pending' | 'paid';
  method?: string;
  type?: string;
  va_bank?: string;
  va_number?: string;
  created_at?: string;
  updated_at?: string;
  /** "YYYY-MM-DD HH:mm", Western Indonesian Time. */
  expire_transaction?: string;
  /** JSON text of the payment provider: `redirect_url`, or `actions` with a `url`. */
  additional_data?: string;
}

export interface OnlineOrder {
  order_no: string;
  status: string;
  created_at: string;
  updated_at: string;
  grand_total: number;
  discount_amount: Amount;
  gift_cards_amount: Amount;
  payment: OrderPayment;
  customer: { email: string };
  shipment: OrderShipment[];
  refund: { refund_no: string }[];
  /** 0: nothing to review, 2: all reviewed, else products wait for a review. */
  review_status: number;
  skuList: string[];
  productNameList: string[];
  can_repeat_order: boolean;
  can_cancel_order: boolean;
  /** How often the payment method was changed; -1: it can't be. */
  has_changed_payment?: number | null;
  /** Missing when no such order exists. */
  cart_id?: string;
  device: string;
  store_code: string;
  use_print: boolean;
  print_token: string;
}

export interface OnlineOrderSummary {
  order_no: string;
  created_at: string;
  grand_total: number;
  status: string;
  /** The status in words for the shopper. */
  to_render_status: string;
  review_status: number;
  order_items: { sku: string; name: string }[];
}

export interface ShipmentReceipt {
  /** Missing for a shipment that no carrier has. */
  shipment_id?: number;
  shipment_status: 'received';
  invoice_no: string;
}

export interface RepeatedOrder {
  reserved_order_no: string;
  minicart_id: string;
  device: string;
  store_code: string;
}

export interface OrderCancellation {
  order_no: string;
  reason: string;
  is_other_reason: boolean;
}
