import { useEffect, useState } from 'react';
import { searchProducts } from '@/shop/search/client';
import { useAppSelector } from '@/store/hooks';
import { facetsOf, facetsQuery } from './facets';

/** The values that a keyword's products can be filtered by, regardless of the current filter. */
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
