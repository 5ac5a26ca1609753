import type { NavigationFilter } from '@/types/catalogue';
import type { Product } from '@/types/product';
import { products } from '../catalogue';
import { sellingPrice } from './order';

const coloursOf = ({ multivariants }: Product): string[] =>
  Object.entries(multivariants?.attributes?.extra_information ?? {}).map(
    ([choice, code]) => `${code}|${choice.replace('color~', '')}`,
  );

const unique = (texts: string[]) => [...new Set(texts)].sort();

const brands = unique(products.map(({ brand }) => brand?.name ?? ''));
const colours = unique(products.flatMap(coloursOf));

const brandId = (name: string) => String(11 + brands.indexOf(name));
const colourId = (colour: string) => String(101 + colours.indexOf(colour));

/** The brands, colours and promotions of a list, as its filter offers them. */
export function filtersOf(list: Product[]): NavigationFilter[] {
  const labels = unique(list.flatMap(({ variants }) => variants[0]?.label || []));
  return [
    {
      filter_name: 'brand',
      filter_values: unique(list.map(({ brand }) => brand?.name ?? '')).map((value) => ({
        value_id: brandId(value),
        value,
      })),
    },
    {
      filter_name: 'color',
      filter_values: unique(list.flatMap(coloursOf)).map((colour) => {
        const [extra_information = '', value = ''] = colour.split('|');
        return { value_id: colourId(colour), value, extra_information };
      }),
    },
    {
      filter_name: 'label',
      filter_values: labels.map((value) => ({ value_id: value, value })),
    },
  ];
}

export interface Wanted {
  /** Ids and labels, parted by commas; an empty text asks for nothing. */
  brands: string;
  colors: string;
  labels: string;
  minPrice: number | string;
  maxPrice: number | string;
  /** "1": the same day, "2": at once. */
  express: string;
  deliveryMethods?: string;
}

const holds = (ids: string, some: string[]) =>
  !ids || some.some((id) => ids.split(',').includes(id));

export const filtered = (list: Product[], wanted: Wanted): Product[] =>
  list.filter((product) => {
    const price = sellingPrice(product);
    const first = product.variants[0];
    return (
      holds(wanted.brands, [brandId(product.brand?.name ?? '')]) &&
      holds(wanted.colors, coloursOf(product).map(colourId)) &&
      holds(wanted.labels, [first?.label ?? '']) &&
      (!wanted.minPrice || price >= Number(wanted.minPrice)) &&
      (!wanted.maxPrice || price <= Number(wanted.maxPrice)) &&
      (!wanted.express || Boolean(first?.can_gosend?.length)) &&
      // The store's own cars bring what no courier carries.
      (wanted.deliveryMethods !== 'ownfleet' || (product.weight ?? 0) > 12)
    );
  });
