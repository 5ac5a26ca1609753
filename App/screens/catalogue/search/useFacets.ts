import { useEffect, useState } from 'react';
import { searchProducts } from '@/library/search/client';
import { useAppSelector } from '@/store/hooks';
import { facetsOf, facetsQuery } from './facets';
import { useInitAlgoliaStatus } from './useInitAlgoliaStatus';

/** What the products of a keyword can be filtered by, whatever filter is set. */
export function useFacets(keyword: string) {
  const userToken = useAppSelector(({ algoliaToken }) => algoliaToken.data);
  const [facets, setFacets] = useState(facetsOf);
  const [hasAnswer, setHasAnswer] = useState(false);
  const isSettled = useInitAlgoliaStatus(hasAnswer);

  useEffect(() => {
    let isOpen = true;
    searchProducts(facetsQuery(keyword, userToken)).then((answer) => {
      if (!isOpen) return;
      setFacets(facetsOf(answer));
      setHasAnswer(true);
    });
    return () => {
      isOpen = false;
    };
  }, [keyword, userToken]);

  return { facets, isSettled };
}
