import { createNewest } from '@/library/http/newest';
import { failureText, succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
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
  fetchingDetail: boolean;
  fetchingProduct: boolean;
  /** Why the last request failed, in words for the shopper. */
  error: string;
  /** The back end knows no such category. */
  isUnknown: boolean;
}

export const newList: CatalogueList = {
  handler: firstHandler,
  detail: null,
  products: [],
  total: 0,
  fetchingDetail: true,
  fetchingProduct: false,
  error: '',
  isUnknown: false,
};

const sameKey = (one: string, other: string) =>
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

  async function askProducts({ urlKey, keyword, boost }: ListSource, handler: ListHandler) {
    change({ handler, fetchingProduct: true, error: '' });
    const query = listQueryOf(handler, { keyword, detail: list.detail, boost });
    const asked = urlKey
      ? send(requests.getCategoryProducts, list.detail?.url_key ?? urlKey, ...query)
      : send(requests.getKeywordProducts, keyword, ...query);
    const response = await newest.answer(asked, 'products');
    if (!response) return;
    const answer = succeeded(response) ? response.data?.data : null;
    if (!answer) {
      change({ fetchingProduct: false, error: failureText(response) });
      return;
    }
    const { total = 0, products = [] } = answer;
    change({
      fetchingProduct: false,
      total,
      products: handler.from ? [...list.products, ...products] : products,
    });
  }

  async function askDetail(from: ListSource, isSecond = false) {
    const { urlKey, boost, detailRoot } = from;
    change({ fetchingDetail: true, ...(urlKey && { error: '' }) });
    const asked = send({ ...requests.getCategoryDetail, root: detailRoot }, urlKey, boost);
    const response = await newest.answer(asked, 'detail');
    if (!response) return;
    const detail = succeeded(response) ? response.data?.data : null;
    // A list by keyword does without a category.
    if (!detail) {
      change({
        fetchingDetail: false,
        isUnknown: response.status === 404,
        ...(urlKey && { error: failureText(response) }),
      });
      return;
    }
    // An answer about another category may be a late one; the second is taken as it is.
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
    /** The shopper nears the end: the next page, or the one that has failed. */
    async more() {
      if (isBusy() || !list.products.length) return;
      const { handler, products, total, error } = list;
      if (error) await ask(handler);
      else if (products.length < total)
        await ask({ ...handler, from: handler.from + handler.size });
    },
  };
}
