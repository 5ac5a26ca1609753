import { useState } from 'react';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import { useAppDispatch } from '@/store/hooks';
import ReviewRatingActions from '@/store/reviewRating';
import type { ReviewTask } from '@/types/review';
import { draftOf, obstacle } from './draft';
import { useReviewPhotos } from './useReviewPhotos';

/** The state of the review form and what its button sends. */
export function useReviewForm(task: ReviewTask, onSaved: (message: string) => void) {
  const { product, reviewed, service } = task;
  const dispatch = useAppDispatch();
  const [draft, setDraft] = usePersistedState('review', () => draftOf(task));
  const photos = useReviewPhotos(product.review_images);
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState('');

  const { tellIfGone } = useMessages(`Ulasan ${product.product_name}`);
  const fail = (text: string) => {
    setIsSending(false);
    setFailure(text);
    tellIfGone(text);
  };

  const sendProduct = () => {
    const review = {
      invoice_no: product.invoice_no || (service?.invoice_no ?? ''),
      sku: product.sku,
      rating: draft.rating,
      description: draft.description,
      review_tags: draft.tags,
      review_images: photos.images.map((image_url) => ({ image_url })),
    };
    dispatch(
      ReviewRatingActions.insertReviewProductRequest(review, reviewed, (failure) => {
        if (failure !== null) {
          fail(failure);
          return;
        }
        dispatch(ReviewRatingActions.initSuccessInsert());
        onSaved(
          reviewed
            ? 'Ulasan Anda berhasil diperbarui.'
            : 'Terima kasih! Ulasan Anda sudah dikirim.',
        );
      }),
    );
  };

  /**
   * The stars for the store go first, because they can be sent again after a failure. A review can
   * be changed only once.
   */
  const send = () => {
    setIsSending(true);
    setFailure('');
    if (!service || draft.service === service.rating) {
      sendProduct();
      return;
    }
    const stars = { invoice_no: service.invoice_no, rating: draft.service };
    dispatch(
      ReviewRatingActions.insertReviewServiceRequest(stars, (failure) =>
        failure === null ? sendProduct() : fail(failure),
      ),
    );
  };

  return {
    draft,
    setDraft,
    photos,
    isSending,
    // Shown beside the button, as the slots for photos may be out of sight.
    failure: failure || (photos.uploadFailure && `Foto belum terunggah. ${photos.uploadFailure}`),
    obstacle: obstacle(draft, photos),
    send,
  };
}
