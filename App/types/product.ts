import {
  byKey,
  either,
  flag,
  id,
  list,
  maybe,
  number,
  oneOrMore,
  type Read,
  record,
  text,
} from './readers';

/** 1 or 10 for yes, 0 for no, as the back end writes its flags. */
export type Flag = number;

export const Price = record({
  price: number,
  /** The price now; 0 when nothing is taken off. */
  special_price: number,
});
export type Price = Read<typeof Price>;

export const ProductPicture = record({
  /** A picture without an address keeps its place in the gallery. */
  image_url: maybe(text),
});
export type ProductPicture = Read<typeof ProductPicture>;

export const ProductVideo = record({
  video_url: text,
  status: maybe(number),
  priority: maybe(number),
  video_beta_url: maybe(text),
});
export type ProductVideo = Read<typeof ProductVideo>;

export const ProductAttribute = record({
  attribute_id: maybe(number),
  attribute_name: maybe(text),
  attribute_label: maybe(text),
  attribute_value: maybe(text),
  attribute_type: maybe(text),
  attribute_option: maybe(
    record({
      option_value: maybe(text),
    }),
  ),
  attribute_unit_option: maybe(
    record({
      unit_option_value: maybe(text),
    }),
  ),
});
export type ProductAttribute = Read<typeof ProductAttribute>;

export const ProductVariant = record({
  sku: text,
  prices: list(Price),
  /** "Buy 1 Get 1", "New Arrivals" and other words that change what can be bought. */
  label: maybe(text),
  label_link: maybe(text),
  images: maybe(list(ProductPicture)),
  video: maybe(list(ProductVideo)),
  videos: maybe(list(ProductVideo)),
  attributes: maybe(list(ProductAttribute)),
  attribute_sap: maybe(
    record({
      name_sap: maybe(text),
    }),
  ),
  /** 10: pre-order. */
  status_preorder: maybe(number),
  is_limited_stock: maybe(flag),
  is_in_stock: maybe(number),
  /** 10: scanned in the store that the shopper is in. */
  is_product_scanned: maybe(number),
  express_courier: maybe(
    list(
      record({
        carrier_id: number,
      }),
    ),
  ),
  /** The search service sends texts instead of records. */
  can_gosend: maybe(
    list(
      either(
        record({
          delivery_method: text,
        }),
        text,
      ),
    ),
  ),
});
export type ProductVariant = Read<typeof ProductVariant>;

/** "color~Merah", "size~M": one choice of a variant. */
export type VariantChoice = string;

export const Multivariants = record({
  attributes: maybe(
    record({
      names: maybe(list(text)),
      possible_combinations: maybe(byKey(list(text))),
      /** The colour's value for a swatch, by choice. */
      extra_information: maybe(byKey(text)),
      top: maybe(flag),
    }),
  ),
  component_rendering_rule: maybe(
    byKey(
      record({
        active: maybe(flag),
        selected: maybe(flag),
        next_sequence: maybe(list(text)),
      }),
    ),
  ),
  render_rule: maybe(byKey(list(text))),
  variants_structure: maybe(
    record({
      /** The choices of each variant, in the order of the variants. */
      combinations: maybe(list(oneOrMore(text))),
    }),
  ),
  default_selected_sku_index: maybe(number),
});
export type Multivariants = Read<typeof Multivariants>;

export const ProductEvent = record({
  url_key: maybe(text),
  company_code: maybe(text),
  start_date: maybe(text),
  end_date: maybe(text),
});
export type ProductEvent = Read<typeof ProductEvent>;

/** One product as lists deliver it. */
export const ProductListItem = record({
  name: text,
  url_key: text,
  /** `url_key` opens the list of the brand's products. */
  brand: maybe(
    record({
      name: maybe(text),
      url_key: maybe(text),
    }),
  ),
  is_in_stock: maybe(number),
  is_extended: maybe(number),
  status_retail: maybe(number),
  variants: list(ProductVariant),
  multivariants: maybe(Multivariants),
  /** By company code. */
  review: maybe(
    byKey(
      record({
        rating: maybe(number),
        total: maybe(number),
      }),
    ),
  ),
  events: maybe(list(ProductEvent)),
  /** Which strategy recommended it. */
  strategy_id: maybe(text),
});
export type ProductListItem = Read<typeof ProductListItem>;

export const VoucherInformation = record({
  header: maybe(text),
  voucher_code: text,
  start_date: maybe(text),
  end_date: maybe(text),
  limit_used: maybe(number),
  manipulate_value: maybe(number),
  sku: maybe(text),
});
export type VoucherInformation = Read<typeof VoucherInformation>;

export const Warranty = record({
  warranty_unit: maybe(text),
  warranty_part: maybe(text),
  warranty_services: maybe(text),
});
export type Warranty = Read<typeof Warranty>;

/** One product as its own page gets it. */
export const Product = record({
  ...ProductListItem.fields,
  ...Warranty.fields,
  breadcrumb: maybe(
    list(
      record({
        name: text,
        url_key: maybe(text),
        category_id: maybe(id),
      }),
    ),
  ),
  categories: maybe(
    list(
      record({
        name: maybe(text),
        category_id: maybe(id),
        is_in_stock: maybe(number),
      }),
    ),
  ),
  voucher_information: maybe(VoucherInformation),
  /** Promotion vouchers don't apply to the product. */
  is_lowest_price: maybe(flag),
  /** How many shoppers have it in their cart. */
  total_in_cart: maybe(number),
  supplier: maybe(
    record({
      dikirim_oleh: maybe(text),
      supplier_alias: maybe(text),
    }),
  ),
  packaging_length: maybe(number),
  packaging_width: maybe(number),
  packaging_height: maybe(number),
  packaging_uom: maybe(text),
  weight: maybe(number),
  product_length: maybe(number),
  product_width: maybe(number),
  product_height: maybe(number),
  warranty: maybe(either(Warranty, text)),
  specification: maybe(text),
  attributes: maybe(list(ProductAttribute)),
  additional_attributes: maybe(list(text)),
  description: maybe(text),
  description_mobile: maybe(text),
});
export type Product = Read<typeof Product>;

export const StockLocation = record({
  /** "" and "DC" are never pickup points. */
  pickup_code: text,
  qty: number,
  show_store: maybe(flag),
  store: record({
    name: text,
    store_code: text,
  }),
  pickup_data: maybe(
    record({
      geolocation: maybe(text),
      address_line_2: maybe(text),
    }),
  ),
});
export type StockLocation = Read<typeof StockLocation>;

export const ProductStock = record({
  /** 0 when it is sold out everywhere. */
  global_stock_qty: maybe(number),
  location: maybe(list(StockLocation)),
});
export type ProductStock = Read<typeof ProductStock>;
