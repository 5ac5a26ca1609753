import { wordsOf } from '@/basics/inputText';
import { retryIdempotent } from '@/http/retryIdempotent';
import { sendOnce } from '@/http/sendOnce';
import ReviewRatingActions from '@/store/reviewRating';
import type { ReviewableProduct, ReviewDraft } from '@/types/review';
import { baseListen, serveChange } from './workers';

/** The back end may tidy the text and give the photos new addresses: they are only counted. */
const isSame = (storedReview: ReviewableProduct, draft: ReviewDraft) =>
  storedReview.rating === draft.rating &&
  wordsOf(storedReview.description) === wordsOf(draft.description) &&
  storedReview.review_tags.length === draft.review_tags.length &&
  storedReview.review_images.length === draft.review_images.length;

export const reviewRatingWatchers = [
  baseListen(ReviewRatingActions.fetchReviewRatingRequest, {
    ask: (api, { urlKey, offset, sortType }) => api.getProductReviews(urlKey, offset, sortType),
    success: ReviewRatingActions.fetchReviewRatingSuccess,
    failure: ReviewRatingActions.fetchReviewRatingFailure,
    isRetried: true,
  }),
  baseListen(ReviewRatingActions.fetchReviewRatingCountRequest, {
    ask: (api) => api.getReviewCount(),
    success: ReviewRatingActions.fetchReviewRatingCountSuccess,
    failure: ReviewRatingActions.fetchReviewRatingCountFailure,
    isRetried: true,
  }),
  serveChange(ReviewRatingActions.insertReviewProductRequest, {
    ask: (api, { data, reviewed }) =>
      sendOnce({
        names: [`review ${data.invoice_no} ${data.sku}`],
        choice: data,
        send: () => api.sendProductReview({ ...data, reviewed }),
        read: () => api.getPurchaseReview(data.invoice_no, data.sku),
        isMade: (review) => review && isSame(review, data),
        shownIn: 'ulasan Anda',
      }),
    success: () => ReviewRatingActions.insertReviewProductSuccess(),
    failure: ReviewRatingActions.insertReviewProductFailure,
  }),
  serveChange(ReviewRatingActions.insertReviewServiceRequest, {
    ask: (api, { data }) =>
      retryIdempotent(`service ${data.invoice_no}`, () => api.sendServiceReview(data)),
    success: () => ReviewRatingActions.insertReviewServiceSuccess(),
    failure: ReviewRatingActions.insertReviewServiceFailure,
  }),
];
