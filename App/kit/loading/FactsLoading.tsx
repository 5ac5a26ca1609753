import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { space } from '@/theme';
import Shimmer from './Shimmer';

const WIDTHS = [35, 45, 30, 40] as const;

/** The shape of a list of facts, each with a name and a value, while they are loading. */
export default function FactsLoading({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={[styles.list, style]}>
      {WIDTHS.map((width) => (
        <View key={width} style={styles.fact}>
          <Shimmer width="25%" />
          <Shimmer width={`${width}%`} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.md },
  fact: { flexDirection: 'row', justifyContent: 'space-between' },
});
