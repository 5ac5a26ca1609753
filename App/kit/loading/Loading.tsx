import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme';

interface Props {
  /** A small one stands among other things, a large one fills its place. */
  size?: 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export default function Loading({ size = 'large', color, style }: Props) {
  const isSmall = size === 'small';
  return (
    <View
      role="progressbar"
      // A small one is part of the control that it stands in.
      accessible={!isSmall}
      aria-label="Memuat"
      style={[styles.place, !isSmall && styles.filling, style]}
    >
      <ActivityIndicator size={isSmall ? 'small' : 'large'} color={color || colors.secondary} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  filling: { flex: 1 },
});
