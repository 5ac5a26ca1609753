import { get, post } from '@/http/define';
import { list, needed, nothing, number, orEmpty, record, text } from '@/types/readers';
import {
  ProductRatingSummary,
  ReviewableProduct,
  type ReviewDraft,
  type ReviewFilter,
  type ReviewLike,
  ReviewListPage,
  type ReviewService,
  ReviewTag,
} from '@/types/review';

const reviewService = { service: 'review', token: 'optional' } as const;

const ownReviews = { service: 'review', token: true } as const;

export const reviews = {
  getProductReviews: get(() => orEmpty(ProductRatingSummary))<
    [urlKey: string, offset?: number, filter?: ReviewFilter]
  >('/product/reviews?url_key&offset&filter', reviewService),
  getReviewCount: get(() => orEmpty(record({ review_product_not_reviewed: number })))(
    '/customer/count',
    {
      ...ownReviews,
      providesTags: ['reviews'],
    },
  ),
  getPurchasesToReview: get(() => orEmpty(ReviewListPage))<
    [reviewed: 0 | 1, limit: number, offset: number]
  >('/customer/products?reviewed&limit&offset', { ...ownReviews, providesTags: ['reviews'] }),
  getPurchaseReview: get(() => ReviewableProduct)<[invoice: string, sku: string]>(
    '/customer/purchase?invoice&sku',
    { ...ownReviews, providesTags: ['reviews'] },
  ),
  getReviewTags: get(() => list(ReviewTag))<[type: 1 | 2]>('/tags?type', reviewService),
  sendProductReview: post(() => nothing)<[review: ReviewDraft & { reviewed: 0 | 1 }]>(
    '/product/review',
    {
      ...ownReviews,
      invalidatesTags: ['reviews', 'orders'],
    },
  ),
  sendServiceReview: post(() => nothing)<[review: ReviewService]>('/service/review', {
    ...ownReviews,
    invalidatesTags: ['reviews', 'orders'],
  }),
  uploadReviewPhoto: post(() => record({ imageUrl: needed(text) }))<[photo: { image: string }]>(
    '/photo',
    ownReviews,
  ),
  deleteReviewPhoto: post(() => record({ images: needed(orEmpty(list(text))) }))<
    [photos: { images: string[]; index: number }]
  >('/photo/delete', ownReviews),

  // Offered to code added by a build: the app itself uses none of these.
  likeReview: post(() => nothing)<[like: ReviewLike]>('/product/like', ownReviews),
  getServicesToReview: get(() => orEmpty(ReviewListPage))<
    [reviewed: 0 | 1, limit: number, offset: number]
  >('/customer/services?reviewed&limit&offset', { ...ownReviews, providesTags: ['reviews'] }),
};
