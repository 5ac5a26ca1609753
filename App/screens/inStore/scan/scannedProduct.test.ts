import type { ProductListItem } from '@/types/product';
import { pageOfScanned } from './scannedProduct';

const sofa: ProductListItem = {
  name: 'Sofa',
  url_key: 'sofa.html',
  is_extended: 10,
  variants: ['A', 'B', 'C'].map((sku) => ({ sku, prices: [] })),
  multivariants: { attributes: { top: true }, default_selected_sku_index: 2 },
};

test.each([
  ['the code of a variant', 'A', {}, ['ProductDetailPage', 'A', 'A']],
  ['the maker’s code', '8991234567890', {}, ['ProductDetailPage', 'C', undefined]],
  [
    'a product that only stores sell',
    'B',
    { is_extended: 0, status_retail: 10 },
    ['ProductDetailPageStore', 'B', 'B'],
  ],
  ['a product that nobody sells', 'B', { is_extended: 0 }, []],
  ['a product without variants', 'B', { variants: [] }, []],
])('the page for %s', (_, code, change, expected) => {
  const page = pageOfScanned(code, { ...sofa, ...change }, '');
  const params = page?.params as { itemData: ProductListItem; chosenSku?: string } | undefined;
  expect(page ? [page.route, params?.itemData.variants[0]?.sku, params?.chosenSku] : []).toEqual(
    expected,
  );
});
