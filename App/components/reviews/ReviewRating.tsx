import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderReviewLarge } from '@/components/styled';
import { useInFront } from '@/kit/page/useInFront';
import { useLastValue } from '@/kit/page/useLastValue';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReviewRatingActions from '@/store/reviewRating';
import { space } from '@/theme';
import { inTenths } from '../productCard/facts';
import {
  type ProductDetailContext,
  useProductDetail,
} from '../productPage/page/ProductDetailContext';
import AllReviewsModal from './all/AllReviewsModal';
import { reviewKey } from './all/reviewSource';
import ReviewCard from './ReviewCard';

interface Props extends Pick<ProductDetailContext, 'activeVariant' | 'route'> {
  urlKey: string;
  /** The product's name. */
  name: string;
  /** Called with the section's height. */
  setScrollToRev?: (height: number) => void;
}

const MAX_REVIEWS = 3;

/**
 * The first page of a product's reviews. It stays on the screen while the store holds another
 * product's.
 */
function useProductReviews(urlKey: string) {
  const dispatch = useAppDispatch();
  const newestReviews = useAppSelector(({ reviewRating }) => reviewRating.sortData);
  const ownReviews = useLastValue(newestReviews?.urlKey === urlKey ? newestReviews : null);

  // Since the page was last in front, the shopper may have seen another product or written a
  // review.
  const isInFront = useInFront();
  useEffect(() => {
    if (isInFront) dispatch(ReviewRatingActions.fetchReviewRatingRequest(urlKey));
  }, [dispatch, urlKey, isInFront]);
  return ownReviews?.urlKey === urlKey ? ownReviews : null;
}

/** A product's first reviews, with a button that opens all of them. */
export default function ReviewRating({
  urlKey,
  activeVariant,
  route,
  name,
  setScrollToRev,
}: Props) {
  const page = useProductReviews(urlKey);
  const { payload, showAllReviewRating } = useProductDetail();
  // The stars below the product's name can open the list before the first reviews have loaded.
  if (!page?.total && !showAllReviewRating) return null;
  const { rating = 0, total = 0 } = payload?.review?.UVR ?? {};
  return (
    <View
      onLayout={({ nativeEvent }) => setScrollToRev?.(nativeEvent.layout.height)}
      style={styles.section}
    >
      <HeaderReviewLarge role="heading">Ulasan</HeaderReviewLarge>
      {page?.reviews.slice(0, MAX_REVIEWS).map((review) => (
        <ReviewCard key={reviewKey(review)} data={review} />
      ))}
      <AllReviewsModal
        urlKey={urlKey}
        name={name}
        activeVariant={activeVariant}
        route={route}
        rating={page?.product_rating ?? { average_rating: inTenths(rating), total, rating: {} }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: space.lg, paddingTop: space.lg, backgroundColor: 'white' },
});
