import { Pressable, StyleSheet, View } from 'react-native';
import { RatingContainer, RatingText } from '@/components/styled';
import Icon from '@/kit/icon/Icon';
import { colors, space } from '@/theme';

interface Props {
  /** From 0 to 5. */
  rating?: number | string;
  /** How many reviews there are. */
  total?: number | string;
  /** One star and a short count, for cards. */
  productCard?: boolean;
  /** Shows the number before the five stars. */
  showAvgRate?: boolean;
  /** The five stars open the list of reviews. */
  canShowReviewModal?: boolean;
  handleShowAllReviewRating?: (open: boolean, tab: string) => void;
}

const GOLD = '#F9BD51';
const GREY = '#CDD7E2';
const SIZE = 20;

const shortCount = (total: number) => (total < 1000 ? total : `${Math.floor(total / 1000)}rb+`);

/** A grey star, covered by a gold one as far as the rating reaches. */
function Star({ share }: { share: number }) {
  return (
    <View>
      <Icon name="star-filled" size={SIZE} color={GREY} />
      {share > 0 && (
        <View style={[styles.gold, { width: SIZE * share }]}>
          <Icon name="star-filled" size={SIZE} color={GOLD} />
        </View>
      )}
    </View>
  );
}

export default function RatingStars({
  rating,
  total,
  productCard,
  showAvgRate,
  canShowReviewModal,
  handleShowAllReviewRating,
}: Props) {
  const average = Number(rating) || 0;
  const hasTotal = total !== undefined && total !== null && total !== '';

  if (productCard)
    return (
      <RatingContainer>
        <Icon name="star-filled" size={14} color={GOLD} />
        <RatingText
          aria-label={average ? `Rating ${average} dari 5, ${total ?? 0} ulasan` : undefined}
          adjustsFontSizeToFit
          numberOfLines={1}
          style={styles.short}
        >
          {rating || 0}
          {average > 0 ? ' | ' : ' '}
          {hasTotal && (average ? `${shortCount(Number(total))} Ulasan` : 'Belum ada rating')}
        </RatingText>
      </RatingContainer>
    );

  const canOpen = canShowReviewModal && average && handleShowAllReviewRating;
  const stars = (
    <RatingContainer style={styles.whole}>
      {showAvgRate && <RatingText style={styles.average}>{average}</RatingText>}
      <View
        role="img"
        accessible={!canOpen && average > 0}
        aria-hidden={!average}
        aria-label={`Rating ${average} dari 5`}
        style={styles.stars}
      >
        {[0, 1, 2, 3, 4].map((index) => (
          <Star key={index} share={Math.min(Math.max(average - index, 0), 1)} />
        ))}
      </View>
      {hasTotal && <RatingText>{average ? `( ${total} Ulasan )` : 'Belum ada rating'}</RatingText>}
    </RatingContainer>
  );
  if (!canOpen) return stars;
  return (
    <Pressable
      role="button"
      onPress={() => handleShowAllReviewRating(true, 'Rating')}
      style={styles.button}
    >
      {stars}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  whole: { flexWrap: 'wrap' },
  short: { flexShrink: 1 },
  average: { marginLeft: 0, marginRight: space.xs },
  stars: { flexDirection: 'row' },
  gold: { position: 'absolute', overflow: 'hidden' },
  button: { alignSelf: 'flex-start', borderBottomWidth: 1, borderColor: colors.primary },
});
