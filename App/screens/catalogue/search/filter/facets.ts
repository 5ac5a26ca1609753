import type { SearchQuery } from 'algoliasearch/lite';
import { entryOf } from '@/basics/entryOf';
import type { SearchAnswer } from '@/types/search';
import { getAlgoliaTag, queryOf } from '../searchQuery';
import type { FacetName, RefinementItem } from './filterQuery';

const attributes: Record<FacetName, string> = {
  delivery_method: 'delivery_method',
  brands: 'brand.name',
  colors: 'colour',
  labels: 'label.NWK',
};

const MAX_VALUES = 30;

/** Requests only the filter values, for all products of the keyword. */
export const facetsQuery = (keyword: string, userToken?: string | null): SearchQuery => ({
  ...queryOf(keyword, userToken),
  analyticsTags: getAlgoliaTag(),
  hitsPerPage: 0,
  facets: Object.values(attributes),
  maxValuesPerFacet: MAX_VALUES,
});

/**
 * The values of each group. Delivery methods and brands are sorted by name, colours and labels by
 * how many products have them.
 */
export function facetsOf(answer?: SearchAnswer | null): Record<FacetName, RefinementItem[]> {
  // A colour is "code|name", so "|" is one without either.
  const valuesOf = (name: FacetName) =>
    Object.keys(entryOf(answer?.facets, attributes[name]) ?? {}).filter((value) =>
      value.replace('|', ''),
    );
  const itemsOf = (values: string[]) => values.map((label) => ({ label }));
  return {
    delivery_method: itemsOf(valuesOf('delivery_method').sort()),
    brands: itemsOf(valuesOf('brands').sort()),
    colors: itemsOf(valuesOf('colors')),
    labels: itemsOf(valuesOf('labels')),
  };
}
