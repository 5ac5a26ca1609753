import { failedBy, succeeded, successWith } from '@/http/outcome';
import { inQueue } from '@/http/queues';
import ReviewHandlerActions from '@/store/reviewHandler';
import { serveChange } from './workers';

export const reviewHandlerWatchers = [
  serveChange(ReviewHandlerActions.reviewUploadImageRequest, {
    // One after the other: together they would be late on a slow network.
    ask: (api, { data }) => inQueue(['review photos'], () => api.uploadReviewPhoto(data)),
    success: (photo) => [
      ReviewHandlerActions.reviewUploadImageSuccess(photo),
      ReviewHandlerActions.stopUploadImageLoading(),
    ],
    failure: ReviewHandlerActions.reviewUploadImageFailure,
  }),
  serveChange(ReviewHandlerActions.deleteImageRequest, {
    ask: async (api, { index }, { reviewHandler: { images } }) => {
      const response = await api.deleteReviewPhoto({ images, index });
      return succeeded(response) ? successWith(images[index]) : failedBy(response);
    },
    // Other photos may have been added meanwhile, or another form opened. The same photo can be there
    // twice.
    success: (deletedPhoto, { index }, _response, { reviewHandler: { images } }) =>
      ReviewHandlerActions.deleteImageSuccess({
        images: images.filter((photo, place) => place !== index || photo !== deletedPhoto),
      }),
    failure: ReviewHandlerActions.deleteImageFailure,
  }),
];
