import type {
  ProductRatingSummary,
  ProductReview,
  ReviewDraft,
  ReviewFilter,
  ReviewLike,
  ReviewService,
} from '@/types/review';
import { type Callback, createSlice, none, withCallback, withData, withErr } from './slice';

/** How many reviews the product page shows. */
const SHOWN_ON_PRODUCT_PAGE = 3;

function withLike(
  page: ProductRatingSummary | null,
  { review_product_id, action }: ReviewLike,
  among = Number.POSITIVE_INFINITY,
): ProductRatingSummary | null {
  if (!page) return page;
  const liked = action === 'like';
  const changed = (review: ProductReview): ProductReview => ({
    ...review,
    like_count: Math.max(0, Number(review.like_count) + (liked ? 1 : -1)),
    is_customer_liked: liked,
  });
  return {
    ...page,
    reviews: page.reviews.map((review, at) =>
      review.review_product_id === review_product_id && at < among ? changed(review) : review,
    ),
  };
}

const reviewRating = createSlice(
  {
    fetching: false,
    data: null as ProductRatingSummary | null,
    /** The same page; likes reach every review of it. */
    sortData: null as ProductRatingSummary | null,
    error: false as string | false,
    fetchingLike: false,
    likeData: null as ReviewLike | null,
    fetchCount: false,
    countData: null as { review_product_not_reviewed: number } | null,
  },
  (define) => ({
    fetchReviewRatingRequest: define(
      (urlKey: string, offset?: number, sortType?: ReviewFilter) => ({ urlKey, offset, sortType }),
      { fetching: true, data: null },
    ),
    fetchReviewRatingSuccess: define(withData<ProductRatingSummary>, (_, { data }) => ({
      fetching: false,
      data,
      sortData: data,
    })),
    fetchReviewRatingFailure: define(withErr, (_, { err }) => ({ fetching: false, error: err })),

    likeReviewRequest: define(withData<ReviewLike>, {
      fetchingLike: true,
      likeData: null,
    }),
    likeReviewSuccess: define(withData<ReviewLike>, (record, { data }) => ({
      fetchingLike: false,
      likeData: data,
      sortData: withLike(record.sortData, data),
      data: withLike(record.data, data, SHOWN_ON_PRODUCT_PAGE),
    })),
    likeReviewFailure: define(withErr, (_, { err }) => ({ fetchingLike: false, error: err })),

    fetchReviewRatingCountRequest: define(none, { fetchCount: true, countData: null }),
    fetchReviewRatingCountSuccess: define(
      withData<{ review_product_not_reviewed: number }>,
      (_, { data }) => ({ fetchCount: false, countData: data }),
    ),
    fetchReviewRatingCountFailure: define(withErr, (_, { err }) => ({
      fetchCount: false,
      error: err,
    })),

    insertReviewProductRequest: define(
      (data: ReviewDraft, reviewed: 0 | 1, callback?: Callback) => ({ data, reviewed, callback }),
    ),
    insertReviewServiceRequest: define(withCallback<ReviewService>),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReviewRatingTypes } = reviewRating;
export default reviewRating.creators;
