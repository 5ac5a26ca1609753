import { createNewest } from '@/basics/newest';
import { failureText, isRefused, succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { CategoryDetail } from '@/types/catalogue';
import type { ProductListItem } from '@/types/product';
import { firstHandler, type ListHandler, listQueryOf } from '../listQuery';
import type { ListSource } from './listSource';

/** What the list's screen shows. */
export interface CatalogueList {
  handler: ListHandler;
  detail: CategoryDetail | null;
  products: ProductListItem[];
  total: number;
  /** There are further pages. */
  hasMore: boolean;
  fetchingDetail: boolean;
  fetchingProduct: boolean;
  /** Why the last request failed, in words for the shopper. */
  error: string;
  /** The back end said no, or knows no such category: asking again is of no use. */
  isRefused: boolean;
}

export const newList: CatalogueList = {
  handler: firstHandler,
  detail: null,
  products: [],
  total: 0,
  hasMore: false,
  fetchingDetail: true,
  fetchingProduct: false,
  error: '',
  isRefused: false,
};

const sameKey = (one = '', other: string) =>
  one.replaceAll('.html', '') === other.replaceAll('.html', '');

/** Fills the list of one screen; its products always fit the newest query. */
export function createCatalogueList(show: (list: CatalogueList) => void) {
  let list = newList;
  let source: ListSource | null = null;
  const newest = createNewest();

  const change = (changes: Partial<CatalogueList>) => {
    list = { ...list, ...changes };
    show(list);
  };

  async function askProducts(from: ListSource, handler: ListHandler) {
    const { urlKey, keyword } = from;
    change({ handler, fetchingProduct: true, error: '', isRefused: false });
    const query = listQueryOf(handler, { ...from, detail: list.detail });
    const asked = urlKey
      ? send(requests.getCategoryProducts, list.detail?.url_key ?? urlKey, ...query)
      : send(requests.getKeywordProducts, keyword, ...query);
    const response = await newest.answer(asked, 'products');
    if (!response) return;
    if (!succeeded(response)) {
      change({
        fetchingProduct: false,
        error: failureText(response),
        isRefused: isRefused(response),
      });
      return;
    }
    const { total, products: page = [] } = response.data?.data ?? {};
    const products = handler.from ? [...list.products, ...page] : page;
    // Without a total only a page that isn't full tells of the end.
    change({
      fetchingProduct: false,
      products,
      total: total || products.length,
      hasMore: total ? products.length < total : page.length >= handler.size,
    });
  }

  async function askDetail(from: ListSource, isSecond = false) {
    const { urlKey, boost, detailRoot } = from;
    change({ fetchingDetail: true, ...(urlKey && { error: '' }) });
    const asked = send({ ...requests.getCategoryDetail, root: detailRoot }, urlKey, boost);
    const response = await newest.answer(asked, 'detail');
    if (!response) return;
    const detail = succeeded(response) ? response.data?.data : null;
    if (!detail) {
      // A keyword list needs no category. A category that doesn't exist is no failure.
      const isMissing = !urlKey || succeeded(response) || isRefused(response);
      change({ fetchingDetail: false, ...(!isMissing && { error: failureText(response) }) });
      return;
    }
    // An answer about another category may be a late one: ask once more, then take what comes.
    if (urlKey && !from.isLinked && !isSecond && !sameKey(detail.url_key, urlKey)) {
      await askDetail(from, true);
      return;
    }
    change({ fetchingDetail: false, detail });
    await askProducts(from, list.handler);
  }

  const ask = async (handler: ListHandler) => {
    if (!source) return;
    if (source.urlKey && !list.detail) {
      change({ handler });
      await askDetail(source);
    } else await askProducts(source, handler);
  };

  const isBusy = () => list.fetchingProduct || list.fetchingDetail;

  return {
    /** Starts anew with another category or keyword. */
    async open(from: ListSource) {
      source = from;
      newest.forget();
      const handler = { ...firstHandler, brands: from.brands ?? [] };
      change({ ...newList, handler });
      await Promise.all([askDetail(from), from.urlKey ? null : askProducts(from, handler)]);
    },
    /** No answer counts any more. */
    close() {
      source = null;
      newest.forget();
    },
    setHandler: ask,
    /** Asks again for what has failed. */
    retry: () => ask(list.handler),
    refresh: () => ask({ ...list.handler, from: 0 }),
    /** Near the end of the list: loads the next page, or the page that has failed. */
    async more() {
      if (isBusy() || !list.products.length) return;
      const { handler, hasMore, error } = list;
      if (error) await ask(handler);
      else if (hasMore) await ask({ ...handler, from: handler.from + handler.size });
    },
  };
}
