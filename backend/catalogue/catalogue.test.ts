import { drawPicture } from '../pictures';
import { categoryTree, findVariant, products, productsIn, stockOf } from '.';

test('every product can be bought: reachable variants, sane prices, pictures, a category', () => {
  const noPicture = drawPicture('/v1/no-image.webp', {});
  for (const product of products) {
    const { multivariants, variants, breadcrumb, url_key } = product;
    expect(breadcrumb).toHaveLength(3);
    expect(productsIn(breadcrumb?.[2]?.url_key ?? '')).toContain(product);
    expect(multivariants?.variants_structure?.combinations).toHaveLength(variants.length);
    for (const [colour, sizes] of Object.entries(multivariants?.render_rule ?? {})) {
      const [first] = sizes;
      if (first) {
        const pair = [colour, first];
        expect(multivariants?.variants_structure?.combinations).toContainEqual(pair);
      }
    }
    for (const { prices, images, sku } of variants) {
      const [{ price, special_price } = { price: 0, special_price: 0 }] = prices;
      expect(price).toBeGreaterThan(special_price);
      expect(stockOf(sku).global_stock_qty).toBeGreaterThanOrEqual(0);
      for (const { image_url } of images ?? [])
        expect(drawPicture(image_url, {})).not.toBe(noPicture);
    }
    expect(products.filter((other) => other.url_key === url_key)).toHaveLength(1);
  }
});

test('article numbers and the category tree are complete', () => {
  const skus = products.flatMap(({ variants }) => variants.map(({ sku }) => sku));
  expect(new Set(skus).size).toBe(skus.length);
  expect(findVariant(skus[5] ?? '')?.variant.sku).toBe(skus[5]);
  const leaves = categoryTree.flatMap(({ children }) => children.flatMap((room) => room.children));
  for (const leaf of leaves) expect(productsIn(leaf.url_key).length).toBeGreaterThan(0);
});
