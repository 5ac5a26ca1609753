import { useEffect, useState } from 'react';
import { send } from '@/http/send';
import { useInFront } from '@/kit/page/useInFront';
import { requests } from '@/shop/requests';
import { searchProducts } from '@/shop/search/client';
import type { ListedHit } from '@/types/search';
import { hitsOf, queryOf } from '../searchQuery';

const PAUSE = 250;
const PRODUCTS = 6;

export interface Suggestions {
  queries: string[];
  hits: ListedHit[];
}

/** `keyword` is the one that the queries and the products were found for. */
const noSuggestions = { keyword: '', queries: [], hits: [] };

/**
 * What the shopper may mean, requested when the typing pauses; only the newest answers count.
 * Nothing is requested while `isSearching`, or while the results cover the page.
 */
export function useSuggestions(keyword: string, isSearching: boolean): Suggestions {
  const [suggestions, setSuggestions] = useState<Suggestions & { keyword: string }>(noSuggestions);
  if (!keyword && suggestions !== noSuggestions) setSuggestions(noSuggestions);
  const isDue = useInFront() && !isSearching && keyword !== suggestions.keyword;

  useEffect(() => {
    if (!isDue) return;
    let isNewest = true;
    const timer = setTimeout(() => {
      const queriesLoaded = send(requests.getSuggestions, keyword).then(({ data }) => {
        const queries = data?.data?.flatMap(({ query }) => query || []) ?? [];
        if (isNewest) setSuggestions((before) => ({ ...before, queries, keyword: '' }));
      });
      const query = queryOf(keyword);
      searchProducts({ ...query, hitsPerPage: PRODUCTS }).then(async (answer) => {
        // The keywords show above the products and would push them down.
        await queriesLoaded;
        const hits = hitsOf(answer, query.indexName);
        if (isNewest)
          setSuggestions(({ queries }) => ({ queries, hits, keyword: answer ? keyword : '' }));
      });
    }, PAUSE);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [keyword, isDue]);

  return suggestions;
}
