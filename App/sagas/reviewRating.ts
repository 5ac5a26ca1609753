import ReviewRatingActions from '@/store/reviewRating';
import { baseListen, baseListenInOrder, write } from './workers';

export const reviewRatingWatchers = [
  baseListen(ReviewRatingActions.fetchReviewRatingRequest, {
    ask: (api, { urlKey, offset, sortType }) => api.getProductReviews(urlKey, offset, sortType),
    success: ReviewRatingActions.fetchReviewRatingSuccess,
    failure: ReviewRatingActions.fetchReviewRatingFailure,
  }),

  baseListen(ReviewRatingActions.fetchReviewRatingCountRequest, {
    ask: (api) => api.getReviewCount(),
    success: ReviewRatingActions.fetchReviewRatingCountSuccess,
    failure: ReviewRatingActions.fetchReviewRatingCountFailure,
  }),

  baseListenInOrder([
    write(ReviewRatingActions.likeReviewRequest, {
      ask: (api, { data }) => api.likeReview(data),
      success: ReviewRatingActions.likeReviewSuccess,
      failure: ReviewRatingActions.likeReviewFailure,
    }),
    write(ReviewRatingActions.insertReviewProductRequest, {
      ask: (api, { data, reviewed }) => api.sendProductReview({ ...data, reviewed }),
    }),
    write(ReviewRatingActions.insertReviewServiceRequest, {
      ask: (api, { data }) => api.sendServiceReview(data),
    }),
  ]),
];
