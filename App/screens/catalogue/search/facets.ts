import type { SearchQuery } from 'algoliasearch/lite';
import type { GroupName } from '@/components/catalogue/filter/filterChoice';
import type { SearchAnswer } from '@/library/search/client';
import { getAlgoliaTag, queryOf } from './searchQuery';

type Group = GroupName | 'delivery_method';

const attributes: Record<Group, string> = {
  delivery_method: 'delivery_method',
  brands: 'brand.name',
  colors: 'colour',
  labels: 'label.NWK',
};

const MOST = 30;

/** Asks for the values alone, among all products of the keyword. */
export const facetsQuery = (keyword: string, userToken?: string | null): SearchQuery => ({
  ...queryOf(keyword, userToken),
  analyticsTags: getAlgoliaTag(),
  hitsPerPage: 0,
  facets: Object.values(attributes),
  maxValuesPerFacet: MOST,
});

/** The values of each group, those that most products have first; names in their own order. */
export function facetsOf(answer?: SearchAnswer | null): Record<Group, string[]> {
  const valuesOf = (group: Group) =>
    Object.keys(answer?.facets?.[attributes[group]] ?? {}).filter((value) =>
      value.replace('|', ''),
    );
  return {
    delivery_method: valuesOf('delivery_method').sort(),
    brands: valuesOf('brands').sort(),
    colors: valuesOf('colors'),
    labels: valuesOf('labels'),
  };
}
