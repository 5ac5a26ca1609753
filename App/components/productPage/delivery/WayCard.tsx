import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, radii, SecondaryTextMedium, space } from '@/theme';

interface Props {
  text: string;
  picture: ImageSourcePropType;
  selected: boolean;
  onPress: () => void;
  /** Details about this way to get the product, below the text. */
  children?: ReactNode;
}

export default function WayCard({ text, picture, selected, onPress, children }: Props) {
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.card, selected && styles.selected]}
    >
      <Icon
        name={selected ? 'radio-on' : 'radio-off'}
        color={selected ? '#0072A9' : colors.primary}
      />
      <Image source={picture} style={styles.picture} />
      <View style={styles.about}>
        <SecondaryTextMedium style={styles.text}>{text}</SecondaryTextMedium>
        {children}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    borderWidth: 1.5,
    borderColor: colors.primary,
    borderRadius: radii.md,
  },
  selected: { borderColor: '#0072A9' },
  about: { flex: 1, gap: space.xs },
  text: { fontSize: 14, lineHeight: 20 },
  picture: { width: 80, height: 60, resizeMode: 'contain' },
});
