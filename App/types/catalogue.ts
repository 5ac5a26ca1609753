import { ProductListItem } from './product';
import { list, maybe, number, type Read, record, text } from './readers';

/** One category as the catalogue's list needs it. */
export const CategoryDetail = record({
  url_key: maybe(text),
  category_id: maybe(text),
  name: maybe(text),
  title: maybe(text),
  level: maybe(number),
  url_path: maybe(text),
  /** "1": rules choose the products. */
  is_rule_based: maybe(text),
});
export type CategoryDetail = Read<typeof CategoryDetail>;

export const ProductPage = record({
  total: maybe(number),
  products: maybe(list(ProductListItem)),
});
export type ProductPage = Read<typeof ProductPage>;

export const FilterValue = record({
  value_id: text,
  value: maybe(text),
  /** The code of a colour, such as "#FFFFFF". */
  extra_information: maybe(text),
});
export type FilterValue = Read<typeof FilterValue>;

export const NavigationFilter = record({
  filter_name: text,
  filter_values: list(FilterValue),
});
export type NavigationFilter = Read<typeof NavigationFilter>;

/** The query of a product list. Campaign pages leave out the keyword and the delivery method. */
export interface ProductListQuery {
  from: number;
  size: number;
  sort: string;
  /** Ids, separated by commas. */
  brands: string;
  /** "color:" and ids, or empty. */
  variant_attributes: string;
  minprice: string;
  maxprice: string;
  express_courier: string;
  delivery_method: string | undefined;
  storeCode: string;
  labels: string;
  keyword: string | undefined;
  isRuleBased: boolean;
  categoryId: string;
  boost: string;
}

export const SearchLogEntry = record({
  keyword: text,
});
export type SearchLogEntry = Read<typeof SearchLogEntry>;

/** Parameters of a search; a request by barcode sends them, too. */
export type SearchQuery = Record<string, unknown>;
