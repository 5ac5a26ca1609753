import { StyleSheet, View } from 'react-native';
import { HeaderReviewSmall } from '@/components/styled';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { ProductRatingSummary } from '@/types/review';
import RatingStars from '../../productCard/RatingStars';

const STARS = ['5', '4', '3', '2', '1'] as const;

interface Props {
  productRating: ProductRatingSummary['product_rating'];
}

/** How many reviews gave how many stars. */
export default function CustomerRatingChart({
  productRating: { average_rating, total, rating },
}: Props) {
  return (
    <View style={styles.chart}>
      <View style={styles.head}>
        <HeaderReviewSmall role="heading">Customer Rating</HeaderReviewSmall>
        <SecondaryTextBold>{`${average_rating} / 5`}</SecondaryTextBold>
      </View>
      <RatingStars rating={average_rating} total={total} />
      {STARS.map((stars) => {
        const count = rating[`rate_${stars}`];
        if (count === undefined) return null;
        const share = Math.min(100, (100 * count) / (total || 1));
        return (
          <View
            key={stars}
            role="img"
            accessible
            aria-label={`${stars} bintang: ${count} ulasan`}
            style={styles.row}
          >
            <PrimaryText style={styles.stars}>{stars}</PrimaryText>
            <Icon name="star-filled" size={20} color="#F9BD51" />
            <View style={styles.track}>
              <View style={[styles.bar, { width: `${share}%` }]} />
            </View>
            <PrimaryText style={styles.count}>{count}</PrimaryText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: space.sm },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  stars: { width: 10, fontSize: 14, textAlign: 'center' },
  track: {
    flex: 1,
    height: 20,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.inactive,
  },
  bar: { height: '100%', borderRadius: 10, backgroundColor: colors.tertiary },
  count: { minWidth: 28, fontSize: 13, textAlign: 'right' },
});
