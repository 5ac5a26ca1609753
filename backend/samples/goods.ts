import { products as catalogue } from '../catalogue';

/** What orders and reviews say about a product of the catalogue. */
export interface Goods {
  sku: string;
  name: string;
  url_key: string;
  picture: string;
  normal_price: number;
  selling_price: number;
}

export const products: Goods[] = catalogue.map(({ name, url_key, variants: [variant] }) => {
  const price = variant?.prices[0]?.price ?? 0;
  return {
    sku: variant?.sku ?? '',
    name,
    url_key,
    picture: variant?.images?.[0]?.image_url ?? '',
    normal_price: price,
    selling_price: variant?.prices[0]?.special_price || price,
  };
});

/** The product at a position of the catalogue; it starts again after the last one. */
export function productAt(at: number): Goods {
  const product = products[at % products.length];
  if (!product) throw new Error('The catalogue is empty');
  return product;
}
