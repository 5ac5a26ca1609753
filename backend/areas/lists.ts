import type { ProductListQuery, ProductPage } from '@/types/catalogue';
import type { Product, ProductListItem } from '@/types/product';
import { type Answers, Envelope, Refusal } from '../answer';
import { findProduct, products, toListItem } from '../catalogue';
import { findCategory, productsOf } from '../lists/categories';
import { filtered, filtersOf } from '../lists/filter';
import { findByKeyword, suggestionsFor } from '../lists/find';
import { sorted } from '../lists/order';

const page = (list: Product[], from: number | string, size: number | string): ProductListItem[] =>
  list.slice(Number(from), Number(from) + (Number(size) || 24)).map(toListItem);

function listed(list: Product[], query: ProductListQuery): ProductPage {
  const [from, size, sort, brands, attributes, minPrice, maxPrice, express, deliveryMethods] =
    query;
  const found = filtered(list, {
    brands,
    colors: attributes.replace('color:', ''),
    labels: query[10],
    minPrice,
    maxPrice,
    express,
    deliveryMethods,
  });
  return { total: found.length, products: page(sorted(found, sort), from, size) };
}

/** What a keyword means among the products of a category; either may be empty. */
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
  getCategoryProducts: ({ values: [urlKey, ...query] }) =>
    listed(searched(query[11], urlKey), query),
  getKeywordProducts: ({ values: [keyword, ...query] }) => listed(findByKeyword(keyword), query),
  getNavigationFilters: ({ values: [category, keyword] }) =>
    filtersOf(category.replace('.html', '') ? productsOf(category) : findByKeyword(keyword)),

  getProductByCategory: ({ values }) => {
    const [urlKey, keyword, from, size, sort, brands, colors, express, minPrice, maxPrice] = values;
    const list = urlKey ? productsOf(urlKey) : findByKeyword(keyword);
    const matching = filtered(list, {
      brands: String(brands),
      colors: String(colors),
      labels: String(values[13]),
      minPrice,
      maxPrice,
      express,
    });
    return new Envelope(page(sorted(matching, sort), from, size), { total: matching.length });
  },
  getProductByKeyword: ({ values }) => {
    const [keyword, from, size, sort, brands, colors, minPrice, maxPrice, , labels, express] =
      values;
    const matching = filtered(findByKeyword(keyword), {
      brands: String(brands),
      colors: String(colors),
      labels: String(labels),
      minPrice,
      maxPrice,
      express,
    });
    return new Envelope(page(sorted(matching, sort), from, size), { total: matching.length });
  },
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
