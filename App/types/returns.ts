import type { CustomerAddress } from './address';

/** An item that came free with a bought one and goes back with it. */
export interface ReturnFreeItem {
  sales_order_item_id: number;
  name: string;
  image_url: string;
  normal_price: number;
  qty_ordered: number;
  discount_item_qty?: number;
  is_free_item: number;
}

export interface ReturnOrderItem {
  sales_order_item_id: number;
  sku: string;
  name: string;
  url_key: string;
  image_url: string;
  price: number;
  normal_price: number;
  selling_price: number;
  qty_ordered: number;
  qty_refunded: number;
  store_code: string;
  /** "incomplete": only customer service can take it back. */
  status_fulfillment: string;
  /** Both fees are for one piece. */
  shipping_amount: number;
  handling_fee_adjust: number;
  discount_step: number;
  discount_item_qty: number;
  is_free_item: number;
  promo_items: ReturnFreeItem[];
  /** JSON text of a list of `attribute_label` and `attribute_value`. */
  attributes: string;
}

export interface ReturnInvoice {
  invoice_no: string;
  delivery_method: string;
  shipping_from_store: string;
  shipment_status: string;
  /** Missing when the items are collected. */
  shipping_address?: CustomerAddress;
  items: ReturnOrderItem[];
}

export interface ReturnOrder {
  order_no: string;
  order_date: string;
  payment_date: string;
  customer_id: number;
  /** Opens the customer's addresses without a sign-in. */
  customer_token: string;
  shipment_summary: string;
  gift_card_amount: number;
  grand_total: number;
  invoices: ReturnInvoice[];
}

/** An item that the shopper has chosen to return. */
export interface ReturnProduct extends ReturnOrderItem {
  invoiceNo: string;
  orderDate: string;
  shipmentStatus: string;
  qty: number;
}

export interface ReturnInvoiceEntry {
  invoiceNo: string;
  deliveryMethod: string;
  shipmentStatus: string;
  shippingAmount: number;
  handlingFee: number;
}

export interface PickupAddress {
  customer_id: number | string;
  /** 0 for a new address. */
  address_id: number;
  address_name: string;
  first_name: string;
  last_name: string;
  phone: string;
  full_address: string;
  country_id: string;
  province_id: number | string;
  province_name: string;
  city_id: number | string;
  city_name: string;
  kecamatan_id: number | string;
  kecamatan_code: string;
  kecamatan_name: string;
  post_code: string;
}

export interface ReturnReason {
  refund_reason_id: number;
  name: string;
}

export interface ReturnMethod {
  value: string;
  name: string;
}

/** Which photo of the returned goods is to be taken. */
export interface ReturnPhotoSlot {
  origin: 'return-refund';
  /** Which piece of the product, from 0. */
  qtyIndex: number;
  /** Which of its three photos, from 1. */
  imageIndex: number;
  /** The product's place among the returned ones, from 1. */
  itemIndex: number;
  salesOrderItemId: number;
}

/** A photo on its way to the back end; `id` names the slot that it fills. */
export interface ReturnPhoto {
  id: string | number;
  /** The picture as base64. */
  image: string;
}

export interface ReturnPhotoUpload {
  id: string | number;
  output: { image_key: string; image_url: string };
}

export interface EstimateLine {
  sales_order_item_id: number;
  qty_refunded: number;
  refund_reason_id: number;
  promo_items: { sales_order_item_id: number; qty_refunded: number }[];
}

export interface RefundEstimate {
  sales_order_item_id: number;
  refund_product: number;
  refund_shipping: number;
  refund_voucher: number;
  image_url: string;
}

export interface SentPhoto {
  priority: number;
  image_key: string;
  image_url_temporary: string;
}

export interface ReturnRequestLine {
  itemData: ReturnProduct;
  qty: number;
  reason: { reasonId: number; note: string };
  images: SentPhoto[];
  questions: { question_id: number; question: string; answer: boolean }[];
  reasonType: string;
}

export interface ReturnRequest {
  orderNo: string;
  customerEmail: string;
  newAddress: PickupAddress | null;
  detail: (ReturnInvoiceEntry & { totalRefund: number; newData: ReturnRequestLine[] })[];
}

/** One accepted return. */
export interface ReturnResult {
  refund_no: string;
  created_at: string;
  refund_type: string;
  refund_product: number;
  refund_shipping: number;
  refund_voucher: number;
  item: { name: string; sku: string };
}

export interface ReturnImage {
  priority: number;
  image_url: string;
  image_key?: string;
}

export interface ReturnStatusItem {
  refund_item_id: number;
  sales_order_item_id: number;
  name: string;
  created_at: string;
  qty: number;
  qty_refunded: number;
  refund_reason_id: number;
  discount_step: number;
  promo_items: { sales_order_item_id: number; qty_ordered: number; discount_item_qty?: number }[];
  images: ReturnImage[];
}

/** A return request on its way from the application to the refund. */
export interface ReturnStatus {
  refund_no: string;
  order_no: string;
  customer_id: number;
  customer_email: string;
  status:
    | 'new'
    | 'approved'
    | 'ship_from_customer'
    | 'store_approved'
    | 'generated'
    | 'recheck'
    | 'waiting_finance'
    | 'refunded'
    | 'rejected';
  criteria_id: number;
  refund_type: string;
  subtotal: number;
  refund_shipping_default: number;
  registration_voucher_amount: number;
  redeem_voucher_amount: number;
  refund_voucher_amount: number;
  refund_voucher_bc_amount: number;
  paypoint_voucher_amount: number;
  item: ReturnStatusItem;
}

/** New photos for a return request that nobody has taken up yet. */
export interface ReturnPhotoChange {
  refund_no: string;
  customer_id: number;
  item: {
    refund_item_id: number;
    qty_refunded: number;
    promo_items: ReturnStatusItem['promo_items'];
    images: ReturnImage[];
  };
}
