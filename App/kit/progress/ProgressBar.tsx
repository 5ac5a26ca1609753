import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** What a screen reader calls it. */
  label: string;
  percent: number;
  color: ColorValue;
  /** Its background and its place. */
  style?: StyleProp<ViewStyle>;
}

export default function ProgressBar({ label, percent, color, style }: Props) {
  const shownPercent = Math.min(percent, 100);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={shownPercent}
      style={[styles.track, style]}
    >
      <View style={[styles.part, { width: `${shownPercent}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 10, overflow: 'hidden', borderRadius: 5 },
  part: { height: '100%', borderRadius: 5 },
});
