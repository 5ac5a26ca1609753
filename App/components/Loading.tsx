import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme';

interface Props {
  /** A small one stands among other things, a large one fills its place. */
  size?: 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export default function Loading({ size = 'large', color = colors.secondary, style }: Props) {
  return (
    <View
      role="progressbar"
      aria-label="Memuat"
      style={[styles.place, size === 'large' && styles.filling, style]}
    >
      <ActivityIndicator size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  filling: { flex: 1 },
});
