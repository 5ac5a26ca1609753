/** Amounts are whole rupiah; some arrive as texts. */
export type Amount = number | string;

export interface DigitalStamp {
  is_digital_stamp?: boolean;
  stamp_used?: number;
  [field: string]: unknown;
}

export interface FreeItem {
  sku: string;
  name: string;
  qty_ordered?: Amount;
  primary_image_url?: string;
  url_key?: string;
  is_extended?: number;
  prices?: CartItem['prices'];
}

export interface CartItem {
  id: number;
  sku: string;
  name: string;
  url_key?: string;
  brand?: string;
  qty_ordered: Amount;
  /** Only true and false lines are shown. */
  is_checked: boolean;
  /** False: the product can't be had; so does a `max_qty` of 0. */
  status: boolean;
  max_qty: number;
  is_error?: boolean;
  created_at?: string;
  primary_image_url?: string;
  is_extended?: number;
  attributes?: { attribute_name: string; attribute_label?: string; attribute_value?: string }[];
  prices: {
    normal_price?: Amount;
    selling_price: Amount;
    price?: Amount;
    /** The service fee. */
    handling_fee_adjust?: Amount;
    modified_description?: string;
  };
  row_total: Amount;
  /** Labels by company code, parted by "|". */
  label?: Record<string, string>;
  /** `cart_rules` is escaped JSON of a list of rules with a `name`. */
  marketing?: { cart_rules?: string; event?: { url_key?: string }[] };
  digital_stamp?: DigitalStamp;
  free_items?: FreeItem[] | null;
  utm_parameter?: string;
  breadcrumbs?: string[];
  category?: { name?: string };
  courier_list?: { courier_code?: string; courier_id?: number }[];
  can_pickup?: boolean;
  can_delivery?: boolean;
  shipping?: Shipping;
}

export interface CartErrors {
  message?: string;
  data?:
    | { type: 'items'; items: { sku: string; message: string }[] }
    | { type: 'global'; items?: undefined };
}

export interface Cart {
  minicart_id: string;
  device?: string;
  items: CartItem[];
  subtotal: Amount;
  total_qty?: number;
  total_qty_item?: number;
  errors?: CartErrors | null;
}

/** Missing for a delivery to the shopper's home. */
export interface Shipping {
  pickup?: { pickup_code: string };
  delivery_method?: string;
  store_code?: string;
}

/** A line as a change of the cart names it. */
export interface CartLine {
  sku: string;
  qty_ordered: number;
  is_checked: boolean;
  is_product_scanned?: number;
  utm_parameter?: string;
  digital_stamp?: DigitalStamp;
  shipping?: Shipping;
}

export interface CartChange {
  items: CartLine[];
  device_token?: string;
  store_code_new_retail?: string;
  customer?: { customer_id?: number | string };
}

export interface CartRemoval {
  items: { sku: string; name?: string; digital_stamp?: DigitalStamp }[];
}

export interface CartProcess {
  minicart_id?: string;
  device?: string;
  selected_count: number;
  payment_cart_id: string | null;
}

/** What the analytics services are told of the cart; the checkout finds it in the page's route. */
export interface CartRecords {
  mixpanelData?: object[];
  mixpanelDataBundle?: object;
  /** Of the ticked lines alone. */
  appsflyerData?: object[];
  appsflyerDataBundle?: {
    'Selling Price': number[];
    'Item ID': string[];
    'Item Quantity': number[];
  };
}
