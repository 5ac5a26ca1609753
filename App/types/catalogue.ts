import type { ProductListItem } from './product';

/** One category as the catalogue's list needs it. */
export interface CategoryDetail {
  url_key: string;
  category_id: string;
  name?: string;
  title?: string;
  level?: number;
  url_path?: string;
  /** "1": rules choose the products. */
  is_rule_based: string;
}

export interface ProductPage {
  total: number;
  products: ProductListItem[];
}

export interface FilterValue {
  value_id: string;
  value: string;
  /** The code of a colour, such as "#FFFFFF". */
  extra_information?: string;
}

export interface NavigationFilter {
  filter_name: string;
  filter_values: FilterValue[];
}

/**
 * A product list by filters, sort and page, in the order in which its values are sent. Campaign
 * pages leave two of them out.
 */
export type ProductListQuery = [
  from: number,
  size: number,
  sort: string,
  /** Ids, parted by commas. */
  brands: string,
  /** "color:" and ids, or empty. */
  variant_attributes: string,
  minprice: number | string,
  maxprice: number | string,
  express_courier: string,
  delivery_method: string | undefined,
  storeCode: string,
  labels: string,
  keyword: string | undefined,
  isRuleBased: boolean | string,
  categoryId: string,
  boost: string,
];

export interface SearchLogEntry {
  keyword: string;
  [field: string]: unknown;
}

/** Parameters of a search; they are added to the list by barcode. */
export type SearchQuery = Record<string, unknown>;
