import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme';

interface Props {
  /** "small" for use inside another control or line; "large" fills the parent. */
  size?: 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export default function Loading({ size = 'large', color, style }: Props) {
  const isSmall = size === 'small';
  return (
    <View
      role="progressbar"
      // Screen readers read a small one as part of the control around it.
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
