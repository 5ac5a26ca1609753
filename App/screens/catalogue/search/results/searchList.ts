import type { SearchQuery } from 'algoliasearch/lite';
import { createNewest } from '@/basics/newest';
import { searchProducts } from '@/shop/search/client';
import type { ListedHit, SearchBanner } from '@/types/search';
import { hitsOf } from '../searchQuery';

/** What the list of a keyword shows. */
export interface SearchList {
  hits: ListedHit[];
  total: number;
  hasMore: boolean;
  /** What the service's rules put between the products. */
  banners: SearchBanner[];
  /** The page that is being asked for, from 0. */
  fetching: number | null;
  /** The page that could not be loaded. */
  failed: number | null;
}

export const newSearch: SearchList = {
  hits: [],
  total: 0,
  hasMore: false,
  banners: [],
  fetching: 0,
  failed: null,
};

/** Fills the list of one screen; only the answer to the newest request counts. */
export function createSearchList(show: (list: SearchList) => void) {
  let list = newSearch;
  let query: SearchQuery | null = null;
  let page = 0;
  const newest = createNewest();

  const change = (changes: Partial<SearchList>) => {
    list = { ...list, ...changes };
    show(list);
  };

  async function ask(wanted: number) {
    if (!query) return;
    const { indexName } = query;
    page = wanted;
    change({ fetching: wanted, failed: null });
    const answer = await newest.answer(searchProducts({ ...query, page: wanted }));
    if (answer === undefined) return;
    if (!answer) {
      change({ fetching: null, failed: wanted });
      return;
    }
    const found = hitsOf(answer, indexName);
    // An answer without a matching rule keeps the banners of the answer before.
    const [rule] = answer.userData ?? [];
    change({
      fetching: null,
      hits: wanted ? [...list.hits, ...found] : found,
      total: answer.nbHits ?? 0,
      hasMore: wanted + 1 < (answer.nbPages ?? 0),
      ...(rule && { banners: rule.banner_mobile ?? [] }),
    });
  }

  const retry = () => ask(page);

  return {
    /** Starts at the first page of another query. */
    search(wanted: SearchQuery) {
      query = wanted;
      return ask(0);
    },
    retry,
    refresh: () => ask(0),
    /** Near the end of the list: loads the next page, or the page that has failed. */
    async more() {
      if (list.fetching !== null) return;
      if (list.failed !== null) await retry();
      else if (list.hasMore) await ask(page + 1);
    },
    close: newest.forget,
  };
}
