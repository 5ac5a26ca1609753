import { useEffect, useState } from 'react';
import { searchProducts } from '@/shop/search/client';
import { useAppSelector } from '@/store/hooks';
import type { SearchAnswer } from '@/types/search';
import { facetsOf, facetsQuery } from './facets';

/** The values that a keyword's products can be filtered by, regardless of the current filter. */
export function useFacets(keyword: string) {
  const userToken = useAppSelector(({ algoliaToken }) => algoliaToken.data);
  /** Null when the newest request has failed. */
  const [answer, setAnswer] = useState<SearchAnswer | null>();
  const [tries, setTries] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew
  useEffect(() => {
    let isOpen = true;
    searchProducts(facetsQuery(keyword, userToken)).then((found) => {
      if (isOpen) setAnswer(found);
    });
    return () => {
      isOpen = false;
    };
  }, [keyword, userToken, tries]);

  const retry = () => {
    setAnswer(undefined);
    setTries(tries + 1);
  };
  return {
    facets: facetsOf(answer),
    isLoading: answer === undefined,
    onRetry: answer === null ? retry : undefined,
  };
}
