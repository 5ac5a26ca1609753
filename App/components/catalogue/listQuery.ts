import type { CategoryDetail, ProductListQuery } from '@/types/catalogue';

/** What the shopper asks of a product list. */
export interface ListHandler {
  sortType: string;
  /** Brands, colours and labels by their ids. */
  brands: string[];
  colors: string[];
  labels: string[];
  /** Whole rupiah as digits. */
  minPrice: string;
  maxPrice: string;
  storeCode: string;
  /** "1": the same day, "2": at once, "1,2": both. */
  canGoSend: string;
  /** "delivery", "ownfleet" and "pickup", parted by commas. */
  deliveryMethodParams: string;
}

export const firstHandler: ListHandler = {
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

/** How many products come at once. */
export const PAGE = 48;

export const isFiltered = (handler: ListHandler): boolean =>
  filters.some((name) => handler[name].length > 0);

interface Place {
  /** Counted from 0. */
  page: number;
  keyword?: string;
  detail?: CategoryDetail | null;
  /** A product that should come first. */
  boost?: string;
  /** Campaign lists are requested without a keyword and delivery methods. */
  isCampaigns?: boolean;
}

/** The values of a list's query, in the order in which they are sent. */
export const listQueryOf = (
  handler: ListHandler,
  { page, keyword = '', detail, boost = '', isCampaigns }: Place,
): ProductListQuery => [
  page * PAGE,
  PAGE,
  handler.sortType,
  handler.brands.join(','),
  handler.colors.length ? `color:${handler.colors.join(',')}` : '',
  handler.minPrice,
  handler.maxPrice,
  handler.canGoSend,
  isCampaigns ? undefined : handler.deliveryMethodParams,
  handler.storeCode,
  handler.labels.join(','),
  isCampaigns ? undefined : keyword,
  detail?.is_rule_based === '1',
  detail?.category_id ?? '',
  boost,
];
