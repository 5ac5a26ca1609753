import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderReviewLarge } from '@/components/styled';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReviewRatingActions from '@/store/reviewRating';
import { space } from '@/theme';
import type { ProductDetailContext } from '../productPage/page/ProductDetailContext';
import AllReviewsModal from './all/AllReviewsModal';
import { reviewKey } from './all/reviewSource';
import ReviewCard from './ReviewCard';

interface Props extends Pick<ProductDetailContext, 'activeVariant' | 'route'> {
  urlKey: string;
  /** The product's. */
  name: string;
  /** Learns how high the section is. */
  setScrollToRev?: (height: number) => void;
}

const SHOWN = 3;

/** The newest reviews that the app has of a product; they stay while others are looked at. */
function useProductReviews(urlKey: string) {
  const dispatch = useAppDispatch();
  const newest = useAppSelector(({ reviewRating }) => reviewRating.sortData);
  const [own, setOwn] = useState(newest);
  if (newest !== own && newest?.urlKey === urlKey) setOwn(newest);

  // Whoever comes back may have looked at another product's meanwhile, or written one.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(ReviewRatingActions.fetchReviewRatingRequest(urlKey));
  }, [dispatch, urlKey, isFocused]);
  return own?.urlKey === urlKey ? own : null;
}

/** What customers say of a product: the first reviews, and the way to all of them. */
export default function ReviewRating({
  urlKey,
  activeVariant,
  route,
  name,
  setScrollToRev,
}: Props) {
  const page = useProductReviews(urlKey);
  if (!page?.total) return null;
  return (
    <View
      onLayout={({ nativeEvent }) => setScrollToRev?.(nativeEvent.layout.height)}
      style={styles.section}
    >
      <HeaderReviewLarge role="heading">Ulasan</HeaderReviewLarge>
      {page.reviews.slice(0, SHOWN).map((review) => (
        <ReviewCard key={reviewKey(review)} data={review} />
      ))}
      <AllReviewsModal
        urlKey={urlKey}
        name={name}
        activeVariant={activeVariant}
        route={route}
        rating={page.product_rating}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: space.lg, paddingTop: space.lg, backgroundColor: 'white' },
});
