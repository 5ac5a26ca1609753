import type { Multivariants } from '@/types/product';
import { drawPicture } from '../pictures';
import { categoryTree, findVariant, products, productsIn, stockOf } from '.';

/** The variants that a shopper can choose: each colour, with each size that is offered for it. */
function reachableVariants({
  attributes,
  component_rendering_rule: rules = {},
  render_rule = {},
}: Multivariants) {
  const choices = (attribute: string) =>
    (attributes?.possible_combinations?.[attribute] ?? []).map((value) => `${attribute}~${value}`);
  const isActive = (size: string) => rules[size]?.active;
  if (!attributes?.names?.includes('color'))
    return choices('size')
      .filter(isActive)
      .map((size) => [size]);
  return choices('color').flatMap((colour) => {
    const sizes = (rules[colour]?.next_sequence ?? []).filter(isActive);
    expect(render_rule[colour]?.[0]).toBe(sizes[0]);
    return sizes.length ? sizes.map((size) => [colour, size]) : [[colour]];
  });
}

test('each product is in its category, and its variants can be chosen and have prices and pictures', () => {
  const noPicture = drawPicture('', {});
  for (const { multivariants = {}, variants, breadcrumb, url_key } of products) {
    expect(breadcrumb).toHaveLength(3);
    expect(productsIn(breadcrumb?.[2]?.url_key ?? '').map((each) => each.url_key)).toContain(
      url_key,
    );
    const combinations = multivariants.variants_structure?.combinations ?? [];
    expect(combinations).toHaveLength(variants.length);
    expect(reachableVariants(multivariants).sort()).toEqual([...combinations].sort());
    for (const { prices, images = [] } of variants) {
      const [{ price, special_price } = { price: 0, special_price: 0 }] = prices;
      expect(price).toBeGreaterThan(special_price);
      expect(images.length).toBeGreaterThan(0);
      for (const { image_url } of images)
        expect(drawPicture(image_url ?? '', {})).not.toBe(noPicture);
    }
  }
  expect(new Set(products.map(({ url_key }) => url_key)).size).toBe(products.length);
});

test('the stock of all stores and warehouses adds up to what can be sold', () => {
  for (const { sku, is_in_stock } of products.flatMap(({ variants }) => variants)) {
    const { global_stock_qty, location } = stockOf(sku);
    const pieces = location.map(({ qty }) => Number(qty));
    expect(pieces.reduce((sum, qty) => sum + qty, 0)).toBe(global_stock_qty);
    expect(pieces).not.toContain(0);
    expect(global_stock_qty > 0).toBe(is_in_stock === 1);
  }
});

test('article numbers are unique, and no category is empty', () => {
  const skus = products.flatMap(({ variants }) => variants.map(({ sku }) => sku));
  expect(new Set(skus).size).toBe(skus.length);
  expect(findVariant(skus[5] ?? '')?.variant.sku).toBe(skus[5]);
  const leaves = categoryTree.flatMap(({ children }) => children.flatMap((room) => room.children));
  for (const leaf of leaves) expect(productsIn(leaf.url_key).length).toBeGreaterThan(0);
});
