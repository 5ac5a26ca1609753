import type { ProductPage } from '@/types/catalogue';
import type { Product } from '@/types/product';
import { type Answers, type Call, Envelope, Refusal } from '../answer';
import { findProduct, products, toListItem } from '../catalogue';
import { findCategory, productsOf } from '../lists/categories';
import { filterProducts, filtersOf } from '../lists/filter';
import { findByKeyword, suggestionsFor } from '../lists/find';
import { sortProducts } from '../lists/order';

/** One page of a list, filtered and sorted as the query says. */
function pageOf(list: Product[], query: Call['query']) {
  const { sort = '', from = 0, size } = query;
  const foundProducts = sortProducts(filterProducts(list, query), sort);
  const page = foundProducts.slice(Number(from), Number(from) + (Number(size) || 24));
  return { total: foundProducts.length, products: page.map(toListItem) };
}

/** The same page for requests whose answer has the total beside `data`. */
function pageWithTotal(list: Product[], query: Call['query']) {
  const { products, total } = pageOf(list, query);
  return new Envelope(products, { total });
}

/** The products of a category that match a keyword. Either may be empty, and then fits all. */
function productsFor(keyword = '', urlKey = ''): Product[] {
  const candidates = urlKey ? productsOf(urlKey) : products;
  if (!keyword) return candidates;
  const inCategory = new Set(candidates);
  return findByKeyword(keyword).filter((product) => inCategory.has(product));
}

const completePage = (list: Product[]): ProductPage => ({
  total: list.length,
  products: list.map(toListItem),
});

export const listAnswers = {
  getCategoryDetail: ({ values: [urlKey] }) => {
    const category = findCategory(urlKey);
    // Search results send this request too, without a category.
    if (!category && urlKey) throw new Refusal('Kategori tidak ditemukan');
    return category;
  },
  getCategoryProducts: ({ values: [urlKey], query }) =>
    pageOf(productsFor(query.keyword, urlKey), query),
  getKeywordProducts: ({ values: [keyword], query }) => pageOf(findByKeyword(keyword), query),
  getNavigationFilters: ({ values: [{ category, keyword }] }) =>
    filtersOf(category.replace('.html', '') ? productsOf(category) : findByKeyword(keyword)),

  getProductByCategory: ({ values: [urlKey, keyword], query }) =>
    pageWithTotal(urlKey ? productsOf(urlKey) : findByKeyword(keyword), query),
  getProductByKeyword: ({ values: [keyword], query }) =>
    pageWithTotal(findByKeyword(keyword), query),
  getProductByGtin: ({ values: [gtin] }) => {
    const product = findProduct(gtin);
    return new Envelope(product ? [toListItem(product)] : [], { total: product ? 1 : 0 });
  },
  getProductScan: ({ values: [{ sku }] }) => {
    const product = findProduct(sku);
    return completePage(product ? [product] : []);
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
  searchByKeyword: ({ values: [keyword, urlKey] }) => completePage(productsFor(keyword, urlKey)),
  getPopularSearch: () => ['sofa', 'lemari', 'kursi kantor', 'lampu gantung', 'rak buku', 'karpet'],
  getSearchQuery: ({ values: [search] }) => search,
  createSearchLog: ({ values: [entry], state }) => {
    state.searchLog.push(entry);
    return entry;
  },
  getSearchHistory: ({ state, customerId }) => state.searchHistory[Number(customerId)] ?? [],
  saveSearchHistory: ({ values: [{ keyword }], state, customerId }) => {
    const oldKeywords = state.searchHistory[Number(customerId)] ?? [];
    state.searchHistory[Number(customerId)] = [...new Set([keyword, ...oldKeywords])];
    return null;
  },
} satisfies Answers;
