import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme';

interface Props {
  size?: 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
  fromCartDelete?: boolean;
}

export default function Loading({ size, color, style, fromCartDelete }: Props) {
  return (
    <View style={[styles.place, style]} role="progressbar" aria-label="Memuat">
      <ActivityIndicator
        size={fromCartDelete || size === 'small' ? 'small' : 'large'}
        color={color || colors.secondary}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
