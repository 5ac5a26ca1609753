import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import FadingModal from '@/kit/modal/FadingModal';
import { space } from '@/theme';
import type { ReviewFilter } from '@/types/review';
import { useProductDetail } from '../../productPage/page/ProductDetailContext';
import AllReviews from './AllReviews';
import type { ReviewedProduct } from './reviewedProduct';

/**
 * The button that opens all reviews of a product, and their full-screen list. Whether the list is
 * open is part of the product page's state.
 */
export default function AllReviewsModal(product: ReviewedProduct) {
  const { showAllReviewRating = false, handleShowAllReviewRating } = useProductDetail();
  const [filter, setFilter] = useState<ReviewFilter>('');
  const close = () => handleShowAllReviewRating?.(false);
  return (
    <>
      <Button
        fullWidth
        kind="outlined"
        title="Lihat Semua Ulasan"
        onPress={() => handleShowAllReviewRating?.(true, 'Button')}
        style={styles.button}
      />
      <FadingModal
        label="Ulasan"
        open={showAllReviewRating}
        onRequestClose={close}
        style={styles.page}
      >
        <AllReviews {...product} filter={filter} onFilter={setFilter} onClose={close} />
      </FadingModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginVertical: space.lg },
  page: { backgroundColor: 'white' },
});
