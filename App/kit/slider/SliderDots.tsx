import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { space } from '@/theme';

interface Props {
  count: number;
  current: number;
  color: string;
  otherColor: string;
  /** Points in place of lines. */
  round?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says which page of a slider shows. */
export default function SliderDots({ count, current, color, otherColor, round, style }: Props) {
  return (
    <View style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={index}
          style={[
            styles.dot,
            round && styles.round,
            { backgroundColor: index === current ? color : otherColor },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    alignSelf: 'center',
    flexDirection: 'row',
    gap: space.xs,
    maxWidth: '100%',
    pointerEvents: 'none',
  },
  dot: { flexShrink: 1, width: 25, height: 3, borderRadius: 1.5 },
  round: { width: 8, height: 8, borderRadius: 4 },
});
