import { useEffect, useState } from 'react';
import { searchProducts } from '@/library/search/client';
import { useAppSelector } from '@/store/hooks';
import { facetsOf, facetsQuery } from './facets';

/** What the products of a keyword can be filtered by, whatever filter is set. */
export function useFacets(keyword: string) {
  const userToken = useAppSelector(({ algoliaToken }) => algoliaToken.data);
  const [facets, setFacets] = useState(facetsOf);

  useEffect(() => {
    let isOpen = true;
    searchProducts(facetsQuery(keyword, userToken)).then((answer) => {
      if (isOpen) setFacets(facetsOf(answer));
    });
    return () => {
      isOpen = false;
    };
  }, [keyword, userToken]);

  return facets;
}
