import ReviewHandlerActions from '@/store/reviewHandler';
import { baseListenInOrder, write } from './workers';

export const reviewHandlerWatchers = [
  baseListenInOrder([
    write(ReviewHandlerActions.reviewUploadImageRequest, {
      ask: (api, { data }) => api.uploadReviewPhoto(data),
      success: (photo) => [
        ReviewHandlerActions.reviewUploadImageSuccess(photo),
        ReviewHandlerActions.stopUploadImageLoading(),
      ],
      failure: ReviewHandlerActions.reviewUploadImageFailure,
    }),
    write(ReviewHandlerActions.deleteImageRequest, {
      ask: (api, { index }, { reviewHandler }) =>
        api.deleteReviewPhoto({ images: reviewHandler.images, index }),
      success: ReviewHandlerActions.deleteImageSuccess,
      failure: ReviewHandlerActions.deleteImageFailure,
    }),
  ]),
];
