import { useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import ReviewRatingActions from '@/store/reviewRating';
import type { ReviewableProduct, ReviewService } from '@/types/review';
import { draftOf, isReviewed, obstacle } from './draft';
import { useReviewPhotos } from './useReviewPhotos';

export interface ReviewTask {
  product: ReviewableProduct;
  /** The stars for the store that it came from. */
  service: ReviewService;
  storeName: string;
  /** Stars that were chosen before the form opened. */
  rating?: number;
}

/** A review that is being written, for as long as its dialog is there. */
export function useReviewForm(
  { product, service, rating = 0 }: ReviewTask,
  onSaved: (message: string) => void,
) {
  const dispatch = useAppDispatch();
  const [draft, setDraft] = useState(() => draftOf(product, Number(service.rating) || 0, rating));
  const photos = useReviewPhotos(product.review_images);
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState('');

  const fail = (text: string) => {
    setIsSending(false);
    setFailure(text);
  };

  const sendProduct = () => {
    const reviewed = isReviewed(product);
    const review = {
      invoice_no: product.invoice_no,
      sku: product.sku,
      rating: draft.rating,
      description: draft.description.trim(),
      review_tags: draft.tags,
      review_images: photos.images.map((image_url) => ({ image_url })),
    };
    dispatch(
      ReviewRatingActions.insertReviewProductRequest(review, reviewed ? 1 : 0, (refusal) => {
        if (refusal !== null) {
          fail(refusal);
          return;
        }
        dispatch(ReviewRatingActions.initSuccessInsert());
        dispatch(ReviewRatingActions.fetchReviewRatingCountRequest());
        onSaved(
          reviewed
            ? 'Ulasan Anda berhasil diperbarui.'
            : 'Terima kasih! Ulasan Anda sudah dikirim.',
        );
      }),
    );
  };

  /** The store comes first: its stars can be sent again, a review can't be changed at will. */
  const send = () => {
    setIsSending(true);
    setFailure('');
    if (draft.service === (Number(service.rating) || 0)) {
      sendProduct();
      return;
    }
    const stars = { invoice_no: service.invoice_no, rating: draft.service };
    dispatch(
      ReviewRatingActions.insertReviewServiceRequest(stars, (refusal) =>
        refusal === null ? sendProduct() : fail(refusal),
      ),
    );
  };

  return {
    draft,
    setDraft,
    photos,
    isSending,
    failure,
    obstacle: obstacle(draft, photos.isUploading),
    send,
  };
}
