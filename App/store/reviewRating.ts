import { isSameId } from '@/types/readers';
import type {
  ProductRatingSummary,
  ProductReview,
  ReviewableProduct,
  ReviewDraft,
  ReviewFilter,
  ReviewLike,
  ReviewListPage,
  ReviewService,
  ReviewTag,
} from '@/types/review';
import {
  type Callback,
  noFields,
  storeRecord,
  withCallback,
  withData,
  withErr,
} from './storeRecord';

/** How many reviews the product page shows. */
const SHOWN_ON_PRODUCT_PAGE = 3;

function withLike(
  page: ProductRatingSummary | null,
  { review_product_id, action }: ReviewLike,
  reviewCount = Number.POSITIVE_INFINITY,
): ProductRatingSummary | null {
  if (!page) return page;
  const isLike = action === 'like';
  const updateReview = (review: ProductReview): ProductReview => ({
    ...review,
    like_count: Math.max(0, Number(review.like_count) + (isLike ? 1 : -1)),
    is_customer_liked: isLike,
  });
  return {
    ...page,
    reviews: page.reviews.map((review, index) =>
      isSameId(review.review_product_id, review_product_id) && index < reviewCount
        ? updateReview(review)
        : review,
    ),
  };
}

const pendingListState = { fetching: true, dataReviewPage: null };
const setReviewPage = (_: unknown, { data }: { data: ReviewListPage }) => ({
  fetching: false,
  dataReviewPage: data,
});
const setError = (_: unknown, { err }: { err: string }) => ({ fetching: false, error: err });

const sendingState = { insertingReview: true, successInsert: false };
const sentState = { insertingReview: false, errorInsertProductReview: null, successInsert: true };
const setSendError = (_: unknown, { err }: { err: string }) => ({
  insertingReview: false,
  errorInsertProductReview: err,
  successInsert: false,
});

const reviewRating = storeRecord(
  {
    /**
     * Set by three requests: a product's reviews, the customer's lists, and the review of one
     * purchase.
     */
    fetching: false,
    data: null as ProductRatingSummary | null,
    /** A copy of `data`. A like updates all its reviews, but only the first three of `data`. */
    sortData: null as ProductRatingSummary | null,
    /** The product page's own copy: filters change the fields above, not this one. */
    pdpBodyData: {} as Partial<Pick<ProductRatingSummary, 'urlKey' | 'reviews' | 'total'>>,
    error: false as string | false,
    fetchingLike: false,
    likeData: null as ReviewLike | null,
    fetchCount: false,
    countData: null as { review_product_not_reviewed: number } | null,
    dataReviewPage: null as ReviewListPage | null,
    dataReview: null as ReviewableProduct | null,
    errorReviewData: false as string | false,
    fetchTags: false,
    tags: null as ReviewTag[] | null,
    tagsError: null as string | null,
    insertingReview: false,
    successInsert: false,
    errorInsertProductReview: null as string | null,
  },
  (define) => ({
    fetchReviewRatingRequest: define(
      (urlKey: string, offset?: number, sortType?: ReviewFilter) => ({ urlKey, offset, sortType }),
      { fetching: true, data: null },
    ),
    fetchReviewRatingSuccess: define(
      withData<ProductRatingSummary>,
      ({ pdpBodyData }, { data }) => {
        const { urlKey, reviews, total } = data;
        const isOther = urlKey && urlKey !== pdpBodyData.urlKey;
        return {
          fetching: false,
          data,
          sortData: data,
          pdpBodyData: isOther ? { urlKey, reviews, total } : pdpBodyData,
        };
      },
    ),
    fetchReviewRatingFailure: define(withErr, setError),

    fetchReviewRatingCountRequest: define(noFields, { fetchCount: true, countData: null }),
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
      sendingState,
    ),
    insertReviewProductSuccess: define(noFields, sentState),
    insertReviewProductFailure: define(withErr, setSendError),
    insertReviewServiceRequest: define(withCallback<ReviewService>, sendingState),
    insertReviewServiceSuccess: define(noFields, sentState),
    insertReviewServiceFailure: define(withErr, setSendError),

    initSuccessInsert: define(noFields, {
      insertingReview: false,
      errorInsertProductReview: null,
      successInsert: false,
    }),

    // Offered to code added by a build: the app itself uses none of these.
    reviewRatingPagination: define(
      (
        urlKey: string,
        offset: number,
        sortType: ReviewFilter,
        callback: Callback<ProductRatingSummary>,
      ) => ({ urlKey, offset, sortType, callback }),
    ),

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

    fetchProductReviewRequest: define(
      (reviewed: 0 | 1, limit: number, offset: number) => ({ reviewed, limit, offset }),
      pendingListState,
    ),
    fetchProductReviewSuccess: define(withData<ReviewListPage>, setReviewPage),
    fetchProductReviewFailure: define(withErr, setError),
    fetchServiceReviewRequest: define(
      (reviewed: 0 | 1, limit: number, offset: number) => ({ reviewed, limit, offset }),
      pendingListState,
    ),
    fetchServiceReviewSuccess: define(withData<ReviewListPage>, setReviewPage),
    fetchServiceReviewFailure: define(withErr, setError),

    reviewProductByInvoiceRequest: define((invoice: string, sku: string) => ({ invoice, sku }), {
      fetching: true,
      dataReview: null,
    }),
    reviewProductByInvoiceSuccess: define(withData<ReviewableProduct>, (_, { data }) => ({
      fetching: false,
      dataReview: data,
    })),
    reviewProductByInvoiceFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      errorReviewData: err,
    })),

    /** Type 1 asks for complaints, type 2 for praise. */
    fetchReviewTagsRequest: define((reviewType: 1 | 2) => ({ reviewType }), { fetchTags: true }),
    fetchReviewTagsSuccess: define(withData<ReviewTag[]>, (_, { data }) => ({
      fetchTags: false,
      tags: data,
    })),
    fetchReviewTagsFailure: define(withErr, (_, { err }) => ({ fetchTags: false, tagsError: err })),

    initReviewData: define(noFields, { dataReviewPage: null, dataReview: null }),
    initReviewProduct: define(noFields, { data: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReviewRatingTypes } = reviewRating;
export default reviewRating.creators;
