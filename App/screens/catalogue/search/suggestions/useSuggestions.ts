import { useEffect, useState } from 'react';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import { searchProducts } from '@/shop/search/client';
import type { ListedHit } from '@/types/search';
import { hitsOf, queryOf } from '../searchQuery';

const PAUSE = 250;
const PRODUCTS = 6;

/** What the shopper may mean, asked for when the typing pauses; the newest answers count. */
export function useSuggestions(keyword: string) {
  const [queries, setQueries] = useState<string[]>([]);
  const [hits, setHits] = useState<ListedHit[]>([]);

  useEffect(() => {
    let isNewest = true;
    const timer = setTimeout(() => {
      const named = send(requests.getSuggestions, keyword).then(({ data }) => {
        if (isNewest) setQueries(data?.data?.flatMap(({ query }) => query || []) ?? []);
      });
      const query = queryOf(keyword);
      searchProducts({ ...query, hitsPerPage: PRODUCTS }).then(async (answer) => {
        // The keywords show above the products and would push them down.
        await named;
        if (isNewest) setHits(hitsOf(answer, query.indexName));
      });
    }, PAUSE);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [keyword]);

  return { queries, hits };
}
