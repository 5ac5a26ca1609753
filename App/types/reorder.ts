export interface ReorderStore {
  store_name: string;
  address_line_2?: string;
  /** Latitude and longitude, parted by a comma. */
  geolocation?: string;
}

export interface ReorderItem {
  image_url: string;
  name: string;
  normal_price: number;
  selling_price: number;
  qty: number;
}

/** An invoice that was moved to another store and asks the customer what to do. */
export interface ReorderInvoice {
  order_no: string;
  order_date: string;
  customer_id: number;
  cart_id: string | null;
  /** Opens the customer's addresses without a sign-in. */
  token: string;
  reorder_status: 'customer_confirmation' | 'completed' | 'canceled';
  /** 10 with a `cart_id`: that cart is still to be paid. */
  customer_confirmation: number;
  items: ReorderItem[];
  store_new: ReorderStore;
  store_origin: ReorderStore;
}

export interface ReorderQuery {
  invoice_no: string;
  email: string;
}

export interface ReorderChoice extends ReorderQuery {
  action: 'pickup' | 'refund' | 'delivery';
  /** Where to, for "delivery". */
  customer_address_id?: number;
}

export interface ReorderConfirmation {
  new_order_no: string;
  shipping_amount?: number;
}
