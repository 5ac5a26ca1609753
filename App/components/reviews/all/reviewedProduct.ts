import type { ProductRatingSummary } from '@/types/review';
import type { ProductDetailContext } from '../../productPage/page/ProductDetailContext';

/** What the list of all reviews tells of their product. */
export interface ReviewedProduct extends Pick<ProductDetailContext, 'activeVariant' | 'route'> {
  urlKey: string;
  name: string;
  rating: ProductRatingSummary['product_rating'];
}
