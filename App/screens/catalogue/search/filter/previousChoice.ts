import type { PreviousHandler } from '@/navigation/params';
import { type SortType, sortLabels } from '../searchQuery';
import { noSelection, type SearchFilterSelection } from './filterQuery';

interface Choice {
  selection: SearchFilterSelection;
  sortType: SortType;
}

const inCapitals = (values: { value?: string }[] = []) =>
  values.map(({ value = '' }) => ({ label: value.toUpperCase() }));

const isSortType = (name = ''): name is SortType => Object.hasOwn(sortLabels, name);

/** The filter and order of the list that the shopper comes from, in the search service's values. */
export function previousChoice({
  brands,
  colors = [],
  labels,
  minPrice = '',
  maxPrice = '',
  delivery_method = [],
  sortType,
}: PreviousHandler): Choice {
  return {
    selection: {
      ...noSelection,
      brands: inCapitals(brands),
      colors: colors.map(({ value, extra_information = '#0000' }) => ({
        label: `${extra_information}|${value}`,
      })),
      labels: inCapitals(labels),
      delivery_method,
      price: { minPrice, maxPrice, invalidPrice: false },
    },
    sortType: isSortType(sortType) ? sortType : 'matching',
  };
}
