import { Image, StyleSheet } from 'react-native';

/** The head of the programme's pages. */
export default function StampBanner() {
  return (
    <Image
      source={require('@/assets/images/DomvelaStamps/BannerDigistamp.webp')}
      aria-label="Domvela Stamp Rewards"
      style={styles.banner}
    />
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: 'auto', aspectRatio: 1151 / 485 },
});
