import { Pressable, StyleSheet, View } from 'react-native';
import { titleCase } from '@/basics/format';
import Icon from '@/kit/icon/Icon';
import Picture from '@/kit/picture/Picture';
import { colors, PrimaryText, radii, SecondaryTextMedium, shadow, space } from '@/theme';
import type { ReviewableProduct } from '@/types/review';

const STARS = [1, 2, 3, 4, 5];

interface Props {
  product: ReviewableProduct;
  onStars: (stars: number) => void;
}

/** A purchase with five stars; a tap on one begins the review. */
export default function ReminderCard({ product, onStars }: Props) {
  return (
    <View style={[styles.card, shadow]}>
      <Picture path={product.image_url} width={72} height={72} style={styles.picture} />
      <View style={styles.rest}>
        <SecondaryTextMedium numberOfLines={2} style={styles.name}>
          {titleCase(product.product_name)}
        </SecondaryTextMedium>
        <View style={styles.stars}>
          {STARS.map((count) => (
            <Pressable
              key={count}
              role="button"
              aria-label={`Beri ${count} bintang`}
              hitSlop={6}
              onPress={() => onStars(count)}
            >
              <Icon name="star" size={28} color={colors.yellow} />
            </Pressable>
          ))}
        </View>
        <PrimaryText style={styles.text}>Ketuk bintang untuk memberi ulasan.</PrimaryText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: space.md,
    marginHorizontal: space.lg,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  picture: { borderRadius: radii.sm },
  rest: { flex: 1, gap: space.sm },
  name: { fontSize: 14, lineHeight: 19 },
  stars: { flexDirection: 'row', gap: space.sm },
  text: { fontSize: 12 },
});
