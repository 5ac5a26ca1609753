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
import { type Callback, none, storeRecord, withCallback, withData, withErr } from './storeRecord';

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
    reviews: page.reviews.map((review, index) =>
      isSameId(review.review_product_id, review_product_id) && index < among
        ? changed(review)
        : review,
    ),
  };
}

const listRequested = { fetching: true, dataReviewPage: null };
const listSucceeded = (_: unknown, { data }: { data: ReviewListPage }) => ({
  fetching: false,
  dataReviewPage: data,
});
const failed = (_: unknown, { err }: { err: string }) => ({ fetching: false, error: err });

const sending = { insertingReview: true, successInsert: false };
const sent = { insertingReview: false, errorInsertProductReview: null, successInsert: true };
const notSent = (_: unknown, { err }: { err: string }) => ({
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
    fetchReviewRatingFailure: define(withErr, failed),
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

    fetchReviewRatingCountRequest: define(none, { fetchCount: true, countData: null }),
    fetchReviewRatingCountSuccess: define(
      withData<{ review_product_not_reviewed: number }>,
      (_, { data }) => ({ fetchCount: false, countData: data }),
    ),
    fetchReviewRatingCountFailure: define(withErr, (_, { err }) => ({
      fetchCount: false,
      error: err,
    })),

    fetchProductReviewRequest: define(
      (reviewed: 0 | 1, limit: number, offset: number) => ({ reviewed, limit, offset }),
      listRequested,
    ),
    fetchProductReviewSuccess: define(withData<ReviewListPage>, listSucceeded),
    fetchProductReviewFailure: define(withErr, failed),
    fetchServiceReviewRequest: define(
      (reviewed: 0 | 1, limit: number, offset: number) => ({ reviewed, limit, offset }),
      listRequested,
    ),
    fetchServiceReviewSuccess: define(withData<ReviewListPage>, listSucceeded),
    fetchServiceReviewFailure: define(withErr, failed),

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

    insertReviewProductRequest: define(
      (data: ReviewDraft, reviewed: 0 | 1, callback?: Callback) => ({ data, reviewed, callback }),
      sending,
    ),
    insertReviewProductSuccess: define(none, sent),
    insertReviewProductFailure: define(withErr, notSent),
    insertReviewServiceRequest: define(withCallback<ReviewService>, sending),
    insertReviewServiceSuccess: define(none, sent),
    insertReviewServiceFailure: define(withErr, notSent),

    initSuccessInsert: define(none, {
      insertingReview: false,
      errorInsertProductReview: null,
      successInsert: false,
    }),
    initReviewData: define(none, { dataReviewPage: null, dataReview: null }),
    initReviewProduct: define(none, { data: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReviewRatingTypes } = reviewRating;
export default reviewRating.creators;
