import { Image, StyleSheet } from 'react-native';
import { dimensions, radii, space } from '@/theme';

/** The picture at the top of the programme's pages. */
export default function StampBanner() {
  return (
    <Image
      source={require('@/assets/images/DomvelaStamps/BannerDigistamp.webp')}
      accessible
      aria-label="Domvela Stamp Rewards"
      style={styles.banner}
    />
  );
}

const styles = StyleSheet.create({
  banner: {
    width: dimensions.width - 2 * space.lg,
    height: 'auto',
    aspectRatio: 1151 / 485,
    alignSelf: 'center',
    marginTop: space.lg,
    borderRadius: radii.md,
  },
});
