import type { Product } from '@/types/product';
import { products } from '../catalogue';

/** What an order or a review says about a product. */
export interface Goods {
  sku: string;
  name: string;
  url_key: string;
  picture: string;
  normal_price: number;
  selling_price: number;
}

export function goodsOf({ name, url_key, variants }: Product): Goods {
  const [variant] = variants;
  const { price = 0, special_price = 0 } = variant?.prices[0] ?? {};
  return {
    sku: variant?.sku ?? '',
    name,
    url_key,
    picture: variant?.images?.[0]?.image_url ?? '',
    normal_price: price,
    selling_price: special_price || price,
  };
}

/** Neighbours in the catalogue are alike, so the samples take every seventh product. */
const STEP = 7;

/** A product for each number from 0 on. Large numbers repeat products. */
export function productAt(number: number): Goods {
  const product = products[(number * STEP) % products.length];
  if (!product) throw new Error('The catalogue is empty');
  return goodsOf(product);
}
