import type { GroupName, PriceRange } from '@/components/catalogue/filter/filterChoice';

/** The values that the search service knows products by, and a range of prices. */
export interface SearchFilterSelection extends Record<GroupName, string[]>, PriceRange {
  delivery_method: string[];
}

export const noSelection: SearchFilterSelection = {
  brands: [],
  colors: [],
  labels: [],
  delivery_method: [],
  minPrice: '',
  maxPrice: '',
};

export const isFiltered = (selection: SearchFilterSelection) =>
  Object.values(selection).some((value) => value.length > 0);

/** What the shop sells at the moment. */
export const BASE_FILTER = 'status:10 AND company_code.NWK:10';

const quoted = (value: string, quote = '"') =>
  quote +
  value.replace(/["'\\]/g, (sign) => (sign === quote || sign === '\\' ? `\\${sign}` : sign)) +
  quote;

const PLAIN = /^[^\s"'()\\]+$/;

const anyOf = (values: string[], conditions: (value: string) => string[]) =>
  values.length ? [`(${values.flatMap(conditions).join(' OR ')})`] : [];

const digits = (price: string) => price.replace(/^0+(?=\d)/, '');

/** The selection in the search service's language. */
export const filterQuery = (selection: SearchFilterSelection): string =>
  [
    BASE_FILTER,
    ...anyOf(selection.brands, (brand) => [`brand.name:${quoted(brand)}`]),
    ...anyOf(selection.colors, (colour) => [
      `colour:${PLAIN.test(colour) ? colour : quoted(colour)}`,
    ]),
    ...anyOf(selection.labels, (label) => [
      `label.UVR:${quoted(label)}`,
      `label.NWK:${quoted(label)}`,
    ]),
    ...anyOf(selection.delivery_method, (method) => [`delivery_method:${quoted(method, "'")}`]),
    ...(selection.minPrice ? [`selling_price > ${digits(selection.minPrice)}`] : []),
    ...(selection.maxPrice ? [`selling_price < ${digits(selection.maxPrice)}`] : []),
  ].join(' AND ');
