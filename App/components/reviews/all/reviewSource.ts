import type { PageSource } from '@/http/pagination';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { ProductRatingSummary, ProductReview, ReviewFilter } from '@/types/review';

export const filterNames: Record<ReviewFilter, string> = {
  '': 'Semua',
  have_images: 'Dengan Gambar',
  5: '5 Star',
  4: '4 Star',
  3: '3 Star',
  2: '2 Star',
  1: '1 Star',
};

/** The order on the screen. An object would put the numbers first. */
export const filters: ReviewFilter[] = ['', 'have_images', '5', '4', '3', '2', '1'];

export const reviewKey = ({ review_product_id, customer_name, posted_at }: ProductReview) =>
  review_product_id || `${customer_name} ${posted_at}`;

/** The pages of a product's reviews that match a filter. */
export const reviewSource = (
  urlKey: string,
  filter: ReviewFilter,
): PageSource<ProductReview, ProductRatingSummary> => ({
  ask: (_, from) => send(requests.getProductReviews, urlKey, from, filter),
  entriesOf: (answer) => answer?.reviews,
  keyOf: reviewKey,
  isLast: (answer, count) => count >= (answer?.total ?? 0),
});
