import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { space } from '@/theme';

interface Props {
  count: number;
  current: number;
  color: string;
  otherColor: string;
  style?: StyleProp<ViewStyle>;
}

/** Says which page of a slider shows. */
export default function SliderDots({ count, current, color, otherColor, style }: Props) {
  return (
    <View style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={index}
          style={[styles.dot, { backgroundColor: index === current ? color : otherColor }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { alignSelf: 'center', flexDirection: 'row', gap: space.xs, pointerEvents: 'none' },
  dot: { width: 25, height: 3, borderRadius: 1.5 },
});
