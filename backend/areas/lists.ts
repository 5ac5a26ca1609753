import type { ProductPage } from '@/types/catalogue';
import type { Product } from '@/types/product';
import { type Answers, type Call, Envelope, Refusal } from '../answer';
import { findProduct, products, toListItem } from '../catalogue';
import { findCategory, productsOf } from '../lists/categories';
import { filtered, filtersOf } from '../lists/filter';
import { findByKeyword, suggestionsFor } from '../lists/find';
import { sorted } from '../lists/order';

/** The page of a list that its query asks for. */
function listed(list: Product[], query: Call['query']) {
  const { sort = '', from = 0, size } = query;
  const found = sorted(filtered(list, query), sort);
  const page = found.slice(Number(from), Number(from) + (Number(size) || 24));
  return { total: found.length, products: page.map(toListItem) };
}

/** The same with the total beside the products. */
function counted(list: Product[], query: Call['query']) {
  const { products, total } = listed(list, query);
  return new Envelope(products, { total });
}

/** The products of a category that a keyword finds; either may be empty. */
function searched(keyword = '', urlKey = ''): Product[] {
  const among = urlKey ? productsOf(urlKey) : products;
  if (!keyword) return among;
  const inCategory = new Set(among);
  return findByKeyword(keyword).filter((product) => inCategory.has(product));
}

const found = (list: Product[]): ProductPage => ({
  total: list.length,
  products: list.map(toListItem),
});

export const listAnswers = {
  getCategoryDetail: ({ values: [urlKey] }) => {
    const category = findCategory(urlKey);
    // Keyword lists send this request too, without a category.
    if (!category && urlKey) throw new Refusal('Kategori tidak ditemukan');
    return category;
  },
  getCategoryProducts: ({ values: [urlKey], query }) =>
    listed(searched(query.keyword, urlKey), query),
  getKeywordProducts: ({ values: [keyword], query }) => listed(findByKeyword(keyword), query),
  getNavigationFilters: ({ values: [{ category, keyword }] }) =>
    filtersOf(category.replace('.html', '') ? productsOf(category) : findByKeyword(keyword)),

  getProductByCategory: ({ values: [urlKey, keyword], query }) =>
    counted(urlKey ? productsOf(urlKey) : findByKeyword(keyword), query),
  getProductByKeyword: ({ values: [keyword], query }) => counted(findByKeyword(keyword), query),
  getProductByGtin: ({ values: [gtin] }) => {
    const product = findProduct(gtin);
    return new Envelope(product ? [toListItem(product)] : [], { total: product ? 1 : 0 });
  },
  getProductScan: ({ values: [{ sku }] }) => {
    const product = findProduct(sku);
    return found(product ? [product] : []);
  },
  getLastSeenProducts: ({ values: [urlKeys] }) =>
    String(urlKeys)
      .split(',')
      .flatMap((key) => findProduct(key) ?? [])
      .map(toListItem),
  getCartRelatedProduct: ({ values: [{ customer_id }] }) => {
    const items = products
      .filter((_, index) => index % 23 === Number(customer_id) % 23)
      .map(toListItem);
    return { items, total: items.length };
  },

  getSuggestions: ({ values: [keyword] }) => suggestionsFor(keyword).map((query) => ({ query })),
  searchByKeyword: ({ values: [keyword, urlKey] }) => found(searched(keyword, urlKey)),
  getPopularSearch: () => ['sofa', 'lemari', 'kursi kantor', 'lampu gantung', 'rak buku', 'karpet'],
  getSearchQuery: ({ values: [search] }) => search,
  createSearchLog: ({ values: [entry], state }) => {
    state.searchLog.push(entry);
    return entry;
  },
  getSearchHistory: ({ state, customerId }) => state.searchHistory[Number(customerId)] ?? [],
  saveSearchHistory: ({ values: [{ keyword }], state, customerId }) => {
    const earlier = state.searchHistory[Number(customerId)] ?? [];
    state.searchHistory[Number(customerId)] = [...new Set([keyword, ...earlier])];
    return null;
  },
} satisfies Answers;
