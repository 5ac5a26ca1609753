import type { CategoryDetail, ProductListQuery } from '@/types/catalogue';

/** How the shopper filters and sorts a product list. */
export interface FilterAndSort {
  sortType: string;
  /** Brands, colours and labels by their ids. */
  brands: string[];
  colors: string[];
  labels: string[];
  /** Whole rupiah as digits. */
  minPrice: string;
  maxPrice: string;
  storeCode: string;
  /** "1": same-day delivery, "2": instant delivery, "1,2": both. */
  canGoSend: string;
  /** "delivery", "ownfleet" and "pickup", separated by commas. */
  deliveryMethodParams: string;
}

export const defaultFilterAndSort: FilterAndSort = {
  sortType: 'matching',
  brands: [],
  colors: [],
  labels: [],
  minPrice: '',
  maxPrice: '',
  storeCode: '',
  canGoSend: '',
  deliveryMethodParams: '',
};

const filters = [
  'colors',
  'brands',
  'labels',
  'canGoSend',
  'deliveryMethodParams',
  'minPrice',
  'maxPrice',
] as const;

/** How many products one request loads. */
export const PAGE_SIZE = 48;

export const isFiltered = (handler: FilterAndSort): boolean =>
  filters.some((name) => handler[name].length > 0);

interface ListPage {
  /** Counted from 0. */
  page: number;
  keyword?: string;
  detail?: CategoryDetail | null;
  /** A product that should come first. */
  boost?: string;
  /** Campaign lists are requested without a keyword and delivery methods. */
  isCampaigns?: boolean;
}

/** A list's query; its values are sent in this order. */
export const listQueryOf = (
  handler: FilterAndSort,
  { page, keyword = '', detail, boost = '', isCampaigns }: ListPage,
): ProductListQuery => ({
  from: page * PAGE_SIZE,
  size: PAGE_SIZE,
  sort: handler.sortType,
  brands: handler.brands.join(','),
  variant_attributes: handler.colors.length ? `color:${handler.colors.join(',')}` : '',
  minprice: handler.minPrice,
  maxprice: handler.maxPrice,
  express_courier: handler.canGoSend,
  delivery_method: isCampaigns ? undefined : handler.deliveryMethodParams,
  storeCode: handler.storeCode,
  labels: handler.labels.join(','),
  keyword: isCampaigns ? undefined : keyword,
  isRuleBased: detail?.is_rule_based === '1',
  categoryId: detail?.category_id ?? '',
  boost,
});
