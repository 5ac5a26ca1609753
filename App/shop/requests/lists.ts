import { get, post } from '@/http/define';
import {
  CategoryDetail,
  NavigationFilter,
  type ProductListQuery,
  ProductPage,
  SearchLogEntry,
  type SearchQuery,
} from '@/types/catalogue';
import { ProductListItem } from '@/types/product';
import {
  anything,
  byKey,
  type Id,
  list,
  maybe,
  nothing,
  number,
  orNull,
  record,
  text,
} from '@/types/readers';
import type { StoreNewRetailData } from '@/types/store';
import { signedIn } from './options';

export const lists = {
  getCategoryDetail: get(() => orNull(CategoryDetail))<[urlKey: string, boostEmarsys?: string]>(
    '/category/detail?urlKey&boostEmarsys',
  ),
  getCategoryProducts: get(() => orNull(ProductPage))<[urlKey: string, query: ProductListQuery]>(
    '/product/v2/category/:url_key?*',
    { providesTags: ['offers'] },
  ),
  getKeywordProducts: get(() => orNull(ProductPage))<[keyword: string, query: ProductListQuery]>(
    '/product/v2/keyword/:keyword?*',
    { providesTags: ['offers'] },
  ),
  getNavigationFilters: get(() => list(NavigationFilter))<
    [
      query: {
        category: string;
        keyword: string;
        isRuleBased: boolean;
        categoryId: string;
        storeCode: string;
        company_code?: string;
      },
    ]
  >('/product/navigationfilters?*'),
  getProductScan: post(() => ProductPage)<[product: { sku: string }]>('/product/scan'),
  getCartRelatedProduct: post(() =>
    record({ items: maybe(list(ProductListItem)), total: maybe(number) }),
  )<[customer: { customer_id: Id; store: StoreNewRetailData | null }]>('/cart/related'),
  getLastSeenProducts: get(() => list(ProductListItem))<[urlKeys: string[]]>(
    '/product/last-seen?url_keys',
  ),
  getSuggestions: get(() => list(record({ query: text })))<[keyword: string]>(
    '/instant/suggestion/:keyword',
  ),
  getPopularSearch: get(() => list(text))('/search/popular'),

  // Offered to code added by a build: the app itself uses none of these.
  // That code calls the next two with their values in this order.
  getProductByCategory: get(() => list(ProductListItem))<
    [
      urlKey: string,
      searchKeyword: string,
      from: number,
      size: number,
      sortType: string,
      brands: string[],
      colors: string[],
      canGoSend: string,
      minPrice: string,
      maxPrice: string,
      isRuleBased: boolean,
      categoryId: string,
      storeCode: string,
      labels: string[],
      companyCode?: string,
    ]
  >(
    '/product/category-list?url_key&keyword&from&size&sort&brands&colors&express_courier&minprice&maxprice&is_rule_based&category_id&store_code&labels&company_code',
  ),
  getProductByKeyword: get(() => list(ProductListItem))<
    [
      keyword: string,
      from: number,
      size: number,
      sortType: string,
      brands: string[],
      colors: string[],
      minPrice: string,
      maxPrice: string,
      storeCode: string,
      labels: string[],
      canGoSend: string,
    ]
  >(
    '/product/keyword-list?keyword&from&size&sort&brands&colors&minprice&maxprice&store_code&labels&express_courier',
  ),
  getProductByGtin: post(() => list(ProductListItem))<[gtin: string, query: SearchQuery]>(
    '/product/gtin/:gtin',
  ),
  getSearchQuery: post(() => byKey(anything))<[search: SearchQuery]>('/search/query'),
  searchByKeyword: get(() => ProductPage)<[keyword: string, urlKey?: string]>(
    '/search/products?keyword&url_key',
  ),
  createSearchLog: post(() => SearchLogEntry)<[entry: SearchLogEntry]>('/search/log'),
  getSearchHistory: get(() => list(text))('/search/history', signedIn),
  saveSearchHistory: post(() => nothing)<[entry: { keyword: string }]>('/search/history', signedIn),
};
