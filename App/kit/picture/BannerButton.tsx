import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';
import { colors } from '@/theme';

interface Props {
  source: ImageSourcePropType;
  /** What the picture says. */
  label: string;
  onPress: () => void;
}

/** A picture across the page that opens something outside of the app, such as a chat. */
export default function BannerButton({ source, label, onPress }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.band, pressed && styles.pressed]}
    >
      <Image source={source} style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: { aspectRatio: 972 / 487, backgroundColor: colors.notice },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: '100%' },
});
