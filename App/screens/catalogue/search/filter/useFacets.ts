import { useCallback, useEffect, useState } from 'react';
import { searchProducts } from '@/shop/search/client';
import { useAppSelector } from '@/store/hooks';
import type { SearchAnswer } from '@/types/search';
import { facetsOf, facetsQuery } from './facets';

/** The values that a keyword's products can be filtered by, regardless of the current filter. */
export function useFacets(keyword: string) {
  const userToken = useAppSelector(({ algoliaToken }) => algoliaToken.data);
  /** Null when the newest request has failed. */
  const [answer, setAnswer] = useState<SearchAnswer | null>();

  const load = useCallback(
    async () => setAnswer(await searchProducts(facetsQuery(keyword, userToken))),
    [keyword, userToken],
  );
  useEffect(() => {
    load();
  }, [load]);

  const retry = () => {
    setAnswer(undefined);
    load();
  };
  return {
    facets: facetsOf(answer),
    isLoading: answer === undefined,
    onRetry: answer === null ? retry : undefined,
  };
}
