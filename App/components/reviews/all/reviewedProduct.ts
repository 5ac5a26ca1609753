import type { ProductRatingSummary } from '@/types/review';
import type { ProductDetailContext } from '../../productPage/page/ProductDetailContext';

/** The product's data that the list of all reviews shows. */
export interface ReviewedProduct extends Pick<ProductDetailContext, 'activeVariant' | 'route'> {
  urlKey: string;
  name: string;
  rating: ProductRatingSummary['product_rating'];
}
