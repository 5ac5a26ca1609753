import type { GroupName, PriceRange } from '@/components/catalogue/filter/filterChoice';

/** A value to filter by, as the search service spells it. */
export interface RefinementItem {
  label: string;
}

export type FacetName = GroupName | 'delivery_method';

/** What the shopper has chosen of each group, and a range of prices. */
export interface SearchFilterSelection extends Record<FacetName, RefinementItem[]> {
  price: PriceRange;
}

export const noSelection: SearchFilterSelection = {
  brands: [],
  colors: [],
  labels: [],
  delivery_method: [],
  price: { minPrice: '', maxPrice: '', invalidPrice: false },
};

export const isFiltered = ({ price, ...groups }: SearchFilterSelection) =>
  Boolean(price.minPrice || price.maxPrice) || Object.values(groups).some((items) => items.length);

export const labelsOf = (items: RefinementItem[]) => items.map(({ label }) => label);

/** Removes the item from its group, or adds it at the end. */
export function withToggled(
  selection: SearchFilterSelection,
  name: FacetName,
  item: RefinementItem,
): SearchFilterSelection {
  const others = selection[name].filter(({ label }) => label !== item.label);
  const isNew = others.length === selection[name].length;
  return { ...selection, [name]: isNew ? [...others, item] : others };
}

/** What the shop sells at the moment. */
export const BASE_FILTER = 'status:10 AND company_code.NWK:10';

const inQuotes = (value: string, quote = '"') =>
  quote +
  value.replace(/["'\\]/g, (sign) => (sign === quote || sign === '\\' ? `\\${sign}` : sign)) +
  quote;

const PLAIN = /^[^\s"'()\\]+$/;

const anyOf = (items: RefinementItem[], conditions: (label: string) => string[]) =>
  items.length ? [`(${labelsOf(items).flatMap(conditions).join(' OR ')})`] : [];

const digits = (price: string) => price.replace(/^0+(?=\d)/, '');

/** The selection in the search service's language. */
export const filterQuery = ({
  brands,
  colors,
  labels,
  delivery_method,
  price: { minPrice, maxPrice },
}: SearchFilterSelection): string =>
  [
    BASE_FILTER,
    ...anyOf(brands, (brand) => [`brand.name:${inQuotes(brand)}`]),
    ...anyOf(colors, (colour) => [`colour:${PLAIN.test(colour) ? colour : inQuotes(colour)}`]),
    ...anyOf(labels, (label) => [`label.UVR:${inQuotes(label)}`, `label.NWK:${inQuotes(label)}`]),
    ...anyOf(delivery_method, (method) => [`delivery_method:${inQuotes(method, "'")}`]),
    ...(minPrice ? [`selling_price > ${digits(minPrice)}`] : []),
    ...(maxPrice ? [`selling_price < ${digits(maxPrice)}`] : []),
  ].join(' AND ');
