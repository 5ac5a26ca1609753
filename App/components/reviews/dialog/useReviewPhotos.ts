import { useEffect, useEffectEvent } from 'react';
import { usePersistedState } from '@/kit/page/persistedState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReviewHandlerActions from '@/store/reviewHandler';
import type { ReviewImage } from '@/types/review';

/**
 * The photos of the review form; the camera page adds to them. The form begins with the photos of
 * the earlier review. If a photo for another product is still uploading, the form waits.
 */
export function useReviewPhotos(formerPhotos: ReviewImage[]) {
  const dispatch = useAppDispatch();
  const { images, uploadImage, uploadImageError, deleteImage, error } = useAppSelector(
    ({ reviewHandler }) => reviewHandler,
  );
  const [hasBegun, setHasBegun] = usePersistedState('has photos', () => false);
  const [oldFailure, setOldFailure] = usePersistedState<string | null>('old failure', () => null);
  if (hasBegun && oldFailure && !uploadImageError) setOldFailure(null);

  const begin = useEffectEvent(() => {
    if (hasBegun) return;
    dispatch(ReviewHandlerActions.initStates());
    dispatch(
      ReviewHandlerActions.reviewPreviousImages(formerPhotos.map(({ image_url }) => image_url)),
    );
    setOldFailure(uploadImageError);
    setHasBegun(true);
  });
  useEffect(() => {
    if (!uploadImage) begin();
  }, [uploadImage]);

  return {
    images: hasBegun ? images : [],
    isUploading: uploadImage || !hasBegun,
    isDeleting: deleteImage,
    /** Why the last photo is missing. */
    uploadFailure: hasBegun && !oldFailure ? uploadImageError : null,
    deletionFailure: error,
    remove: (index: number) => dispatch(ReviewHandlerActions.deleteImageRequest(index)),
  };
}
