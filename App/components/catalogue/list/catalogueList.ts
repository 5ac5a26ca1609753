import { createNewest } from '@/basics/newest';
import { failureText, isRefused, succeeded } from '@/http/outcome';
import { createPages, noPages, type Pages } from '@/http/pagination';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { CategoryDetail, ProductPage } from '@/types/catalogue';
import type { ProductListItem } from '@/types/product';
import { defaultFilterAndSort, type FilterAndSort, listQueryOf, PAGE_SIZE } from '../listQuery';
import type { ListSource } from './listSource';

/** What the list's screen shows: the products, and the query that they were requested with. */
interface CatalogueList extends Pages<ProductListItem, ProductPage | null> {
  handler: FilterAndSort;
  detail: CategoryDetail | null;
  total: number;
  fetchingDetail: boolean;
}

export const newList: CatalogueList = {
  ...noPages,
  handler: defaultFilterAndSort,
  detail: null,
  total: 0,
  fetchingDetail: true,
};

/** Loads the list of one screen. Answers to older queries are ignored. */
export function createCatalogueList(show: (list: CatalogueList) => void) {
  let list = newList;
  let source: ListSource | null = null;
  const newest = createNewest();

  const change = (changes: Partial<CatalogueList>) => {
    list = { ...list, ...changes };
    show(list);
  };

  const products = createPages<ProductListItem, ProductPage | null>(
    {
      ask(page) {
        const { urlKey = '', keyword = '' } = source ?? {};
        const query = listQueryOf(list.handler, { ...source, page, detail: list.detail });
        return urlKey
          ? send(requests.getCategoryProducts, list.detail?.url_key ?? urlKey, query)
          : send(requests.getKeywordProducts, keyword, query);
      },
      entriesOf: (answer) => answer?.products,
      // Without a total, only a page that isn't full marks the end of the list.
      isLast: (answer, count) =>
        answer?.total ? count >= answer.total : (answer?.products ?? []).length < PAGE_SIZE,
    },
    (pages) => {
      const { count, entries, answer } = pages;
      change({ ...pages, ...(count && { total: answer?.total || entries.length }) });
    },
  );

  async function askDetail(listSource: ListSource) {
    const { urlKey, boost, detailRoot } = listSource;
    // A search by keyword works without a category, so it doesn't wait for one.
    change({ fetchingDetail: Boolean(urlKey), error: '' });
    const request = send({ ...requests.getCategoryDetail, root: detailRoot }, urlKey, boost);
    const response = await newest.answer(request);
    if (!response) return;
    const detail = succeeded(response) ? response.data?.data : null;
    if (!detail) {
      // A keyword list needs no category. A category that doesn't exist is no failure.
      const isMissing = !urlKey || succeeded(response) || isRefused(response);
      change({ fetchingDetail: false, ...(!isMissing && { error: failureText(response) }) });
      return;
    }
    change({ fetchingDetail: false, detail });
    await products.restart();
  }

  /** Loads the list from its first page. */
  const load = async () => {
    if (source?.urlKey && !list.detail) await askDetail(source);
    else if (source) await products.restart();
  };

  function close() {
    source = null;
    newest.forget();
    products.close();
  }

  return {
    ...products,
    /** Starts anew with another category or keyword. */
    async open(newSource: ListSource) {
      close();
      source = newSource;
      change({ ...newList, handler: { ...defaultFilterAndSort, brands: newSource.brands ?? [] } });
      await Promise.all([askDetail(newSource), newSource.urlKey ? null : load()]);
    },
    /** Ignores all answers that are still to come. */
    close,
    setHandler(handler: FilterAndSort) {
      change({ handler });
      return load();
    },
    /** Repeats the request that failed. */
    retry: () => (list.count ? products.more() : load()),
    refresh: load,
    /** Near the end of the list: loads the next page, or the page that has failed. */
    async more() {
      if (list.entries.length) await products.more();
    },
  };
}
