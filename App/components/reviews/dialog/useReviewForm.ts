import { useState } from 'react';
import { useAnswer } from '@/http/useAnswer';
import { useFormState } from '@/kit/page/formState';
import { useMessages } from '@/kit/page/useMessages';
import { requests } from '@/shop/requests';
import { useAppDispatch } from '@/store/hooks';
import ReviewRatingActions from '@/store/reviewRating';
import type { ReviewTask } from '@/types/review';
import { draftOf, isFinal, obstacle } from './draft';
import { useReviewPhotos } from './useReviewPhotos';

/** The state of the review form and what its button sends. */
export function useReviewForm(task: ReviewTask, onSaved: (message: string) => void) {
  const { product, service } = task;
  const { invoice_no, sku } = product;
  const dispatch = useAppDispatch();
  // Another device may have reviewed it since the list was loaded.
  const { data: stored, refresh } = useAnswer(requests.getPurchaseReview, invoice_no, sku);
  const reviewed = stored?.rating ? 1 : task.reviewed;
  const [draft, setDraft] = useFormState('review', () => draftOf(task));
  const photos = useReviewPhotos(product.review_images);
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState('');

  const { tellIfGone } = useMessages(`Ulasan ${product.product_name}`);
  const fail = (text: string) => {
    setIsSending(false);
    setFailure(text);
    tellIfGone(text);
    refresh();
  };

  const sendProduct = () => {
    const review = {
      invoice_no,
      sku,
      rating: draft.rating,
      description: draft.description,
      review_tags: draft.tags,
      review_images: photos.images.map((image_url) => ({ image_url })),
    };
    dispatch(
      ReviewRatingActions.insertReviewProductRequest(review, reviewed, (refusal) => {
        if (refusal !== null) {
          fail(refusal);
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
      ReviewRatingActions.insertReviewServiceRequest(stars, (refusal) =>
        refusal === null ? sendProduct() : fail(refusal),
      ),
    );
  };

  // What is stored once this one was sent may be this one.
  const other = isSending ? null : stored;
  const isOver = other && isFinal({ product: other, reviewed });
  return {
    draft,
    setDraft,
    photos,
    isSending,
    failure,
    /** What the shopper has to know of a review that was written meanwhile. */
    news:
      other?.rating && !isOver && !task.reviewed
        ? `Produk ini sudah Anda ulas dengan ${other.rating} bintang. Ulasan baru akan menggantikannya, dan setelah itu tidak dapat diubah lagi.`
        : '',
    obstacle: isOver
      ? 'Ulasan untuk produk ini tidak dapat diubah lagi.'
      : obstacle(draft, photos.isUploading),
    send,
  };
}
