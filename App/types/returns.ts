import { CustomerAddress } from './address';
import {
  type Id,
  id,
  list,
  maybe,
  needed,
  number,
  type Read,
  record,
  text,
  withRaw,
  word,
} from './readers';

/** A free item. It has to be returned with the bought item. */
export const ReturnFreeItem = record({
  sales_order_item_id: id,
  name: text,
  image_url: text,
  normal_price: number,
  qty_ordered: number,
  discount_item_qty: maybe(number),
  is_free_item: number,
});
export type ReturnFreeItem = Read<typeof ReturnFreeItem>;

export const ReturnOrderItem = withRaw(
  record({
    sales_order_item_id: id,
    sku: text,
    name: text,
    url_key: text,
    image_url: text,
    /** When it is missing, the app shows the selling price. */
    price: maybe(number),
    normal_price: number,
    selling_price: number,
    qty_ordered: number,
    qty_refunded: number,
    store_code: text,
    /** "incomplete": only customer service can take it back. */
    status_fulfillment: text,
    /** Both fees are for one piece. */
    shipping_amount: number,
    handling_fee_adjust: number,
    discount_step: number,
    discount_item_qty: number,
    is_free_item: number,
    promo_items: list(ReturnFreeItem),
    /** JSON text of a list of `attribute_label` and `attribute_value`. */
    attributes: text,
  }),
);
export type ReturnOrderItem = Read<typeof ReturnOrderItem>;

export const ReturnInvoice = record({
  invoice_no: text,
  delivery_method: text,
  shipping_from_store: text,
  shipment_status: text,
  /** Missing when the items are collected. */
  shipping_address: maybe(CustomerAddress),
  items: list(ReturnOrderItem),
});
export type ReturnInvoice = Read<typeof ReturnInvoice>;

export const ReturnOrder = record({
  order_no: text,
  order_date: text,
  payment_date: text,
  customer_id: id,
  /** Gives access to the customer's addresses without a sign-in. */
  customer_token: text,
  shipment_summary: text,
  gift_card_amount: number,
  grand_total: number,
  invoices: list(ReturnInvoice),
});
export type ReturnOrder = Read<typeof ReturnOrder>;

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
  customer_id: Id;
  /** 0 for a new address. */
  address_id: Id;
  address_name: string;
  first_name: string;
  last_name: string;
  phone: string;
  full_address: string;
  country_id: string;
  province_id: Id;
  province_name: string;
  city_id: Id;
  city_name: string;
  kecamatan_id: Id;
  kecamatan_code: string;
  kecamatan_name: string;
  post_code: string;
}

export const ReturnReason = record({
  refund_reason_id: number,
  name: text,
});
export type ReturnReason = Read<typeof ReturnReason>;

export const ReturnMethod = record({
  value: text,
  name: text,
});
export type ReturnMethod = Read<typeof ReturnMethod>;

/** Which photo of the returned goods is to be taken. */
export interface ReturnPhotoSlot {
  origin: 'return-refund';
  /** Which piece of the product, from 0. */
  qtyIndex: number;
  /** Which of its three photos, from 1. */
  imageIndex: number;
  /** The product's place among the returned ones, from 1. */
  itemIndex: number;
  salesOrderItemId: Id;
}

/** A photo to be uploaded. `id` names its slot. */
export interface ReturnPhoto {
  id: string | number;
  /** The picture as base64. */
  image: string;
}

export const ReturnPhotoUpload = record({
  id: id,
  output: needed(
    record({
      image_key: needed(text),
      image_url: text,
    }),
  ),
});
export type ReturnPhotoUpload = Read<typeof ReturnPhotoUpload>;

export interface EstimateLine {
  sales_order_item_id: Id;
  qty_refunded: number;
  refund_reason_id: number;
  promo_items: { sales_order_item_id: Id; qty_refunded: number }[];
}

export const RefundEstimate = record({
  sales_order_item_id: id,
  refund_product: number,
  refund_shipping: number,
  refund_voucher: number,
  image_url: text,
});
export type RefundEstimate = Read<typeof RefundEstimate>;

interface SentPhoto {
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
export const ReturnResult = record({
  refund_no: text,
  created_at: text,
  refund_type: text,
  refund_product: number,
  refund_shipping: number,
  refund_voucher: number,
  item: record({
    name: text,
    sku: text,
  }),
});
export type ReturnResult = Read<typeof ReturnResult>;

export const ReturnImage = record({
  /** The photo's number; it also identifies the photo. */
  priority: id,
  image_url: text,
  image_key: maybe(text),
});
export type ReturnImage = Read<typeof ReturnImage>;

export const ReturnStatusItem = withRaw(
  record({
    refund_item_id: id,
    sales_order_item_id: id,
    name: text,
    created_at: text,
    qty: number,
    qty_refunded: number,
    refund_reason_id: number,
    discount_step: number,
    promo_items: list(
      record({
        sales_order_item_id: id,
        qty_ordered: number,
        discount_item_qty: maybe(number),
      }),
    ),
    images: list(ReturnImage),
  }),
);
export type ReturnStatusItem = Read<typeof ReturnStatusItem>;

/** A return request with its status. */
export const ReturnStatus = record({
  refund_no: text,
  order_no: text,
  customer_id: id,
  customer_email: text,
  status: word<
    | 'new'
    | 'approved'
    | 'ship_from_customer'
    | 'store_approved'
    | 'generated'
    | 'recheck'
    | 'waiting_finance'
    | 'refunded'
    | 'rejected'
  >(),
  criteria_id: number,
  refund_type: text,
  subtotal: number,
  refund_shipping_default: number,
  registration_voucher_amount: number,
  redeem_voucher_amount: number,
  refund_voucher_amount: number,
  refund_voucher_bc_amount: number,
  paypoint_voucher_amount: number,
  item: ReturnStatusItem,
});
export type ReturnStatus = Read<typeof ReturnStatus>;

/** The photos of a return request with the status "new". */
export interface ReturnPhotoChange {
  refund_no: string;
  customer_id: Id;
  item: {
    refund_item_id: Id;
    qty_refunded: number;
    promo_items: ReturnStatusItem['promo_items'];
    images: ReturnImage[];
  };
}
