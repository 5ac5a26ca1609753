import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/components/kit/icon/Icon';
import Picture from '@/components/kit/picture/Picture';
import Section from '@/components/kit/section/Section';
import { useSectionData } from '@/components/kit/section/useSectionData';
import { titleCase } from '@/library/format';
import { requests } from '@/library/http/requests';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, radii, SecondaryTextMedium, shadow, space } from '@/theme';

const STARS = [1, 2, 3, 4, 5];

/** The newest purchase that waits for its review. */
function NextReview() {
  const { data, reload } = useSectionData(requests.getPurchasesToReview, [0, 1, 0], {
    isPulled: true,
  });
  const product = data?.reviews[0]?.review_products[0];

  // Whoever comes back may have written it.
  const isFocused = useIsFocused();
  const check = useEffectEvent(() => {
    if (product) reload();
  });
  useEffect(() => {
    if (isFocused) check();
  }, [isFocused]);

  if (!product) return null;
  return (
    <Section title="Bagaimana Produk Ini?">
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
                onPress={() => Navigate('ReviewRatingPage')}
              >
                <Icon name="star" size={28} color={colors.yellow} />
              </Pressable>
            ))}
          </View>
          <PrimaryText style={styles.text}>Ketuk bintang untuk memberi ulasan.</PrimaryText>
        </View>
      </View>
    </Section>
  );
}

/** Asks a customer to review what has been delivered. */
export default function ReviewReminder() {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  return customerId ? <NextReview key={customerId} /> : null;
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
