import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { useAppDispatch } from '@/store/hooks';
import ReviewRatingActions from '@/store/reviewRating';
import { PrimaryTextBold, radii, shadow, space } from '@/theme';
import { Normalize } from '@/theme/Normalize';

/** Opens the customer's reviews. */
export default function ProfileReviewCard() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(() => {
    dispatch(ReviewRatingActions.fetchReviewRatingCountRequest());
  }, [dispatch]);

  return (
    <Pressable
      role="button"
      onPress={() => navigation.navigate('ReviewRatingPage')}
      style={({ pressed }) => [styles.card, shadow, pressed && styles.pressed]}
    >
      <Image source={require('@/assets/images/domvela/active_result.webp')} style={styles.icon} />
      <PrimaryTextBold style={styles.title}>Nilai & Ulasan Produk</PrimaryTextBold>
      <Icon name="chevron-right" size={18} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 48,
    marginTop: 10,
    marginHorizontal: space.lg,
    padding: Normalize(10),
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  pressed: { opacity: 0.6 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontSize: 14 },
});
