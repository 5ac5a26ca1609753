/** 1 or 10 for yes, 0 for no, as the back end writes its flags. */
export type Flag = number;

export interface Price {
  price: number;
  /** The price now; 0 when nothing is taken off. */
  special_price: number;
}

export interface ProductPicture {
  image_url: string;
}

export interface ProductVideo {
  video_url: string;
  status?: number;
  priority?: number;
  video_beta_url?: string;
}

export interface ProductAttribute {
  attribute_id?: number;
  attribute_name?: string;
  attribute_label?: string;
  attribute_value?: string;
  attribute_type?: string;
  attribute_option?: { option_value?: string };
  attribute_unit_option?: { unit_option_value?: string };
}

export interface ProductVariant {
  sku: string;
  prices: Price[];
  /** "Buy 1 Get 1", "New Arrivals" and other words that change what can be bought. */
  label?: string;
  label_link?: string;
  images?: ProductPicture[];
  video?: ProductVideo[];
  videos?: ProductVideo[];
  attributes?: ProductAttribute[];
  attribute_sap?: { name_sap?: string };
  /** 10: pre-order. */
  status_preorder?: number;
  is_limited_stock?: Flag;
  is_in_stock?: Flag;
  /** 10: scanned in the store that the shopper is in. */
  is_product_scanned?: Flag;
  express_courier?: { carrier_id: number }[] | null;
  /** The search service names them without a record. */
  can_gosend?: ({ delivery_method: string } | string)[] | null;
}

/** "color~Merah", "size~M": one choice of a variant. */
export type VariantChoice = string;

export interface Multivariants {
  attributes?: {
    names?: string[];
    possible_combinations?: Record<string, string[]>;
    /** The colour's value for a swatch, by choice. */
    extra_information?: Record<VariantChoice, string>;
    top?: boolean;
  };
  component_rendering_rule?: Record<
    VariantChoice,
    { active?: boolean; selected?: boolean; next_sequence?: VariantChoice[] }
  >;
  render_rule?: Record<VariantChoice, VariantChoice[]>;
  variants_structure?: { combinations?: VariantChoice[][] };
  default_selected_sku_index?: number;
}

export interface ProductEvent {
  url_key: string;
  company_code?: string;
  start_date?: string;
  end_date?: string;
}

/** One product as lists deliver it. */
export interface ProductListItem {
  name: string;
  url_key: string;
  /** `url_key` is the list of all that the brand makes. */
  brand?: { name?: string; url_key?: string };
  is_in_stock?: Flag;
  is_extended?: number;
  status_retail?: number;
  variants: ProductVariant[];
  multivariants?: Multivariants;
  /** By company code. */
  review?: Record<string, { rating?: number; total?: number }>;
  events?: ProductEvent[];
  /** Which strategy recommended it. */
  strategy_id?: string;
}

export interface VoucherInformation {
  header?: string;
  voucher_code: string;
  start_date?: string;
  end_date?: string;
  limit_used?: number;
  manipulate_value?: number;
  sku?: string;
}

export interface Warranty {
  warranty_unit?: string;
  warranty_part?: string;
  warranty_services?: string;
}

/** One product as its own page gets it. */
export interface Product extends ProductListItem, Warranty {
  breadcrumb?: { name: string; url_key?: string; category_id?: string }[];
  categories?: { name: string; category_id?: string | number; is_in_stock?: Flag }[];
  voucher_information?: VoucherInformation;
  /** No voucher takes anything off it. */
  is_lowest_price?: boolean;
  /** How many shoppers have it in their cart. */
  total_in_cart?: number;
  supplier?: { dikirim_oleh?: string; supplier_alias?: string };
  packaging_length?: number;
  packaging_width?: number;
  packaging_height?: number;
  packaging_uom?: string;
  weight?: number;
  product_length?: number;
  product_width?: number;
  product_height?: number;
  warranty?: Warranty | string;
  specification?: string;
  attributes?: ProductAttribute[];
  additional_attributes?: string[];
  description?: string;
  description_mobile?: string;
}

export interface StockLocation {
  /** "" and "DC" are never pickup points. */
  pickup_code: string;
  qty: number | string;
  show_store?: boolean;
  store: { name: string; store_code: string };
  pickup_data?: { geolocation?: string; address_line_2?: string };
}

export interface ProductStock {
  global_stock_qty: number;
  location: StockLocation[];
}
