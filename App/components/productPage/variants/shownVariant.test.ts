import type { Product } from '@/types/product';
import { shownVariant } from './shownVariant';

const variants = ['A', 'B', 'C'].map((sku) => ({ sku, prices: [] }));
const product: Product = { name: '', url_key: '', variants };
const atLast: Product = {
  ...product,
  multivariants: { attributes: { top: true }, default_selected_sku_index: 2 },
};
const paramsOf = (sku: string) => ({ itemData: { variants: [{ sku, prices: [] }] } });

test.each([
  ['the first one', product, null, {}, 'A'],
  ['the back end’s choice', atLast, null, paramsOf('A'), 'C'],
  ['what was chosen before', atLast, null, { ...paramsOf('B'), chosenSku: 'A' }, 'A'],
  ['what a list shows', atLast, null, paramsOf('B'), 'B'],
  ['the first one if the opened variant is no longer sold', product, null, paramsOf('Z'), 'A'],
  ['the shopper’s choice', atLast, variants[0], paramsOf('B'), 'A'],
  ['the first one if the chosen variant is from an earlier load', product, { sku: 'B' }, {}, 'A'],
])('a product page shows %s', (_, loadedProduct, chosenVariant, params, sku) => {
  expect(shownVariant(loadedProduct, chosenVariant ?? null, params)?.sku).toBe(sku);
});
