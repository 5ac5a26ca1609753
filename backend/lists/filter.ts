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

/** The brands, colours and labels by which a list can be filtered. */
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

/** Whether a product has one of the wanted ids. An empty filter accepts every product. */
const hasOneOf = (wantedIds: string | undefined, productIds: string[]) =>
  !wantedIds || productIds.some((id) => wantedIds.split(',').includes(id));

/** The products that fit a list's query; each of its filters may be missing or empty. */
export function filterProducts(list: Product[], query: Record<string, string>): Product[] {
  const { brands, labels, minprice, maxprice, express_courier, delivery_method } = query;
  const colours = query.colors ?? query.variant_attributes?.replace('color:', '');
  return list.filter((product) => {
    const price = sellingPrice(product);
    const firstVariant = product.variants[0];
    return (
      hasOneOf(brands, [brandId(product.brand?.name ?? '')]) &&
      hasOneOf(colours, coloursOf(product).map(colourId)) &&
      hasOneOf(labels, [firstVariant?.label ?? '']) &&
      (!minprice || price >= Number(minprice)) &&
      (!maxprice || price <= Number(maxprice)) &&
      (!express_courier || Boolean(firstVariant?.can_gosend?.length)) &&
      // The shop's own vans deliver what is too heavy for couriers.
      (delivery_method !== 'ownfleet' || (product.weight ?? 0) > 12)
    );
  });
}
