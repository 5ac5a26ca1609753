import ReviewRatingActions from '@/store/reviewRating';
import { baseListen, serveChange } from '../workers';

export const externalReviewRatingWatchers = [
  // Only the callback gets further pages; the store keeps the first one.
  baseListen(ReviewRatingActions.reviewRatingPagination, {
    ask: (api, { urlKey, offset, sortType }) => api.getProductReviews(urlKey, offset, sortType),
    success: () => [],
    failure: () => [],
  }),
  baseListen(ReviewRatingActions.fetchProductReviewRequest, {
    ask: (api, { reviewed, limit, offset }) => api.getPurchasesToReview(reviewed, limit, offset),
    success: ReviewRatingActions.fetchProductReviewSuccess,
    failure: ReviewRatingActions.fetchProductReviewFailure,
  }),
  baseListen(ReviewRatingActions.fetchServiceReviewRequest, {
    ask: (api, { reviewed, limit, offset }) => api.getServicesToReview(reviewed, limit, offset),
    success: ReviewRatingActions.fetchServiceReviewSuccess,
    failure: ReviewRatingActions.fetchServiceReviewFailure,
  }),
  baseListen(ReviewRatingActions.reviewProductByInvoiceRequest, {
    ask: (api, { invoice, sku }) => api.getPurchaseReview(invoice, sku),
    success: ReviewRatingActions.reviewProductByInvoiceSuccess,
    failure: ReviewRatingActions.reviewProductByInvoiceFailure,
  }),
  baseListen(ReviewRatingActions.fetchReviewTagsRequest, {
    ask: (api, { reviewType }) => api.getReviewTags(reviewType),
    success: ReviewRatingActions.fetchReviewTagsSuccess,
    failure: ReviewRatingActions.fetchReviewTagsFailure,
  }),
  serveChange(ReviewRatingActions.likeReviewRequest, {
    ask: (api, { data }) => api.likeReview(data),
    success: (_, { data }) => ReviewRatingActions.likeReviewSuccess(data),
    failure: ReviewRatingActions.likeReviewFailure,
  }),
];
