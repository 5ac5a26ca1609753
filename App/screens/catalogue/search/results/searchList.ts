import type { SearchQuery } from 'algoliasearch/lite';
import { noAnswer, successWith } from '@/http/outcome';
import { createPages, noPages, type Pages } from '@/http/pagination';
import { searchProducts } from '@/shop/search/client';
import type { ListedHit, SearchAnswer, SearchBanner } from '@/types/search';
import { hitsOf } from '../searchQuery';

/** What the list of a keyword shows. */
export interface SearchList extends Pages<ListedHit, SearchAnswer> {
  total: number;
  /** What the service's rules put between the products. */
  banners: SearchBanner[];
}

export const newSearch: SearchList = { ...noPages, fetching: true, total: 0, banners: [] };

/** Fills the list of one screen. */
export function createSearchList(show: (list: SearchList) => void) {
  let list = newSearch;
  let query: SearchQuery = { indexName: '' };

  const { restart, ...pages } = createPages<ListedHit, SearchAnswer>(
    {
      async ask(page) {
        const answer = await searchProducts({ ...query, page });
        return answer ? successWith(answer, ['offers']) : noAnswer;
      },
      entriesOf: (answer) => hitsOf(answer ?? null, query.indexName),
      isLast: (answer, _, pages) => pages >= (answer?.nbPages ?? 0),
    },
    (newPages) => {
      const { count, answer } = newPages;
      // An answer without a matching rule keeps the banners of the answer before.
      const [rule] = answer?.userData ?? [];
      list = {
        ...list,
        ...newPages,
        ...(count && { total: answer?.nbHits ?? 0 }),
        ...(rule && { banners: rule.banner_mobile ?? [] }),
      };
      show(list);
    },
  );

  return {
    ...pages,
    /** Starts at the first page of another query. */
    search(newQuery: SearchQuery) {
      query = newQuery;
      return restart();
    },
    refresh: () => restart(),
  };
}
